namespace Velmora.Data;

/// <summary>
/// The picture of everything that has a name on the wire. The art library draws it under that name; what it doesn't
/// have shows as a question mark.
/// </summary>
public static class GameLocalDatabase
{
    private static readonly Type[] drawnTypes =
    [
        typeof(E_ItemType), typeof(E_BossType), typeof(E_WeaponType), typeof(E_LeagueType), typeof(E_LeagueChestType),
        typeof(E_CashPack), typeof(E_ProfileAvatar), typeof(E_ProfileBackground), typeof(E_DepotEmojiType),
        typeof(E_SlotMachineItem),
    ];

    /// <summary>The names of all pictures that this can ask for. What has no name of its own needs none.</summary>
    public static IEnumerable<string> PictureNames => drawnTypes
        .SelectMany(type => Enum.GetValues(type).Cast<Enum>())
        .Where(member => $"{member}" is not ("none" or "None" or "Unknown") && !$"{member}".EndsWith("_unknown"))
        .Select(Name);

    public static Look GetItemSprite(E_ItemType p_itemType) => Pictures.Icon(Name(p_itemType));

    public static Look GetBossAvatarSprite(E_BossType p_bossType) => Pictures.Portrait(Name(p_bossType));

    public static Look GetWeaponSprite(E_WeaponType p_weaponType) => Pictures.Weapon(Name(p_weaponType));

    public static Look GetLeaguePanelSprite(E_LeagueType p_leagueType) => Pictures.Icon(Name(p_leagueType));

    public static Look GetLeagueChestSprite(E_LeagueChestType p_chestType) => Pictures.Icon(Name(p_chestType));

    public static Look GetCashPackSprite(E_CashPack p_packType) => Pictures.Icon(Name(p_packType));

    /// <summary>Whoever has a face that this game doesn't know is seen as a shadow.</summary>
    public static Look GetProfileAvatarSprite(int p_avatar) =>
        p_avatar != 0 && Enum.IsDefined((E_ProfileAvatar)p_avatar)
            ? Pictures.Icon(Name((E_ProfileAvatar)p_avatar))
            : new ShadedLook(Pictures.Icon(Name(E_ProfileAvatar.Default_1)), Palette.Ink);

    public static Look GetProfileBackgroundSprite(int p_background) => Pictures.Icon(Name(
        p_background != 0 && Enum.IsDefined((E_ProfileBackground)p_background)
            ? (E_ProfileBackground)p_background
            : E_ProfileBackground.Default));

    private static string Name(Enum p_type) => p_type switch
    {
        E_ItemType or E_BossType or E_WeaponType => $"{p_type}"[($"{p_type}".IndexOf('_') + 1)..],
        E_LeagueType => $"league_{p_type}",
        E_LeagueChestType => $"chest_{p_type}",
        E_CashPack => $"cash_{p_type}",
        E_ProfileAvatar => $"avatar_{p_type:D}",
        E_ProfileBackground => $"background_{p_type:D}",
        E_SlotMachineItem => $"slot_{p_type}".ToLowerInvariant(),
        _ => $"{p_type}",
    };
}
