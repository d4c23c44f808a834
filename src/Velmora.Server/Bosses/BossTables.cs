namespace Velmora.Server.Bosses;

/// <summary>What the tables say about bosses and weapons.</summary>
public sealed class BossTables
{
    internal BossTables(TableFolder tables)
    {
        Bosses = tables.Read("bosses", FighterKinds.ReadBoss, boss => boss.Type);
        Weapons = tables.Read("weapons", FighterKinds.ReadWeapon, weapon => weapon.Type);
        Growth = new Growth(tables);
        Recruiting = new Recruiting(tables, Bosses.Values);
        Trainings = tables.Read("trainings", Training.Read, training => training.Type);
        var team = tables.ReadList<(E_BossType? Boss, E_WeaponType? Weapon)>("start_team", row => row.Text("fighter").StartsWith("boss_")
            ? (row.One<E_BossType>("fighter"), null)
            : (null, row.One<E_WeaponType>("fighter")));
        FirstBosses = [.. team.Select(one => one.Boss).OfType<E_BossType>()];
        FirstWeapons = [.. team.Select(one => one.Weapon).OfType<E_WeaponType>()];
    }

    public IReadOnlyDictionary<E_BossType, FighterKind<E_BossType>> Bosses { get; }
    public IReadOnlyDictionary<E_WeaponType, FighterKind<E_WeaponType>> Weapons { get; }
    public Growth Growth { get; }
    public Recruiting Recruiting { get; }
    public IReadOnlyDictionary<E_BossTrainingType, Training> Trainings { get; }

    /// <summary>Those who join whoever has nobody yet.</summary>
    internal List<E_BossType> FirstBosses { get; }

    /// <summary>What they fight with.</summary>
    internal List<E_WeaponType> FirstWeapons { get; }
}
