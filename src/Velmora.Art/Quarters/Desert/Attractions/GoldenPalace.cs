namespace Velmora.Art.Quarters.Desert.Attractions;

/// <summary>Here lives whom all others pay.</summary>
internal static class GoldenPalace
{
    public static void Build(Site site)
    {
        site.Shadow(x: 0.3, y: 0.3, width: 3.5, depth: 3.4, height: 2);
        var hall = site.Block(x: 0.3, y: 0.3, width: 3.5, depth: 3.3, height: 0.8, Hue.Wine);
        hall.LeftWall.GlassFront(0.15, 0.12, width: 1.2, height: 0.46, panes: 4)
            .Door(1.5, width: 0.5, height: 0.56)
            .GlassFront(2.15, 0.12, width: 1.2, height: 0.46, panes: 4);
        hall.RightWall.GlassFront(0.15, 0.12, width: 3, height: 0.46, panes: 10);
        site.Bulbs(16, (0.3, 3.6, 0.8), (3.8, 3.6, 0.8), Palette.Gold);
        site.Bulbs(16, (3.8, 3.6, 0.8), (3.8, 0.3, 0.8), Palette.Gold);
        site.SkyBeam((0.7, 0.7, hall.Top), lean: -190, length: 520, Palette.PaleGold, strength: 0.4);
        site.SkyBeam((3.4, 0.7, hall.Top), lean: 230, length: 520, Palette.Pink, strength: 0.4);
        var tower = site.Block(x: 0.75, y: 0.7, width: 2.5, depth: 2.4, height: 1.5, Material.Gold, hall.Top);
        tower.LeftWall.Windows(columns: 6, rows: 4, WindowLights.Busy, gap: 0.12);
        tower.RightWall.Windows(columns: 6, rows: 4, WindowLights.Busy, gap: 0.12);
        var upper = site.Block(x: 1.1, y: 1.05, width: 1.8, depth: 1.7, height: 1.5, Material.Gold, tower.Top);
        upper.LeftWall.Windows(columns: 4, rows: 4, WindowLights.Busy, gap: 0.12);
        upper.RightWall.Windows(columns: 4, rows: 4, WindowLights.Busy, gap: 0.12);
        site.Cylinder(2, 1.9, radius: 0.66, height: 0.2, Rgb(0xa82a5c), upper.Top, cap: Cap.Dome(0.75));
        site.NeonSign((2, 1.9, upper.Top + 1.7), Emblem.Crown, Palette.Gold, size: 1.9, width: 12);
    }
}
