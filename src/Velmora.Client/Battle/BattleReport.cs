namespace Velmora.Managers;

/// <summary>How a fight has ended, as the server wants to know it.</summary>
public sealed class BattleReport(BattleDataManager p_data, Battle p_battle)
{
    public string Id => p_data.battleId;
    public E_BattleResult Result => p_battle.Result;
    public string Verify => ResultDigest.Of(Id, Result);

    /// <summary>A boss in a tank counts also while he lives: how much is left of him is said apart.</summary>
    public IEnumerable<string> DefeatedBosses =>
        from unit in p_battle.Opponent.Units where p_battle.Opponent.IsTank || !unit.IsAlive select unit.Boss!.name;

    public IEnumerable<TeamItemResult> Bosses => p_data.team.Select(unit => new TeamItemResult(unit.Boss!.name, unit.defence_percentage));

    public IEnumerable<TeamItemResult> Weapons =>
        p_data.team.Select(unit => new TeamItemResult(unit.Weapon!.name, unit.defence_percentage));

    /// <summary>What is left of the boss in the tank; -1 if there is none.</summary>
    public float BossDefence => p_battle.Opponent.IsTank ? p_battle.Opponent.Main.defence_percentage : -1;

    /// <summary>How many boosters he still may throw.</summary>
    public int BoostersLeft => p_battle.Opponent.IsTank ? p_battle.Opponent.BoostersLeft ?? 0 : 0;

    public sealed record TeamItemResult(string name, float defence_percentage);
}
