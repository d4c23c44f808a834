using SkiaSharp;
using Velmora.Art;
using Velmora.Art.People;
using Velmora.Art.People.Guides;

namespace Velmora.Tests;

/// <summary>Players know their bosses by sight, on the smallest card and before any background.</summary>
public sealed class Faces
{
    private const int Width = 15;
    private const int Height = 19;

    /// <summary>By the eye: a pair at 20 is mixed up, at 26 it is told apart.</summary>
    private const double AlikeBelow = 24;

    [Fact]
    public void NoTwoBossesLookAlike()
    {
        var faces = Catalogue.Bosses.AsParallel().AsOrdered().Select(
            boss => (boss.Name, Pixels: Shrink(boss))).ToList();
        var alike = faces.SelectMany(
            (one, i) => faces.Skip(i + 1)
                .Where(other => Difference(one.Pixels, other.Pixels) < AlikeBelow)
                .Select(other => $"{one.Name} and {other.Name}"));
        Assert.Equal("", string.Join(", ", alike));
    }

    [Fact]
    public void EveryBossHasARankAndAFace()
    {
        var bosses = Enum.GetValues<E_BossType>().Where(boss => boss != E_BossType.boss_unknown).ToList();
        Assert.All(bosses, boss => Assert.NotEqual(E_AttributeColor.none, BossRank.Of(boss).Color));
        Assert.Equal(
            bosses.Select(boss => $"{boss}").Order(), Catalogue.Bosses.Select(boss => $"boss_{boss.Name}").Order());
    }

    [Fact]
    public void EveryGuideCanWave()
    {
        var names = Enum.GetNames<E_AnimatedCharacter>().Skip(1);
        Assert.Equal(names, Catalogue.Guides.Select(guide => guide.Name));
        var room = new SKRect(0, 0, (float)Guide.Width, (float)Guide.Height);
        Assert.All(Catalogue.Guides, guide => Assert.True(room.Contains(guide.Forearm.Bounds)));
    }

    private static SKColor[] Shrink(Boss boss)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        surface.Canvas.Clear(new SKColor(0x5a, 0x90, 0x90));
        surface.Canvas.Scale(Width / (float)Boss.PortraitWidth);
        boss.Bust.Draw(surface.Canvas);
        using var image = surface.Snapshot();
        using var pixels = image.PeekPixels();
        return pixels.GetPixelSpan<SKColor>().ToArray();
    }

    /// <summary>How far the colours of both lie apart in the mean.</summary>
    private static double Difference(SKColor[] one, SKColor[] other) =>
        one.Zip(other, (a, b) => Math.Sqrt(
            Math.Pow(a.Red - b.Red, 2) + Math.Pow(a.Green - b.Green, 2) + Math.Pow(a.Blue - b.Blue, 2))).Average();
}
