using SkiaSharp;
using Velmora.Art;
using Velmora.Art.Drawing;
using Velmora.Art.Skin;
using Skin = Velmora.Art.Skin;

namespace Velmora.Tests;

/// <summary>
/// The engine cuts off what lies outside of the reach that a piece claims, so shadows and glows must lie inside.
/// </summary>
public sealed class SkinReach
{
    private const int Margin = 200;
    private const byte Invisible = 6;

    public static TheoryData<Piece> Wide =>
    [
        new Panel(), new InnerPanel(), new Well(), new Divider(), new TitleRibbon(200), new Skin.Key(),
        new Skin.Key(Tone.Gold, KeyState.Pressed), new MenuTab(), new Tab(), new Tab(IsOpen: true), new TabLine(), new Skin.Row(),
        new Skin.Row(IsChosen: true), new SpeechCard(), new SpeechCard { PointsUp = true }, new Burst(), new Bar(0.5, SKColors.Green),
        new CounterPlate(), new Plate(SKColors.Gold), new Tag(Tone.Red), new Badge(SKColors.Red), new Stars(3),
        new SwitchTrack(IsOn: true), new BossCard(Catalogue.Bosses[1]) { IsChosen = true }, new Slot(Tone.Gold), new Halo(), new Shine(), new Ripples(),
        new Banner(Tone.Gold), new NewsRibbon(Tone.Red), new ThingCard(Catalogue.Weapons[0], 240, 120),
        new GuestBanner(Tone.Blue, Catalogue.Bosses[0], Catalogue.Bosses[1], Catalogue.Bosses[2]), new GuestBanner(Tone.Red, Catalogue.Bosses[3]),
    ];

    public static TheoryData<Piece> Square =>
    [
        new CloseKey(), new ColourTag(Tone.Green), new ColourTag(Tone.Red), new ColourTag(Tone.Blue), new Cross(SKColors.Red, 20), new SignKey(), new RoundKey(), new RoundKey(IsGold: true),
        new Bubble(SKColors.Gold), new CheckBox(IsOn: true), new Spinner(), new AvatarFrame(Tone.Gold), new Badge(SKColors.Red),
    ];

    [Theory]
    [MemberData(nameof(Wide))]
    public void CoversWidePieces(Piece piece) => Assert.Null(Outside(piece, width: 300, height: 120));

    [Theory]
    [MemberData(nameof(Square))]
    public void CoversSquarePieces(Piece piece) => Assert.Null(Outside(piece, width: 96, height: 96));

    private static SKPointI? Outside(Piece piece, int width, int height)
    {
        using var bitmap = new SKBitmap(width + 2 * Margin, height + 2 * Margin);
        using var canvas = new SKCanvas(bitmap);
        var area = SKRect.Create(Margin, Margin, width, height);
        piece.Draw(new Painter(canvas), area);
        var reach = SKRectI.Ceiling(piece.Reach(area), outwards: true);
        for (var y = 0; y < bitmap.Height; y++)
        {
            for (var x = 0; x < bitmap.Width; x++)
            {
                if (!reach.Contains(x, y) && bitmap.GetPixel(x, y).Alpha > Invisible)
                {
                    return new SKPointI(x - Margin, y - Margin);
                }
            }
        }

        return null;
    }
}
