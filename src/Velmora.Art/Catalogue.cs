using Velmora.Art.Buildings;
using Velmora.Art.People.Guides;
using Velmora.Art.People.Players;
using Velmora.Art.Vehicles;
using Velmora.Art.Weapons;

namespace Velmora.Art;

/// <summary>Finds every picture by its name, such as "weed_farm" or "cash".</summary>
public static class Catalogue
{
    // Throws at the start if two pictures have the same name.
    private static readonly Dictionary<string, Picture> ByName =
        new IEnumerable<Picture>[] { Buildings, Vehicles, Places, Items, Weapons, Bosses.Select(boss => boss.Portrait) }
            .SelectMany(pictures => pictures)
            .ToDictionary(picture => picture.Name);

    public static IReadOnlyList<Building> Buildings => BuildingList.All;

    public static IReadOnlyList<Picture> Vehicles => VehicleList.All;

    /// <summary>Where something happens outside of the player's city, and what belongs there.</summary>
    public static IReadOnlyList<Picture> Places => Surroundings.All;

    /// <summary>What the newspaper prints: wide, and never needed by name.</summary>
    public static IReadOnlyList<Picture> PressPhotos => Scenery.PressPhotos.All;

    public static IReadOnlyList<Picture> Items => ItemList.All;

    public static IReadOnlyList<Picture> Weapons => WeaponList.All;

    public static IReadOnlyList<Boss> Bosses => BossList.All;

    public static IReadOnlyList<Guide> Guides => GuideList.All;

    /// <summary>The faces of players and what stands behind them: icons, too.</summary>
    public static IReadOnlyList<Picture> Players { get; } = [.. Avatars.All, .. AvatarBackgrounds.All];

    public static Picture Find(string name) =>
        ByName.TryGetValue(name, out var picture)
            ? picture
            : throw new ArgumentException($"No picture has the name '{name}'.", nameof(name));

    /// <summary>The look that a kind of building has at a level.</summary>
    /// <param name="kind">Such as "simple_house".</param>
    /// <param name="level">Of the building, from 1.</param>
    /// <param name="number">Neighbours with different numbers get different colours, where there are some.</param>
    public static Building FindBuilding(string kind, int level = 1, int number = 0)
    {
        var looks = Buildings.Where(building => building.Kind == kind && building.FromLevel <= level)
            .GroupBy(building => building.FromLevel)
            .MaxBy(group => group.Key)
            ?? throw new ArgumentException($"No building has the name '{kind}'.", nameof(kind));
        return looks.ElementAt(number % looks.Count());
    }
}
