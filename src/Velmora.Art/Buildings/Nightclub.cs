namespace Velmora.Art.Buildings;

/// <summary>A windowless cube with a domed light on its roof and neon bars like a sound meter.</summary>
internal static class Nightclub
{
    private static readonly (SKColor Light, double Height)[] SoundMeter =
    [
        (Palette.Pink, 0.35), (Palette.Purple, 0.7), (Palette.Cyan, 0.5), (Palette.Purple, 0.78), (Palette.Pink, 0.42),
    ];

    public static void Build(Site site)
    {
        site.Plot(cells: 2, Hue.ClubPaving);
        site.Shadow(x: 0.2, y: 0.2, width: 1.5, depth: 1.4, height: 1.1);
        site.LightPool(1, 1.7, radius: 1.3, Palette.Pink, strength: 0.45);

        var hall = site.Block(x: 0.25, y: 0.25, width: 1.45, depth: 1.35, height: 1.1, Hue.Magenta);
        hall.LeftWall
            .Letters("CLUB", 0.72, 0.68, size: 0.28, Palette.Pink, board: Rgb(0x170a3a))
            .Door(0.5, width: 0.42, height: 0.5, light: Rgb(0xff7ac0));
        for (var i = 0; i < SoundMeter.Length; i++)
        {
            hall.RightWall.UprightTube(0.2 + i * 0.24, 0.16, SoundMeter[i].Height, SoundMeter[i].Light, width: 7);
        }

        hall.Parapet();
        site.Cylinder(0.95, 0.85, radius: 0.3, height: 0.12, Rgb(0x7a5cd8), hall.Deck, cap: Cap.Dome(0.42));
        site.SkyBeam((0.95, 0.85, 1.5), lean: 40, length: 190, Palette.Pink, strength: 0.4);
        site.Carpet(x: 0.78, y: 1.62, width: 0.34, length: 0.32, Rgb(0xb8244f));

        // The doorman, and those who will never get in.
        site.Passer(0.68, 1.68, Hue.DarkIron, hat: null, Site.Floor, size: 1.1);
        site.Passer(0.5, 1.82, Hue.SignalPink, hat: null, Site.Floor);
        site.Passer(0.34, 1.84, Hue.CabinBlue, hat: Hue.Indigo, Site.Floor);
        site.Passer(0.18, 1.86, Hue.Mustard, hat: null, Site.Floor);
        site.Palm(1.82, 1.8, size: 0.5);
    }
}
