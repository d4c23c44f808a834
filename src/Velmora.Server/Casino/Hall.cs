using Velmora.Managers;

namespace Velmora.Server.Casino;

/// <summary>The casinos' hall, where everybody hears who has won at the slot machine.</summary>
public sealed class Hall : IDocument<Hall>
{
    /// <summary>To find all who are there would take too long.</summary>
    private const int MostAsked = 20;

    /// <summary>After that somebody else has won something.</summary>
    private static readonly TimeSpan Fame = TimeSpan.FromMinutes(10);

    public static DocumentKind<Hall> Kind { get; } = new("casino_hall", StoredForms.Default.Hall);

    public SlotWin? LastWin { get; set; }

    internal static bool MaySkipAds(Turn turn) => E_BenefitType.guaranteed_no_ads.IsFor(turn.Player.Account.VipLevel);

    /// <summary>All that the games need to begin. Who comes here has left his table, with what he had won there.</summary>
    internal static Json Enter(Turn turn)
    {
        turn.RefuseWithoutCasino();
        var won = HigherLower.EndGame(turn);
        return new Json
        {
            ["skip_ad"] = MaySkipAds(turn) ? 1 : 0,
            ["wheel_of_fortune_contents"] = Wheel.Describe(turn),
            ["slot_machine_winner"] = LastWinner(turn),
            ["next_free_wheel"] = turn.SecondsUntilFree(Wait.FreeWheel),
            ["bonus_wheel_available"] = turn.SecondsUntilFree(Wait.BonusWheel) == 0 ? 1 : 0,
            ["next_higher_lower"] = HigherLower.IsOpen(turn) ? turn.SecondsUntilFree(Wait.FreeHigherLower) : -1,
            ["higher_lower_prizes"] = [.. turn.Economy.Casino.HigherLower.Values.Select(chips => (Value)chips)],
            ["shop_refresh_in"] = CasinoShop.NextStock(turn),
            ["free_chips_in"] = turn.SecondsUntilFree(Wait.FreeChips),
            ["purchase_chips"] =
            [
                .. turn.Economy.Casino.ChipPacks.Values.Select(pack => new Json { ["casino_chips"] = pack.Chips, ["gold"] = pack.Gold }),
            ],
        }.Add(won > 0 ? new Json { ["reward"] = HigherLower.Reward(won) } : new Json());
    }

    /// <summary>If no player has won lately, a resident has.</summary>
    private static Json LastWinner(Turn turn)
    {
        var hall = turn.Get<Hall>(0);
        var isOld = hall.LastWin is null || hall.LastWin.When + Fame < turn.Now;
        if (isOld && turn.ResidentsOnline().Take(turn.Chance.Next(1, MostAsked)).LastOrDefault() is { } guest)
        {
            var chips = turn.Economy.Casino.DrawSlotWin(turn.Chance) * SlotBet.All[0].Highest;
            hall.LastWin = new SlotWin(guest.Account.Name, chips, E_CurrencyType.casino_chips, turn.Now);
        }

        return hall.LastWin is { } win
            ? new Json { ["username"] = win.Name, ["amount"] = win.Amount, ["currency"] = win.Currency }
            : new Json();
    }
}

public sealed record SlotWin(string Name, int Amount, E_CurrencyType Currency, DateTime When);
