using Velmora.Art;
using Velmora.Art.Drawing;
using Velmora.Art.People;
using Velmora.Art.Skin;

namespace Velmora.Ui;

/// <summary>A piece of the art library's skin.</summary>
public sealed record SkinLook(Piece Piece) : Look
{
    protected override bool IsQuick => Piece is Bar;

    public override void Paint(SKCanvas canvas, SKRect area) => Piece.Draw(new Painter(canvas), area);

    public override SKRect Reach(SKRect area) => Piece.Reach(area);
}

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

/// <summary>Finds pictures by name. A name without a picture shows as a question mark.</summary>
public static class Pictures
{
    private const float IconSize = 100;

    private static readonly Picture Missing = new("missing", painter =>
        painter.Text("?", IconSize / 2, 80, Velmora.Art.Drawing.TextStyle.Title(90, Palette.Pink).Centred));

    public static Look Icon(string name) => Framed(Catalogue.Items, name, IconSize, IconSize);

    /// <summary>The picture of a sprite tag, if there is one. Picture 0 is the arrow from an old value to a new one.</summary>
    public static Look? InText(string name) =>
        Catalogue.Items.Any(picture => picture.Name == name) ? Icon(name) : name == "0" ? Icon("arrow") : null;

    public static Look Weapon(string name) => Framed(Catalogue.Weapons, name, width: 240, height: 120);

    public static Look Portrait(string name) => Framed(
        Catalogue.Bosses.Select(boss => boss.Portrait), name, (float)Boss.PortraitWidth, (float)Boss.PortraitHeight);

    private static PictureLook Framed(IEnumerable<Picture> pictures, string name, float width, float height) =>
        pictures.FirstOrDefault(picture => picture.Name == name) is { } picture
            ? new PictureLook(picture, width, height)
            : new PictureLook(Missing, IconSize, IconSize);
}
