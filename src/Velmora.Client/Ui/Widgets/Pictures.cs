using Velmora.Art;
using Velmora.Art.Drawing;
using Velmora.Art.People;

namespace Velmora.Ui;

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

    /// <summary>A place that fills the screen.</summary>
    public static Look Place(string name) => Place(Catalogue.Places.FirstOrDefault(picture => picture.Name == name) ?? Missing);

    public static Look Place(Picture picture) => new PictureLook(picture, (float)FullScreen.Width, (float)FullScreen.Height);

    /// <summary>An effect, or a part of a machine, round its middle.</summary>
    public static Look Part(string name) => new CentredLook(Catalogue.Places.FirstOrDefault(picture => picture.Name == name) ?? Missing);

    public static Look Portrait(string name) => Framed(
        Catalogue.Bosses.Select(boss => boss.Portrait), name, (float)Boss.PortraitWidth, (float)Boss.PortraitHeight);

    private static PictureLook Framed(IEnumerable<Picture> pictures, string name, float width, float height) =>
        pictures.FirstOrDefault(picture => picture.Name == name) is { } picture
            ? new PictureLook(picture, width, height)
            : new PictureLook(Missing, IconSize, IconSize);
}
