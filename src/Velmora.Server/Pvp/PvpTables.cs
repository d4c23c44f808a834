namespace Velmora.Server.Pvp;

/// <summary>What the tables say about fights between players.</summary>
public sealed class PvpTables
{
    internal PvpTables(TableFolder tables)
    {
        Rules = tables.ReadNumbers<BattleRule>("battle_rules", "rule", "value");
        Leagues = tables.Read("leagues", League.Read, league => league.Type);
        Chests = tables.Read("league_chests", WeaponChest.Read, chest => chest.Name);
        WeeklyChests = tables.Read("weekly_chests", row => WeaponChest.ReadWeekly(row, Chests), chest => chest.Name);
        WeeklyPrizes = [.. tables.Read("weekly_league", row => WeeklyPrize.Read(row, WeeklyChests), prize => prize.UpTo).Values];
    }

    public IReadOnlyDictionary<BattleRule, int> Rules { get; }
    public IReadOnlyDictionary<E_LeagueType, League> Leagues { get; }

    /// <summary>For 25 victories, by league.</summary>
    public IReadOnlyDictionary<string, WeaponChest> Chests { get; }
    public IReadOnlyDictionary<string, WeaponChest> WeeklyChests { get; }
    public IReadOnlyList<WeeklyPrize> WeeklyPrizes { get; }

    public League LeagueAt(int trophies) => Leagues.Values.Last(league => league.Trophies <= Math.Max(0, trophies));

    /// <summary>
    /// What a fight changes. Whoever beats somebody with more trophies gets a few on top, and loses fewer against him.
    /// </summary>
    public int TrophiesFor(bool hasWon, int own, int theirs)
    {
        var (league, bonus) = (LeagueAt(own), (theirs - own) / 20);
        return hasWon ? Math.Max(1, league.Win + bonus) : Math.Min(0, bonus - league.Loss);
    }

    /// <summary>How strong a unit of somebody with so many trophies is: it grows evenly from league to league.</summary>
    public double StrengthAt(double trophies)
    {
        var leagues = Leagues.Values.ToList();
        var from = Math.Clamp(leagues.FindLastIndex(league => league.Trophies <= trophies), 0, leagues.Count - 2);
        var (lower, upper) = (leagues[from], leagues[from + 1]);
        var share = (trophies - lower.Trophies) / (upper.Trophies - lower.Trophies);
        return lower.Strength * Math.Pow((double)upper.Strength / lower.Strength, Math.Max(share, -0.5));
    }
}

/// <summary>What holds for all fights, by its name in the table, which explains it.</summary>
public enum BattleRule
{
    BattleDuration, Wound, Fit, OpponentWeakest, OpponentStrongest, TrophiesApart, ChestRestHours, AttacksADay, AttackTrophies,
    AttackLoot, ShieldHours, RevengeHours, WorldEventEvery, WorldEventDays,
}
