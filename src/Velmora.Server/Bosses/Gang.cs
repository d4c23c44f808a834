namespace Velmora.Server.Bosses;

/// <summary>The bosses and weapons of a player.</summary>
public sealed class Gang : IDocument<Gang>
{
    public static DocumentKind<Gang> Kind { get; } = new("gang", StoredForms.Default.Gang);

    public Dictionary<E_BossType, Fighter> Bosses { get; set; } = [];
    public Dictionary<E_WeaponType, Fighter> Weapons { get; set; } = [];

    /// <summary>Until the next boss comes for nothing.</summary>
    public Countdown FreeRecruit { get; set; }

    /// <summary>Bosses in treatment, and weapons on the workbench.</summary>
    public RepairQueue<E_BossType> Hospital { get; set; } = new();
    public RepairQueue<E_WeaponType> RepairShop { get; set; } = new();

    /// <returns>Whether it is the first of its kind. All others are duplicates.</returns>
    public bool Add(E_BossType boss) => Add(Bosses, boss);

    public bool Add(E_WeaponType weapon) => Add(Weapons, weapon);

    private static bool Add<T>(Dictionary<T, Fighter> owned, T type)
        where T : notnull
    {
        var isNew = owned.TryAdd(type, new Fighter());
        owned[type].Duplicates += isNew ? 0 : 1;
        return isNew;
    }
}
