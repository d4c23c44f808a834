using Velmora.Art.Arena;

namespace Velmora.Art;

/// <summary>Every place where something happens outside of the player's city, and what belongs to it.</summary>
internal static class Surroundings
{
    public static readonly Picture[] All =
    [
        RoofArena.View, DesertArena.View, .. BossTank.Pictures, .. Effects.All, .. Verdict.All,
    ];
}
