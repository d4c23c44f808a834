using Velmora.Art;
using Velmora.Art.Drawing;
using Velmora.Art.People;
using Velmora.Art.People.Guides;

namespace Velmora.Gallery;

/// <summary>All pictures of one kind side by side with their names, each in proportion to the others.</summary>
public sealed record ContactSheet(string Name, IReadOnlyList<Picture> Pictures, double Scale)
{
    private const int WIDTH = 2000;
    private const double GAP = 24;
    private const double NAME_HEIGHT = 40;

    /// <summary>The smallest size at which icons are shown.</summary>
    private const double SMALL_ICON = 0.36;

    /// <summary>A card of 60 pixels.</summary>
    private const double SMALL_PORTRAIT = 0.125;

    public static IReadOnlyList<ContactSheet> All { get; } =
    [
        new("buildings", [.. Catalogue.Buildings.OrderByDescending(building => building.Bounds.Height)], Scale: 0.6),
        new("vehicles", Catalogue.Vehicles, Scale: 0.8),
        new("places", [.. Catalogue.Places.Where(IsLarge)], Scale: 0.3),
        new("parts", [.. Catalogue.Places.Where(picture => !IsLarge(picture))], Scale: 0.7),
        new("news", Catalogue.PressPhotos, Scale: 0.85),
        new("items", [.. Catalogue.Items.Except(Catalogue.Players)], Scale: 1.2) { SmallScale = SMALL_ICON },
        new("players", Catalogue.Players, Scale: 1.2) { SmallScale = SMALL_ICON },
        new("guides", [.. Catalogue.Guides.SelectMany(Moments)], Scale: 0.6),
        new("weapons", Catalogue.Weapons, Scale: 1.2) { SmallScale = SMALL_ICON },
        new("bosses", [.. Catalogue.Bosses.OrderByDescending(Rarity).Select(boss => boss.Portrait)], Scale: 0.5)
        {
            SmallScale = SMALL_PORTRAIT,
        },
    ];

    /// <summary>At this size it stands beside the large picture, if at any.</summary>
    public double SmallScale { get; private init; }

    public SKImage Draw()
    {
        var places = Place(out var height);
        using var surface = SKSurface.Create(new SKImageInfo(WIDTH, (int)height));
        surface.Canvas.Clear(Palette.Ground);
        var painter = new Painter(surface.Canvas);
        var style = Velmora.Art.Drawing.TextStyle.Sentence(24, Palette.Lavender).Centred;
        foreach (var (picture, x, y) in places)
        {
            var bounds = picture.Bounds;
            painter.Place(picture, x - bounds.Left * Scale, y - bounds.Top * Scale, Scale);
            if (SmallScale > 0)
            {
                var (smallX, smallY) = (x + bounds.Width * Scale + 4, y + bounds.Height * (Scale - SmallScale));
                painter.Place(picture, smallX - bounds.Left * SmallScale, smallY - bounds.Top * SmallScale, SmallScale);
            }

            var middle = x + WidthOf(picture) / 2;
            painter.Text(picture.Name, middle, y + bounds.Height * Scale + 28, style with { MaxWidth = WidthOf(picture) });
        }

        return surface.Snapshot();
    }

    private static bool IsLarge(Picture p_picture) => p_picture.Bounds.Width > 900;

    /// <summary>At rest, and greeting.</summary>
    private static IEnumerable<Picture> Moments(Guide p_guide) => [p_guide.Posed(p_guide.RestingTurn), p_guide.Posed(forearmTurn: 0)];

    private static E_RarityType Rarity(Boss p_boss) => BossRank.Of(Enum.Parse<E_BossType>($"boss_{p_boss.Name}")).Rarity;

    private double WidthOf(Picture p_picture) =>
        Math.Max(90, p_picture.Bounds.Width * (Scale + SmallScale) + 4);

    private List<(Picture Picture, double X, double Y)> Place(out double p_height)
    {
        var places = new List<(Picture Picture, double X, double Y)>();
        var (x, y, rowHeight) = (GAP, GAP, 0.0);
        foreach (var picture in Pictures)
        {
            var width = WidthOf(picture);
            if (x + width + GAP > WIDTH)
            {
                (x, y, rowHeight) = (GAP, y + rowHeight + NAME_HEIGHT + GAP, 0);
            }

            places.Add((picture, x, y));
            x += width + GAP;
            rowHeight = Math.Max(rowHeight, picture.Bounds.Height * Scale);
        }

        p_height = y + rowHeight + NAME_HEIGHT + GAP;
        return places;
    }
}
