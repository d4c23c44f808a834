namespace Velmora.Ui;

/// <summary>A finished picture, such as one that was loaded from the server.</summary>
public sealed record PhotoLook(SKImage Photo) : Look
{
    public override SKSize? Size => new SKSize(Photo.Width, Photo.Height);

    public override void Paint(SKCanvas p_canvas, SKRect p_area) =>
        p_canvas.DrawImage(Photo, p_area, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
}
