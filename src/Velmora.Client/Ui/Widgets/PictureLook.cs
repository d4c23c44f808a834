using Velmora.Art;

namespace Velmora.Ui;

/// <summary>A picture of the art library in a box whose corner is the picture's origin.</summary>
public sealed record PictureLook(Picture Picture, float BoxWidth, float BoxHeight) : Look
{
    public override SKSize? Size => new SKSize(BoxWidth, BoxHeight);

    public override void Paint(SKCanvas p_canvas, SKRect p_area)
    {
        p_canvas.Save();
        p_canvas.Translate(p_area.Left, p_area.Top);
        p_canvas.Scale(p_area.Width / BoxWidth, p_area.Height / BoxHeight);
        Picture.Draw(p_canvas);
        p_canvas.Restore();
    }

    public override SKRect Reach(SKRect p_area)
    {
        var (x, y) = (p_area.Width / BoxWidth, p_area.Height / BoxHeight);
        var bounds = Picture.Bounds;
        return new SKRect(
            p_area.Left + bounds.Left * x,
            p_area.Top + bounds.Top * y,
            p_area.Left + bounds.Right * x,
            p_area.Top + bounds.Bottom * y);
    }
}
