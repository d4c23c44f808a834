namespace Velmora.Server.Bosses;

/// <summary>A boss or a weapon as the tables know it.</summary>
/// <param name="MaxAttack">At the highest level, like the defence.</param>
/// <param name="Found">Weapons are found anywhere.</param>
public sealed record FighterKind<T>(
    T Type,
    E_RarityType Rarity,
    E_AttributeColor Color,
    int MaxAttack,
    int MaxDefence,
    BossOrigin Found = BossOrigin.anywhere)
    where T : struct, Enum
{
    /// <summary>On the wire, without "boss_" or "weapon_".</summary>
    public string Name { get; } = $"{Type}"[($"{Type}".IndexOf('_') + 1)..];
}

/// <summary>Where a boss can be recruited: everywhere, only after somebody has beaten him in the campaign, or as guest of a month.</summary>
public enum BossOrigin { anywhere, las_vegas, month }

internal static class FighterKinds
{
    public static FighterKind<E_BossType> ReadBoss(Row row)
    {
        var type = row.One<E_BossType>("boss", prefix: "boss_");
        var rank = BossRank.Of(type);
        return new(type, rank.Rarity, rank.Color, row.Number("max_attack", 1), row.Number("max_defence", 1), row.One<BossOrigin>("found"));
    }

    public static FighterKind<E_WeaponType> ReadWeapon(Row row)
    {
        var type = row.One<E_WeaponType>("weapon", prefix: "weapon_");
        var rank = WeaponRank.Of(type);
        return new(type, rank.Rarity, rank.Color, row.Number("max_attack", 1), row.Number("max_defence", 1));
    }
}
