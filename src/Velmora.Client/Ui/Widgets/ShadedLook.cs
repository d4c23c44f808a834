namespace Velmora.Ui;

/// <summary>
/// Another look in darker or coloured light: its white takes this colour, and everything else follows. It is painted once, where a
/// tint costs something in every frame, so it suits what looks like this for long.
/// </summary>
public sealed record ShadedLook(Look Shaded, SKColor Colour) : Look
{
    public override SKSize? Size => Shaded.Size;

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        using var shade = SKColorFilter.CreateBlendMode(Colour, SKBlendMode.Modulate);
        using var paint = new SKPaint { ColorFilter = shade };
        canvas.SaveLayer(Reach(area), paint);
        Shaded.Paint(canvas, area);
        canvas.Restore();
    }

    public override SKRect Reach(SKRect area) => Shaded.Reach(area);
}
