namespace Velmora.Managers;

/// <summary>A line that forks from one research above to two below, or joins two above in one below.</summary>
/// <param name="IsJoining">Whether the two are above.</param>
/// <param name="IsReachable">What leads where the laboratory isn't yet is dotted.</param>
public sealed record ResearchLinkLook(bool IsJoining, bool IsReachable) : Look
{
    private const float WIDTH = 6;

    public override void Paint(SKCanvas p_canvas, SKRect p_area)
    {
        var (stem, ends) = IsJoining ? (p_area.Bottom, p_area.Top) : (p_area.Top, p_area.Bottom);
        using var line = new SKPathBuilder();
        line.MoveTo(p_area.MidX, stem);
        line.LineTo(p_area.MidX, p_area.MidY);
        line.MoveTo(p_area.Left, ends);
        line.LineTo(p_area.Left, p_area.MidY);
        line.LineTo(p_area.Right, p_area.MidY);
        line.LineTo(p_area.Right, ends);
        using var path = line.Detach();
        using var dots = IsReachable ? null : SKPathEffect.CreateDash([WIDTH / 2, 3 * WIDTH], 0);
        using var paint = new SKPaint
        {
            Style = SKPaintStyle.Stroke,
            StrokeWidth = WIDTH,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
            Color = IsReachable ? Palette.Lavender : Palette.Violet,
            PathEffect = dots,
            IsAntialias = true,
        };
        p_canvas.DrawPath(path, paint);
    }

    public override SKRect Reach(SKRect p_area) => SKRect.Inflate(p_area, WIDTH, WIDTH);
}
