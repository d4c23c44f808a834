namespace Velmora.Art.Quarters.Desert.Attractions;

/// <summary>Open all night, for those who are sure.</summary>
internal static class WeddingChapel
{
    public static void Build(Site site)
    {
        site.Shadow(x: 0.6, y: 0.5, width: 2.6, depth: 3, height: 1.6);
        var nave = site.Block(x: 0.7, y: 0.4, width: 2.3, depth: 2.8, height: 1.15, Hue.ChurchWhite);
        nave.RightWall.Windows(columns: 4, rows: 1, WindowLights.Lounge, above: 0.25, gap: 0.26);
        nave.LeftWall
            .Window(0.18, 0.35, width: 0.36, height: 0.5, WindowLight.Pink)
            .Window(1.76, 0.35, width: 0.36, height: 0.5, WindowLight.Pink);
        nave.TempleRoof(height: 1, Rgb(0xe85a9a), overhang: 0.14);
        var tower = site.Block(x: 1.35, y: 2.7, width: 1, depth: 0.95, height: 2.3, Hue.ChurchWhite);
        tower.LeftWall
            .Door(0.28, width: 0.44, height: 0.66, light: Rgb(0xffb0d8))
            .Window(0.3, 1.5, width: 0.4, height: 0.5, WindowLight.Pink);
        tower.RightWall.Window(0.28, 1.5, width: 0.4, height: 0.5, WindowLight.Pink).Tube(0, 1.2, length: 0.95, Palette.Pink);
        tower.PyramidRoof(height: 1, Rgb(0xe85a9a), overhang: 0.1);
        site.Carpet(x: 1.6, y: 3.66, width: 0.5, length: 0.6, Rgb(0xd8264f));
        site.NeonSign((1.85, 3.2, 4.2), Emblem.Heart, Palette.Pink, size: 1.5, width: 9);
        site.Bush(3.3, 1.6, size: 0.7, Hue.Hedge);
        site.Bush(3.3, 2.5, size: 0.7, Hue.Hedge);
    }
}
