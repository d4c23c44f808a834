namespace Velmora.Art.Buildings;

/// <summary>A pale ward block with a helipad, a lower wing under a neon heart and an ambulance at the porch.</summary>
internal static class Hospital
{
    public static void Build(Site site, int rank)
    {
        site.Plot(cells: 3, Hue.ClinicPaving);
        site.Shadow(x: 0.2, y: 0.2, width: 2.4, depth: 1.6, height: 1.7);
        var floors = 2 + rank;

        var wards = site.Block(x: 0.25, y: 0.25, width: 2.45, depth: 1.25, height: 0.1 + 0.55 * floors, Hue.ClinicWhite);
        wards.LeftWall.Windows(columns: 6, floors, WindowLights.Clinic, margin: 0.2, gap: 0.14, rowGap: 0.16);
        wards.RightWall.Windows(columns: 3, floors, WindowLights.Clinic, margin: 0.2, gap: 0.14, rowGap: 0.16);
        wards.Parapet();
        if (rank > 0)
        {
            site.Helipad((1.95, 0.87, wards.Deck), radius: 0.45);
        }

        if (rank > 1)
        {
            wards.LeftWall.Tube(0.05, wards.Height - 0.08, length: 2.35, Palette.Cyan);
            wards.RightWall.Tube(0.05, wards.Height - 0.08, length: 1.15, Palette.Cyan);
            site.Mast((1.1, 0.5, wards.Deck), height: 0.7, Palette.Red);
        }

        site.AirConditioner(0.45, 0.5, wards.Deck, size: 0.34);
        site.AirConditioner(0.45, 0.95, wards.Deck);

        var wing = site.Block(x: 0.25, y: 1.5, width: 1.2, depth: 1.1, height: 1, Hue.ClinicBlue);
        wing.LeftWall
            .GlassFront(0.12, 0.1, width: 0.96, height: 0.48, panes: 4, WindowLight.Blue)
            .Tube(0.06, 0.86, length: 1.08, Palette.Pink);
        wing.RightWall
            .Windows(columns: 3, rows: 1, WindowLights.Clinic, sideMargin: 0.12, margin: 0.3, gap: 0.1)
            .Tube(0.05, 0.86, length: 1, Palette.Pink);
        wing.Parapet();

        site.Block(x: 1.6, y: 1.55, width: 0.95, depth: 0.75, height: 0.09, Hue.ClinicWhite, floor: 0.62);
        site.Line([(2.5, 2.25, Site.Floor), (2.5, 2.25, 0.62)], Rgb(0xdfe4ff), width: 4);
        site.Line([(1.65, 2.25, Site.Floor), (1.65, 2.25, 0.62)], Rgb(0xdfe4ff), width: 4);
        site.Ambulance(1.75, 1.85);

        site.NeonSign((0.8, 2, 1.68), Emblem.Heart, Palette.Pink, size: 0.8, width: 5.5);
        Heartbeat(site.Painter, new Spot(0.8, 2, 1.68));
        site.Tree(2.8, 2.75, size: 0.55);
        site.Tree(0.4, 2.84, size: 0.5);
        site.Hedge(0.8, 2.75, width: 1.3, depth: 0.12);
    }

    private static void Heartbeat(Painter painter, Point middle)
    {
        Point[] beat = [(-24, 0), (-10, 0), (-3, -14), (6, 14), (12, 0), (24, 0)];
        painter.Tube(Shape.Line(beat).Moved(middle.X, middle.Y), Rgb(0xdff6ff), width: 3);
    }
}
