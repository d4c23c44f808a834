namespace Velmora.Managers;

/// <summary>What something looks like that rushes up or down.</summary>
public sealed record BlurredLook(Look Sharp, float Strength) : Look
{
    public override SKSize? Size => Sharp.Size;

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        using var blur = SKImageFilter.CreateBlur(0, Strength);
        using var paint = new SKPaint { ImageFilter = blur };
        canvas.SaveLayer(paint);
        Sharp.Paint(canvas, area);
        canvas.Restore();
    }

    public override SKRect Reach(SKRect area) => SKRect.Inflate(Sharp.Reach(area), 0, 3 * Strength);
}
