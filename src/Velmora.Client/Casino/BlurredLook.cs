namespace Velmora.Managers;

/// <summary>What something looks like that rushes up or down.</summary>
public sealed record BlurredLook(Look Sharp, float Strength) : Look
{
    public override SKSize? Size => Sharp.Size;

    public override void Paint(SKCanvas p_canvas, SKRect p_area)
    {
        using var blur = SKImageFilter.CreateBlur(0, Strength);
        using var paint = new SKPaint { ImageFilter = blur };
        p_canvas.SaveLayer(paint);
        Sharp.Paint(p_canvas, p_area);
        p_canvas.Restore();
    }

    public override SKRect Reach(SKRect p_area) => SKRect.Inflate(Sharp.Reach(p_area), 0, 3 * Strength);
}
