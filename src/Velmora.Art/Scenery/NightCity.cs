namespace Velmora.Art.Scenery;

/// <summary>The city across the water at one in the morning, as large as the screen: what the game opens with.</summary>
public static class NightCity
{
    public const double Width = FullScreen.Width;
    public const double Height = FullScreen.Height;

    /// <summary>Where the city ends and the water begins.</summary>
    public const double Shore = 1500;

    /// <summary>The road of the bridge.</summary>
    public const double BridgeDeck = 1440;

    private static readonly SKColor Haze = Rgb(0x9a3f9e);

    public static readonly Picture View = new("night_city", painter =>
    {
        DrawSky(painter);
        painter.Moon(x: 905, y: 735, radius: 170);

        var far = new Skyline(Rgb(0x5a3a9a), Seed: 5) { Lowest = 190, Highest = 600, Light = 0.4 };
        var middle = new Skyline(Rgb(0x38277e), Seed: 23) { Lowest = 110, Highest = 400, Light = 0.65 };
        far.Draw(painter, Shore);
        DrawMist(painter, Shore - 430, strength: 0.32);
        middle.Draw(painter, Shore);
        painter.Headquarter(x: 560, y: Shore);
        DrawMist(painter, Shore - 210, strength: 0.4);
        painter.NearHouses(Shore);
        painter.Water(Shore);
        painter.Bridge(BridgeDeck);
    }, Shape.Area(0, 0, Width, Height));

    /// <summary>The shore beside it, of the same size. It goes on in its own mirror image.</summary>
    public static readonly Picture Outskirts = new("outskirts", painter =>
    {
        DrawSky(painter);
        painter.Moon(x: 2 * Width - 905, y: 735, radius: 170);
        new Skyline(Rgb(0x5a3a9a), Seed: 12) { Lowest = 150, Highest = 480, Light = 0.4 }.Draw(painter, Shore);
        DrawMist(painter, Shore - 430, strength: 0.32);
        new Skyline(Rgb(0x38277e), Seed: 31) { Lowest = 90, Highest = 300, Light = 0.65 }.Draw(painter, Shore);
        DrawMist(painter, Shore - 210, strength: 0.4);
        painter.NearHousesBeside(Shore);
        painter.Water(Shore);
        painter.Bridge(BridgeDeck);
    }, Shape.Area(0, 0, Width, Height));

    private static void DrawSky(Painter painter)
    {
        var dusk = Brush
            .Down(Palette.Ink, Rgb(0x1c1250), Rgb(0x47207f), Rgb(0x8f2f8f), Rgb(0xd8508f))
            .At(0, 0.34f, 0.62f, 0.84f, 1);
        painter.Rectangle(0, 0, Width, Shore, dusk);

        var random = new Random(4);
        for (var i = 0; i < 130; i++)
        {
            var height = random.NextDouble();
            var star = random.Next(6) == 0 ? Palette.Cyan : Palette.White;
            painter.Dot(
                random.NextDouble() * Width,
                height * height * 900,
                0.9 + random.NextDouble() * 1.6,
                star.Opacity(0.25 + 0.6 * random.NextDouble()));
        }
    }

    /// <summary>Light of the streets that hangs between the rows of houses.</summary>
    private static void DrawMist(Painter painter, double top, double strength) => painter.Rectangle(
        0, top, Width, Shore - top, Brush.Down(Haze.Opacity(0), Haze.Opacity(strength)));
}
