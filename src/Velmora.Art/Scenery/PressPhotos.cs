using Velmora.Art.People.Guides;

namespace Velmora.Art.Scenery;

/// <summary>The photographs of the town's newspaper, by the names of its articles. The photographer works at night, too.</summary>
internal static class PressPhotos
{
    private const double Width = 1080;
    private const double Height = 454;

    /// <summary>Where the street begins.</summary>
    private const double Kerb = 360;

    /// <summary>How near the city looks.</summary>
    private const double Zoom = 1.4;

    public static readonly Picture[] All =
    [
        Photo("courier_welcome", part: 0.1, photo =>
        {
            photo.Building("weed_farm", x: 640, y: 170, scale: 1.2);
            photo.Place(Catalogue.Find("car_3_bottom_right"), 880, 400, scale: 1.5);
            photo.Person("guyWithCoat", x: 20);
        }),
        Photo("courier_clans", part: 0.5, photo =>
        {
            photo.Person("guyWithArmyPants", x: -10);
            photo.Person("ladyJob", x: 690);
            photo.Person("guyInSuit", x: 340);
        }),
        Photo("courier_depots", part: 0.9, photo =>
        {
            photo.Building("depot_gold", x: 560, y: 170, scale: 2);
            photo.Place(Catalogue.Find("effect_blast"), 720, 220, scale: 0.7);
            photo.Place(Catalogue.Find("car_5_bottom_left"), 250, 400, scale: 1.6);
        }),
        Photo("courier_league", part: 0.45, photo =>
        {
            photo.Icon("trophy", x: 390, y: 70, scale: 3);
            photo.Icon("chest_golden", x: 130, y: 210, scale: 2);
            photo.Icon("chest_silver", x: 740, y: 210, scale: 2);
        }),
        Photo("courier_library", part: 0.0, photo =>
        {
            photo.Building("library", x: 390, y: 130, scale: 1.5);
            photo.Person("guyWithGoldenGun", x: 670);
        }),
        Photo("courier_duels", part: 0.75, photo =>
        {
            photo.Person("ladyLatina", x: 20);
            photo.Person("guyWithArmyPants", x: 660);
            photo.Icon("duel", x: 440, y: 110, scale: 2.2);
        }),
        Photo("courier_boss_of_the_month", part: 0.25, photo =>
        {
            photo.Building("hotel", x: 730, y: 180, scale: 1.2);
            photo.Place(Catalogue.Find("car_14_bottom_right"), 470, 420, scale: 1.7);
            photo.Person("guyInSuit", x: 0);
        }),
        Photo("courier_world_recruit", part: 1.0, photo =>
        {
            photo.Place(Catalogue.Find("helicopter_south_west"), 800, 150, scale: 1.6);
            photo.Person("collegeGirl", x: 300);
            photo.Person("guyWithCoat", x: 0);
        }),
        Photo("courier_records", part: 0.6, photo =>
        {
            photo.Person("ladyWithRedDress", x: 40);
            photo.Icon("crown", x: 480, y: 150, scale: 2.2);
            photo.Icon("trophy", x: 760, y: 110, scale: 2.6);
        }),
        Photo("courier_holidays", part: 0.35, photo =>
        {
            photo.Building("jail", x: 330, y: 160, scale: 1.1);
            photo.Icon("gift", x: 760, y: 180, scale: 2.2);
            photo.Snow();
        }),
    ];

    /// <param name="name">Of the article.</param>
    /// <param name="part">Of the city behind it, from the left to the right.</param>
    /// <param name="subject">What stands in front.</param>
    private static Picture Photo(string name, double part, Action<Painter> subject) => new(
        name,
        painter => painter.Framed(Shape.Rectangle(0, 0, Width, Height), () =>
        {
            painter.Place(NightCity.View, -part * (NightCity.Width * Zoom - Width), Kerb - NightCity.Shore * Zoom, Zoom);
            painter.Rectangle(0, 0, Width, Kerb, Palette.Ink.Opacity(0.45));
            painter.Rectangle(0, Kerb, Width, Height - Kerb, Brush.Down(Rgb(0x3a2a78), Rgb(0x1c1450)));
            painter.Rectangle(0, Kerb, Width, 5, Palette.Pink.Opacity(0.5));
            subject(painter);
        }),
        Shape.Area(0, 0, Width, Height));

    private static void Building(this Painter painter, string name, double x, double y, double scale) =>
        painter.Place(Catalogue.Find(name), x, y, scale);

    private static void Icon(this Painter painter, string name, double x, double y, double scale)
    {
        painter.Glow(x + 50 * scale, y + 50 * scale, 90 * scale, Palette.Gold, 0.4);
        painter.Place(Catalogue.Find(name), x, y, scale);
    }

    /// <summary>From the chest up, as people stand in newspapers.</summary>
    private static void Person(this Painter painter, string name, double x) =>
        painter.Place(PoseOf(GuideList.All.First(guide => guide.Name == name)), x, 40, scale: 0.58);

    private static Picture PoseOf(Guide guide) => guide.Posed(guide.RestingTurn);

    private static void Snow(this Painter painter)
    {
        var random = new Random(24);
        for (var i = 0; i < 160; i++)
        {
            painter.Dot(random.Next((int)Width), random.Next((int)Height), 2 + 4 * random.NextDouble(), Palette.White.Opacity(0.8));
        }
    }
}
