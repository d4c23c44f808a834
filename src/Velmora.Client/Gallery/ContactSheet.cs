using Velmora.Art;
using Velmora.Art.Drawing;
using Velmora.Art.People;

namespace Velmora.Gallery;

/// <summary>All pictures of one kind side by side with their names, each in proportion to the others.</summary>
public sealed record ContactSheet(string Name, IReadOnlyList<Picture> Pictures, double Scale)
{
    private const int Width = 2000;
    private const double Gap = 24;
    private const double NameHeight = 40;

    /// <summary>The smallest size at which icons are shown.</summary>
    private const double SmallIcon = 0.36;

    /// <summary>A card of 60 pixels.</summary>
    private const double SmallPortrait = 0.125;

    public static IReadOnlyList<ContactSheet> All { get; } =
    [
        new("buildings", [.. Catalogue.Buildings.OrderByDescending(building => building.Bounds.Height)], Scale: 0.6),
        new("vehicles", Catalogue.Vehicles, Scale: 0.8),
        new("items", [.. Catalogue.Items.Except(Catalogue.Players)], Scale: 1.2) { SmallScale = SmallIcon },
        new("players", Catalogue.Players, Scale: 1.2) { SmallScale = SmallIcon },
        new("weapons", Catalogue.Weapons, Scale: 1.2) { SmallScale = SmallIcon },
        new("bosses", [.. Catalogue.Bosses.OrderByDescending(Rarity).Select(boss => boss.Portrait)], Scale: 0.5)
        {
            SmallScale = SmallPortrait,
        },
