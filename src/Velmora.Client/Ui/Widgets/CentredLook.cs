using Velmora.Art;

namespace Velmora.Ui;

/// <summary>
/// A picture of the art library round its origin: an effect, a sign on a map, a piece of ground. As wide as <see cref="Breadth"/> it
/// has the size of its recipe.
/// </summary>
public sealed record CentredLook(Picture Picture) : Look
{
    public const float Breadth = 200;

    public override SKSize? Size => new SKSize(Breadth, Breadth);

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        canvas.Scale(area.Width / Breadth);
        Picture.Draw(canvas);
        canvas.Restore();
    }

    public override SKRect Reach(SKRect area)
    {
        var reach = SKMatrix.CreateScale(area.Width / Breadth, area.Width / Breadth).MapRect(Picture.Bounds);
        reach.Offset(area.MidX, area.MidY);
        return reach;
    }
}
