using Velmora.Art.Quarters.Desert.Attractions;

namespace Velmora.Art.Quarters.Desert;

/// <summary>
/// The city of games in the desert: ten areas between wide roads, the first at the lower end, the tenth at the top. Its
/// origin is the back corner of the tenth.
/// </summary>
public static class GamblersCity
{
    /// <summary>From one area to the next, with the road between them.</summary>
    internal const double Step = 8.1;

    internal const double Road = Step - CityArea.Cells;

    /// <summary>How far the desert reaches round the city.</summary>
    public static readonly SKRect Area = new(-1750, -900, 1750, 3900);

    /// <summary>What a wide window shows of it: so many more pieces on each side.</summary>
    private const int Beside = 7;

    internal static readonly SKRect Desert = SKRect.Inflate(Area, Beside * Area.Width / 4, 0);

    /// <summary>The desert on both sides, in parts as large as the middle one.</summary>
    internal static readonly SKRect[] Besides =
    [
        .. new[] { -2, -1, 1, 2 }.Select(place => SKRect.Create(Area.Left + place * Area.Width, Area.Top, Area.Width, Area.Height)),
    ];

    public static readonly Picture Ground = MapTiles.Framed("gamblers_city", Area, DesertGround.Draw);

    public static readonly Picture Surroundings = MapTiles.Framed("gamblers_desert", Desert, DesertGround.Draw);

    /// <summary>The ground in pieces of about a screen's width; the areas are pictures of their own.</summary>
    public static IReadOnlyList<Picture> Tiles { get; } = MapTiles.Cut(Surroundings, columns: 4 + 2 * Beside, rows: 5);

    public static IReadOnlyList<CityArea> Areas { get; } =
    [
        new(1, column: 3, row: 3, Rgb(0x8a4a5c), DesertMotel.Build),
        new(2, column: 2, row: 3, Rgb(0x7a3f78), WeddingChapel.Build),
        new(3, column: 3, row: 2, Rgb(0x3f5f8a), DiceHotel.Build),
        new(4, column: 2, row: 2, Rgb(0x2f6f78), FerrisWheel.Build),
        new(5, column: 2, row: 1, Rgb(0x7a3350), CardTowers.Build),
        new(6, column: 1, row: 2, Rgb(0x2f7468), Oasis.Build),
        new(7, column: 1, row: 1, Rgb(0x44408f), RocketHotel.Build),
        new(8, column: 0, row: 1, Rgb(0x7a4a48), ChipTowers.Build),
        new(9, column: 1, row: 0, Rgb(0x5f3a90), JackpotHotel.Build),
        new(10, column: 0, row: 0, Rgb(0x8a5f3a), GoldenPalace.Build),
    ];
}
