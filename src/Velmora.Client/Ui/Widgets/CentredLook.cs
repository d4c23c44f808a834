using Velmora.Art;

namespace Velmora.Ui;

/// <summary>
/// A picture of the art library round its origin: an effect, a sign on a map, a piece of ground. As wide as <see cref="BREADTH"/> it
/// has the size of its recipe.
/// </summary>
public sealed record CentredLook(Picture Picture) : Look
{
    public const float BREADTH = 200;

    public override SKSize? Size => new SKSize(BREADTH, BREADTH);

    public override void Paint(SKCanvas p_canvas, SKRect p_area)
    {
        p_canvas.Save();
        p_canvas.Translate(p_area.MidX, p_area.MidY);
        p_canvas.Scale(p_area.Width / BREADTH);
        Picture.Draw(p_canvas);
        p_canvas.Restore();
    }

    public override SKRect Reach(SKRect p_area)
    {
        var reach = SKMatrix.CreateScale(p_area.Width / BREADTH, p_area.Width / BREADTH).MapRect(Picture.Bounds);
        reach.Offset(p_area.MidX, p_area.MidY);
        return reach;
    }
}
