using System.Diagnostics.CodeAnalysis;

namespace Velmora.Data;

/// <summary>
/// A boss with a weapon: the unit that fights. While a team is being put together, one of them may be missing. Whatever happens
/// to the unit is written here at once, however long the arena takes to show it; its fields are what is kept of a fight.
/// </summary>
public sealed class BossWeaponPairData
{
    private const float SAME_COLOR = 1.1f;

    public TeamOverviewItem? Boss;
    public TeamOverviewItem? Weapon;

    /// <summary>Where it stands, from 0 on the left to 4. Whoever is in the middle fights.</summary>
    public int slot_id;

    /// <summary>What is left of the full defence, from 0 to 1.</summary>
    public float defence_percentage;
    public List<ActiveBooster> active_boosters = [];
    public float original_attack_power;

    private int untilNextSecond;

    public BossWeaponPairData()
    {
    }

    public BossWeaponPairData(TeamOverviewItem? p_boss, TeamOverviewItem? p_weapon) => (Boss, Weapon) = (p_boss, p_weapon);

    public float TotalAttackPower { get; private set; }
    public float TotalBattleDefence { get; private set; }
    public float BattleDefence { get; private set; }

    [MemberNotNullWhen(true, nameof(Boss), nameof(Weapon))]
    public bool IsPairComplete => Boss is not null && Weapon is not null;

    /// <summary>Boss and weapon of one colour are stronger and hit critically more often.</summary>
    public bool PerfectMatch => IsPairComplete && Boss.color == Weapon.color;

    public int CorvanePower => (int)(((Boss?.CorvanePower ?? 0) + (Weapon?.CorvanePower ?? 0)) * Bonus);
    public E_AttributeColor Color => Boss?.color ?? E_AttributeColor.none;
    public bool IsAlive => BattleDefence > 0;

    /// <summary>Above 1 with an energy drink, below 1 after a flashbang.</summary>
    public float AttackPowerVariation => original_attack_power > 0 ? TotalAttackPower / original_attack_power : 0;

    private float Bonus => PerfectMatch ? SAME_COLOR : 1;

    /// <summary>Ready for a new fight.</summary>
    /// <param name="p_defenceMultiplier">The share of its defence it starts with.</param>
    public void InitializeBattleValues(float p_defenceMultiplier = 1)
    {
        active_boosters.Clear();
        defence_percentage = p_defenceMultiplier;
        InitializeLoadedValues();
    }

    /// <summary>Ready to go on with a fight that was interrupted.</summary>
    public void InitializeLoadedValues()
    {
        original_attack_power = ((Boss?.attack ?? 0) + (Weapon?.attack ?? 0)) * Bonus;
        TotalBattleDefence = ((Boss?.defence ?? 0) + (Weapon?.defence ?? 0)) * Bonus;
        BattleDefence = TotalBattleDefence * defence_percentage;
        untilNextSecond = Battle.STEPS_A_SECOND;
        ExecuteActiveBoosters();
    }

    /// <param name="p_duration">How many seconds it takes to deal its own attack to an equal.</param>
    public int GetDamagePerSecond(E_AttributeColor p_color, int p_duration) =>
        (int)MathF.Round(TotalAttackPower / p_duration * BattleMechanics.Effect(BattleMechanics.GetResult(Color, p_color)));

    /// <summary>Takes points off the defence.</summary>
    public void InflictDamage(float p_points)
    {
        BattleDefence = Math.Max(BattleDefence - p_points, 0);
        defence_percentage = TotalBattleDefence > 0 ? Math.Clamp(BattleDefence / TotalBattleDefence, 0, 1) : 0;
        LoseBoostersIfDead();
    }

    /// <summary>Heals or revives by a share of the full defence, or takes it away.</summary>
    public void ChangeShare(float p_share)
    {
        defence_percentage = Math.Clamp(defence_percentage + p_share, 0, 1);
        BattleDefence = defence_percentage * TotalBattleDefence;
        LoseBoostersIfDead();
    }

    public void InstantKill() => ChangeShare(-1);

    public bool Has(E_ItemType p_booster) => active_boosters.Exists(one => one.booster == WireWords.NameOf(p_booster));

    /// <summary>Changes the attack. A second one of the same kind takes the first one's place.</summary>
    /// <param name="p_delay">In steps, until its seconds begin to count.</param>
    public void SetActiveBooster(E_ItemType p_booster, float p_attackChange, int p_seconds, int p_delay)
    {
        var booster = new ActiveBooster(WireWords.NameOf(p_booster), p_attackChange, p_seconds);
        var same = active_boosters.FindIndex(one => one.booster == booster.booster);
        if (same < 0)
        {
            active_boosters.Add(booster);
        }
        else
        {
            active_boosters[same] = booster;
        }

        untilNextSecond = Battle.STEPS_A_SECOND + p_delay;
        ExecuteActiveBoosters();
    }

    /// <summary>Lets a step of the fight pass for the boosters.</summary>
    /// <returns>Whether one has run out, which changes the attack.</returns>
    public bool LetBoostersRunOut()
    {
        if (active_boosters.Count == 0 || --untilNextSecond > 0)
        {
            return false;
        }

        untilNextSecond = Battle.STEPS_A_SECOND;
        for (var i = 0; i < active_boosters.Count; i++)
        {
            active_boosters[i] = active_boosters[i] with { duration = active_boosters[i].duration - 1 };
        }

        var hasEnded = active_boosters.RemoveAll(one => one.duration < 1) > 0;
        ExecuteActiveBoosters();
        return hasEnded;
    }

    private void ExecuteActiveBoosters()
    {
        TotalAttackPower = original_attack_power;
        foreach (var booster in active_boosters)
        {
            TotalAttackPower += TotalAttackPower * booster.attack_change_percentage;
        }
    }

    private void LoseBoostersIfDead()
    {
        if (!IsAlive && active_boosters.Count > 0)
        {
            active_boosters.Clear();
            ExecuteActiveBoosters();
        }
    }
}
