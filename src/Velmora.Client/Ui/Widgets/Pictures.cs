using Velmora.Art;
using Velmora.Art.Drawing;
using Velmora.Art.People;

namespace Velmora.Ui;

/// <summary>Finds pictures by name. A name without a picture shows as a question mark.</summary>
public static class Pictures
{
    private const float ICON_SIZE = 100;

    private static readonly Picture missing = new("missing", painter =>
        painter.Text("?", ICON_SIZE / 2, 80, Velmora.Art.Drawing.TextStyle.Title(90, Palette.Pink).Centred));

    public static Look Icon(string p_name) => Framed(Catalogue.Items, p_name, ICON_SIZE, ICON_SIZE);

    /// <summary>The picture of a sprite tag, if there is one. Picture 0 is the arrow from an old value to a new one.</summary>
    public static Look? InText(string p_name) =>
        Catalogue.Items.Any(picture => picture.Name == p_name) ? Icon(p_name) : p_name == "0" ? Icon("arrow") : null;

    public static Look Weapon(string p_name) => Framed(Catalogue.Weapons, p_name, p_width: 240, p_height: 120);

    /// <summary>A place that fills the screen.</summary>
    public static Look Place(string p_name) => Place(Catalogue.Places.FirstOrDefault(picture => picture.Name == p_name) ?? missing);

    public static Look Place(Picture p_picture) => new PictureLook(p_picture, (float)FullScreen.Width, (float)FullScreen.Height);

    /// <summary>An effect, or a part of a machine, round its middle.</summary>
    public static Look Part(string p_name) =>
        new CentredLook(Catalogue.Places.FirstOrDefault(picture => picture.Name == p_name) ?? missing);

    public static Look Portrait(string p_name) => Framed(
        Catalogue.Bosses.Select(boss => boss.Portrait), p_name, (float)Boss.PortraitWidth, (float)Boss.PortraitHeight);

    private static PictureLook Framed(IEnumerable<Picture> p_pictures, string p_name, float p_width, float p_height) =>
        p_pictures.FirstOrDefault(picture => picture.Name == p_name) is { } picture
            ? new PictureLook(picture, p_width, p_height)
            : new PictureLook(missing, ICON_SIZE, ICON_SIZE);
}
