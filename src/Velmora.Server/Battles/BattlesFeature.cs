namespace Velmora.Server.Battles;

internal static class BattlesFeature
{
    public static readonly Feature Feature = new()
    {
        Requests =
        [
            new("pvp_team_inventory", ListAll),
            new("pvp_team_autoselect", ChooseTeam),
            new("campaign_team_autoselect", ChooseTeam),
            new("pvp_use_booster", Fighting.UseBooster),
            new("campaign_use_booster", Fighting.UseBooster),
        ],
        UserData = DescribeFight,
    };

    private static int Fit(Turn turn) => turn.Economy.Pvp.Rules[BattleRule.Fit];

    /// <summary>Everybody and everything that a team can be made of.</summary>
    private static Json ListAll(Turn turn)
    {
        var (gang, tables) = (turn.Player.Gang, turn.Economy.Bosses);
        return new Json
        {
            ["bosses"] = DescribeAll(gang.Bosses, tables.Bosses),
            ["weapons"] = DescribeAll(gang.Weapons, tables.Weapons),
            ["boosters"] = [.. turn.OwnedBoosters().Select(booster => (Value)turn.DescribeBooster(booster))],
            ["booster_slots"] = turn.BoosterSlots,
        };

        Value DescribeAll<T>(Dictionary<T, Fighter> owned, IReadOnlyDictionary<T, FighterKind<T>> kinds)
            where T : struct, Enum =>
            [.. owned.Select(one => (Value)Team.Describe(tables.Growth.Describe(one.Value, kinds[one.Key]), !one.Value.IsFit(Fit(turn))))];
    }

    /// <summary>The strongest who are fit, and the rarest boosters.</summary>
    private static Json ChooseTeam(Turn turn)
    {
        var team = turn.BestTeam(Fit(turn)).Select(turn.Unit).ToList();
        var boosters = turn.OwnedBoosters().OrderByDescending(booster => turn.Economy.Items[booster].Rarity).Take(turn.BoosterSlots);
        return new Json
        {
            ["bosses"] = [.. team.Select(unit => (Value)Team.Describe(unit.Boss!))],
            ["weapons"] = [.. team.Select(unit => (Value)Team.Describe(unit.Weapon!))],
            ["boosters"] = [.. boosters.Select(booster => (Value)turn.DescribeBooster(booster))],
            ["error"] = team.Count == 0 ? "need_5_bosses_and_weapons" : "",
        };
    }

    /// <summary>Whether the player's game can go on with a fight that was interrupted, or has lost it meanwhile.</summary>
    private static Json DescribeFight(Turn turn)
    {
        var (fight, trophies) = (turn.Player.Fights.Open, turn.Player.Account.Trophies);
        var isOver = fight?.IsTooLate(turn.Now) is true;
        var lost = isOver ? turn.GiveUp() : new Json();
        var isDuel = fight?.Type is E_BattleType.pvp;
        return new Json
        {
            ["still_in_attack"] = IdIf(isDuel && !isOver),
            ["attack_time_out"] = IdIf(isDuel && isOver),
            ["still_in_campaign"] = IdIf(!isDuel && !isOver),
            ["campaign_time_out"] = IdIf(!isDuel && isOver),
            ["campaign_result"] = lost,
            ["trophies_diff"] = turn.Player.Account.Trophies - trophies,
        };

        string IdIf(bool condition) => condition ? $"{fight?.Id}" : "";
    }
}
