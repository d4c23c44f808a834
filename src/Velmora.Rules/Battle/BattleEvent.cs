namespace Velmora;

/// <summary>
/// What has just happened in a fight. The state has already changed; the arena has <see cref="Seconds"/> to show it, since the
/// fight stands still for that long.
/// </summary>
public abstract record BattleEvent(double Seconds = 0)
{
    /// <summary>Both raise their guns and shoot, after every interruption.</summary>
    public sealed record Opened(E_ConfrontationResult PlayerAgainstOpponent) : BattleEvent;

    /// <summary>For a second each hit counts three times.</summary>
    public sealed record CriticalHit(E_BattleFighter By) : BattleEvent;

    /// <param name="Left">The one on the left gets to fight.</param>
    public sealed record Moved(E_BattleFighter Side, bool Left) : BattleEvent(0.4);

    /// <summary>The dead make room for the living.</summary>
    public sealed record Reordered(E_BattleFighter Side) : BattleEvent(0.4);

    /// <summary>Somebody else takes the place in the middle.</summary>
    public sealed record Died(E_BattleFighter Side, BossWeaponPairData Unit) : BattleEvent(0.8);

    /// <param name="Hit">Whom it helps or hurts.</param>
    /// <param name="Long">How long it flies and works.</param>
    public sealed record BoosterThrown(E_BattleFighter By, E_ItemType Booster, List<Change> Hit, double Long) : BattleEvent(Long);

    /// <param name="Aims">On whom the cannon pauses; the last one is hit.</param>
    public sealed record TankShot(Aim[] Aims, Change Hit) : BattleEvent(TAKING_AIM + Aims.Sum(aim => aim.Seconds) + SHOOTING)
    {
        /// <summary>Before the cannon moves.</summary>
        public const double TAKING_AIM = 0.5;

        /// <summary>From the last aim until both sides fight again.</summary>
        public const double SHOOTING = 2.5;
    }

    public sealed record Ended(E_BattleResult Result) : BattleEvent;

    public sealed record Change(BossWeaponPairData Unit, float DefenceBefore);

    public sealed record Aim(BossWeaponPairData Unit, double Seconds);
}
