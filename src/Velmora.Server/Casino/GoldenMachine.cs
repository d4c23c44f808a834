namespace Velmora.Server.Casino;

/// <summary>Gives gold every few hours, and each tenth time a chest besides.</summary>
internal static class GoldenMachine
{
    private const int SpinsForChest = 10;

    public static Json Prepare(Turn turn) => new()
    {
        ["golden_machine_chest"] = turn.Player.Gambler.ChestPoints,
        ["research_extra"] = turn.Player.Knowledge.Has(E_ResearchType.gold_machine_boost) ? 1 : 0,
        ["skip_ad"] = Hall.MaySkipAds(turn) ? 1 : 0,
    };

    /// <summary>As long as a full chest waits, it gets no fuller.</summary>
    public static Json Spin(Turn turn)
    {
        turn.TakeFree(Wait.GoldenMachine);
        var gambler = turn.Player.Gambler;
        gambler.ChestPoints = Math.Min(SpinsForChest, gambler.ChestPoints + 1);
        var prize = turn.Economy.Casino.DrawGold(turn.Player.Knowledge, turn.Chance);
        turn.Player.Purse.Earn(Gold, prize);
        turn.Happened(Deed.golden_machine_spin);
        return new Json
        {
            ["prize"] = prize,
            ["golden_machine_timer"] = turn.SecondsUntilFree(Wait.GoldenMachine),
            ["golden_machine_chest"] = gambler.ChestPoints,
        };
    }

    public static Json OpenChest(Turn turn)
    {
        Refuse.If(turn.Player.Gambler.ChestPoints < SpinsForChest, "chest_not_full");
        turn.Player.Gambler.ChestPoints = 0;
        return new Json { ["content"] = turn.Give(turn.Economy.Chests.Open(Chests.GoldenMachine, turn.Chance)) };
    }
}
