using SkiaSharp;

namespace Velmora.Bench;

/// <summary>Screens to draw on, half as large as the layouts.</summary>
internal static class Screens
{
    public static SKSurface New() =>
        SKSurface.Create(new SKImageInfo(621, 1104, SKColorType.Bgra8888, SKAlphaType.Premul));

    /// <summary>To see with one's own eyes that two ways of drawing show the same.</summary>
    public static void Save(SKSurface screen, string name)
    {
        using var image = screen.Snapshot();
        using var data = image.Encode();
        File.WriteAllBytes(Path.Combine(AppContext.BaseDirectory, name), data.ToArray());
    }
}
