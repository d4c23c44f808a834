namespace Velmora.Server.Bosses;

/// <summary>What the tables say about bosses and weapons.</summary>
public sealed class BossTables
{
    private readonly IReadOnlyList<(E_BossType? Boss, E_WeaponType? Weapon)> _startTeam;

    internal BossTables(TableFolder tables)
    {
        Bosses = tables.Read("bosses", FighterKinds.ReadBoss, boss => boss.Type);
        Weapons = tables.Read("weapons", FighterKinds.ReadWeapon, weapon => weapon.Type);
        Growth = new Growth(tables);
        Recruiting = new Recruiting(tables, Bosses.Values);
        Trainings = tables.Read("trainings", Training.Read, training => training.Type);
        _startTeam = tables.ReadList<(E_BossType?, E_WeaponType?)>("start_team", row => row.Text("fighter").StartsWith("boss_")
            ? (row.One<E_BossType>("fighter"), null)
            : (null, row.One<E_WeaponType>("fighter")));
    }

    public IReadOnlyDictionary<E_BossType, FighterKind<E_BossType>> Bosses { get; }
    public IReadOnlyDictionary<E_WeaponType, FighterKind<E_WeaponType>> Weapons { get; }
    public Growth Growth { get; }
    public Recruiting Recruiting { get; }
    public IReadOnlyDictionary<E_BossTrainingType, Training> Trainings { get; }

    /// <summary>Those who join a newcomer.</summary>
    internal void Join(Gang gang)
    {
        foreach (var (boss, weapon) in _startTeam)
        {
            _ = boss is { } one ? gang.Add(one) : gang.Add(weapon!.Value);
        }
    }
}
