using Velmora.Art;

namespace Velmora.Ui;

/// <summary>A picture of the art library in a box whose corner is the picture's origin.</summary>
public sealed record PictureLook(Picture Picture, float BoxWidth, float BoxHeight) : Look
{
    public override SKSize? Size => new SKSize(BoxWidth, BoxHeight);

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(area.Width / BoxWidth, area.Height / BoxHeight);
        Picture.Draw(canvas);
        canvas.Restore();
    }

    public override SKRect Reach(SKRect area)
    {
        var (x, y) = (area.Width / BoxWidth, area.Height / BoxHeight);
        var bounds = Picture.Bounds;
        return new SKRect(
            area.Left + bounds.Left * x,
            area.Top + bounds.Top * y,
            area.Left + bounds.Right * x,
            area.Top + bounds.Bottom * y);
    }
}
