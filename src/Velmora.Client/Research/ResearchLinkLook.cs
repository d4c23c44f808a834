namespace Velmora.Managers;

/// <summary>A line that forks from one research above to two below, or joins two above in one below.</summary>
/// <param name="IsJoining">Whether the two are above.</param>
/// <param name="IsReachable">What leads where the laboratory isn't yet is dotted.</param>
public sealed record ResearchLinkLook(bool IsJoining, bool IsReachable) : Look
{
    private const float WIDTH = 6;

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        var (stem, ends) = IsJoining ? (area.Bottom, area.Top) : (area.Top, area.Bottom);
        using var line = new SKPathBuilder();
        line.MoveTo(area.MidX, stem);
        line.LineTo(area.MidX, area.MidY);
        line.MoveTo(area.Left, ends);
        line.LineTo(area.Left, area.MidY);
        line.LineTo(area.Right, area.MidY);
        line.LineTo(area.Right, ends);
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
        canvas.DrawPath(path, paint);
    }

    public override SKRect Reach(SKRect area) => SKRect.Inflate(area, WIDTH, WIDTH);
}
