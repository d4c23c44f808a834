namespace Velmora.Server.Casino;

/// <summary>The casino earns chips by itself, as long as there is room for them.</summary>
internal static class ChipsProduction
{
    public static Json CatchUp(Turn turn)
    {
        var casino = turn.Player.City.Buildings.Find(building => building is { Type: E_EmpireBuildingType.casino, Level: > 0 });
        Refuse.If(casino is null, "no_casino");
        EarnWhatIsDue(turn, casino);
        return State(casino);
    }

    public static Json Collect(Turn turn, Building casino)
    {
        EarnWhatIsDue(turn, casino);
        var chips = casino.Stock;
        Refuse.If(chips == 0, "nothing_to_collect");
        turn.Player.Purse.Earn(CasinoChips, chips);
        turn.Happened(Deed.empire_collect);
        turn.Happened(Deed.casino_claim_chips, times: chips);
        casino.Stock = 0;
        EarnWhatIsDue(turn, casino);
        return State(casino).Add(new Json { ["produced"] = chips });
    }

    /// <summary>With its stock full, it stops until somebody collects.</summary>
    private static void EarnWhatIsDue(Turn turn, Building casino)
    {
        var level = turn.LevelOf(casino);
        var pause = TimeSpan.FromHours(1) / level[Yield.chips_per_hour];
        var next = casino.Production.Ends ?? turn.Now + pause;
        for (; next <= turn.Now && casino.Stock < level[Yield.chips_capacity]; next += pause)
        {
            casino.Stock++;
        }

        casino.Production = casino.Stock < level[Yield.chips_capacity] ? new Countdown(next) : Countdown.None;
    }

    private static Json State(Building casino) => new()
    {
        ["building_id"] = casino.Id,
        ["next_produce"] = casino.Production,
        ["casino_produce"] = casino.Stock,
    };
}
