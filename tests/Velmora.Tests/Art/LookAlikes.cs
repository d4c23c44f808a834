using SkiaSharp;
using Velmora.Art;

namespace Velmora.Tests;

/// <summary>In a list, icons are 36 pixels wide. Two that nearly match there would be taken for each other.</summary>
public sealed class LookAlikes
{
    private const int Size = 36;

    /// <summary>The mean difference of a colour channel, from 0 to 255.</summary>
    private const double Alike = 5;

    [Fact]
    public void AreNotAmongTheIcons() => Assert.Empty(PairsOf(Catalogue.Items, boxWidth: 100));

    [Fact]
    public void AreNotAmongTheWeapons() => Assert.Empty(PairsOf(Catalogue.Weapons, boxWidth: 240));

    private static ParallelQuery<string> PairsOf(IReadOnlyList<Picture> pictures, float boxWidth)
    {
        var small = pictures.AsParallel().AsOrdered().Select(picture => Draw(picture, Size / boxWidth)).ToArray();
        return
            from one in ParallelEnumerable.Range(0, small.Length)
            from other in Enumerable.Range(0, one)
            let difference = Difference(small[one], small[other])
            where difference < Alike
            select $"{pictures[other].Name} and {pictures[one].Name}: {difference:0.0}";
    }

    private static byte[] Draw(Picture picture, float scale)
    {
        using var bitmap = new SKBitmap(Size, Size);
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale(scale);
        picture.Draw(canvas);
        return bitmap.Bytes;
    }

    private static double Difference(byte[] one, byte[] other)
    {
        var sum = 0;
        for (var i = 0; i < one.Length; i++)
        {
            sum += Math.Abs(one[i] - other[i]);
        }

        return (double)sum / one.Length;
    }
}
