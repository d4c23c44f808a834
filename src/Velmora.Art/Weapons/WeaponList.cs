namespace Velmora.Art.Weapons;

/// <summary>Every weapon by name.</summary>
internal static class WeaponList
{
    public static readonly Picture[] All =
    [
        new("bat", Melee.Bat),
        new("knuckles", Melee.Knuckles),
        new("katana", Melee.Katana),
        new("pistol", Guns.Pistol),
        new("drumgun", Guns.DrumGun),
    ];
}
