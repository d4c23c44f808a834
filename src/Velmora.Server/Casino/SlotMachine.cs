namespace Velmora.Server.Casino;

/// <summary>First it is drawn what the player wins, then symbols that say so.</summary>
internal static class SlotMachine
{
    /// <summary>All that three reels can show, by what it pays; key 0 has those that pay nothing.</summary>
    private static readonly ILookup<int, E_SlotMachineItem[]> Results = AllResults().ToLookup(symbols => SlotPay.Of(symbols)?.Times ?? 0);

    public static Json Spin(Turn turn)
    {
        turn.RefuseWithoutCasino();
        var currency = turn.One<E_CurrencyType>("currency");
        var rules = Array.Find(SlotBet.All, one => one.Currency == currency);
        Refuse.If(rules is null, "bad_currency");
        turn.Truth = new Json { [$"{currency}"] = turn.Player.CountOf(rules.Item) };
        var bet = turn.Number("bet", rules.Lowest, rules.Highest);
        turn.Player.Pay(rules.Item, bet);

        var times = turn.Economy.Casino.DrawSlotPay(turn.Chance);
        var win = times * bet;
        turn.Give(rules.Item, win);
        if (win > 0)
        {
            turn.Get<Hall>(0).LastWin = new SlotWin(turn.Player.Account.Name, win, currency, turn.Now);
        }

        turn.Happened(Deed.spin_slot_machine);
        return new Json
        {
            ["win"] = win,
            ["slots"] = [.. turn.Chance.Draw([.. Results[times]]).Select(symbol => (Value)(int)symbol)],
        };
    }

    private static IEnumerable<E_SlotMachineItem[]> AllResults()
    {
        var symbols = Enum.GetValues<E_SlotMachineItem>().Skip(1).ToList();
        return from first in symbols from second in symbols from third in symbols select new[] { first, second, third };
    }
}
