namespace Velmora.Server.Casino;

/// <summary>The wheel of fortune. After each spin it has other prizes.</summary>
internal static class Wheel
{
    private const int Segments = 10;

    public static Value Describe(Turn turn)
    {
        var gambler = turn.Player.Gambler;
        if (gambler.Wheel.Count == 0)
        {
            gambler.Wheel = Fill(turn);
        }

        return [.. gambler.Wheel.Select(segment => new Json
        {
            ["item"] = $"{segment.Item}"["item_".Length..],
            ["amount"] = segment.Amount,
            ["category"] = segment.Category,
        })];
    }

    public static Json Spin(Turn turn)
    {
        turn.RefuseWithoutCasino();
        switch (turn.One<E_CasinoGamesCurrency>("currency"))
        {
            case E_CasinoGamesCurrency.free:
                turn.TakeFree(Wait.FreeWheel);
                break;
            case E_CasinoGamesCurrency.bonus:
                turn.TakeFree(Wait.BonusWheel);
                break;
            default:
                turn.Player.Purse.Pay(CasinoChips, CasinoPrices.WHEEL);
                break;
        }

        var gambler = turn.Player.Gambler;
        Refuse.If(gambler.Wheel.Count == 0, "wheel_not_seen");
        var won = turn.Chance.Draw(gambler.Wheel, segment => segment.Weight);
        var position = gambler.Wheel.IndexOf(won) + 1;
        turn.Give(won.Item, won.Amount);
        turn.Happened(Deed.spin_wheel_of_fortune);
        gambler.Wheel = Fill(turn);
        return new Json
        {
            ["position"] = position,
            ["next_free_wheel"] = turn.SecondsUntilFree(Wait.FreeWheel),
            ["bonus_wheel_available"] = turn.SecondsUntilFree(Wait.BonusWheel) == 0 ? 1 : 0,
            ["wheel_of_fortune_contents"] = Describe(turn),
        };
    }

    private static List<WheelSegment> Fill(Turn turn)
    {
        var prizes = turn.Economy.Casino.Wheel.ToList();
        var segments = new List<WheelSegment>();
        while (segments.Count < Segments)
        {
            var prize = turn.Chance.Draw(prizes, one => one.Weight);
            prizes.Remove(prize);
            segments.Add(new WheelSegment(prize.Content.Item, turn.Worth(prize.Content.Amount), prize.Weight, prize.Category));
        }

        return segments;
    }
}

/// <summary>A prize of the table, for as much as the player was promised.</summary>
public sealed record WheelSegment(E_ItemType Item, int Amount, int Weight, int Category);
