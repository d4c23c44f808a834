namespace Velmora.Ui;

/// <summary>
/// Another look in darker or coloured light: its white takes this colour, and everything else follows. It is painted once, where a
/// tint costs something in every frame, so it suits what looks like this for long.
/// </summary>
public sealed record ShadedLook(Look Shaded, SKColor Colour) : Look
{
    public override SKSize? Size => Shaded.Size;

    public override void Paint(SKCanvas p_canvas, SKRect p_area)
    {
        using var shade = SKColorFilter.CreateBlendMode(Colour, SKBlendMode.Modulate);
        using var paint = new SKPaint { ColorFilter = shade };
        p_canvas.SaveLayer(Reach(p_area), paint);
        Shaded.Paint(p_canvas, p_area);
        p_canvas.Restore();
    }

    public override SKRect Reach(SKRect p_area) => Shaded.Reach(p_area);
}
