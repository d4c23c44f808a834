namespace Velmora.Art.Buildings;

/// <summary>A long glass-banded block with domes, violet tanks and a dish that listens to the sky.</summary>
internal static class Laboratory
{
    private static readonly SKColor Violet = Rgb(0xa05cff);

    public static void Build(Site site, int rank)
    {
        site.Plot(cells: 3, Hue.LabPaving);
        site.Shadow(x: 0.25, y: 0.25, width: 2.3, depth: 1.6, height: 1.1);
        site.LightPool(1.4, 2.2, radius: 1.5, Violet, strength: 0.4);

        var block = site.Block(x: 0.25, y: 0.25, width: 2.4, depth: 1.25, height: rank > 1 ? 1.5 : 0.95, Hue.LabBlue);
        block.LeftWall
            .GlassFront(0.12, 0.42, width: 2.16, height: 0.3, panes: 9, WindowLight.Blue)
            .Tube(0.06, block.Height - 0.1, length: 2.28, Palette.Purple);
        block.RightWall
            .GlassFront(0.12, 0.42, width: 1, height: 0.3, panes: 4, WindowLight.Blue)
            .Tube(0.06, block.Height - 0.1, length: 1.13, Palette.Purple);
        if (rank > 1)
        {
            block.LeftWall.GlassFront(0.12, 0.97, width: 2.16, height: 0.3, panes: 9, WindowLight.Pink);
            block.RightWall.GlassFront(0.12, 0.97, width: 1, height: 0.3, panes: 4, WindowLight.Pink);
        }

        block.Parapet();
        if (rank > 0)
        {
            site.Cylinder(0.9, 0.85, radius: 0.42, height: 0.2, Hue.LabWhite, block.Deck, cap: Cap.Dome(0.5));
        }

        site.AirConditioner(1.6, 0.4, block.Deck);
        site.Cylinder(2.2, 0.85, radius: 0.07, height: 0.35, Hue.LabWhite, block.Deck);
        Dish(site.Painter, new Spot(2.2, 0.85, block.Deck + 0.49));

        site.Cylinder(0.8, 2.1, radius: 0.42, height: 0.52, Hue.LabWhite, cap: Cap.Dome(0.5))
            .Hoop(0.3, Palette.Purple, width: 5);
        site.Cylinder(1.75, 2.15, radius: 0.2, height: 0.62, Violet, cap: Cap.Dome(0.16));
        site.Cylinder(2.25, 2.15, radius: 0.2, height: 0.62, Violet, cap: Cap.Dome(0.16));
        site.Pipe([(1.2, 2.12, 0.4), (2.25, 2.12, 0.4)], Rgb(0xd0a8ff));
        site.Tree(2.75, 2.72, size: 0.5);
    }

    private static void Dish(Painter painter, Point place) => painter.At(place.X, place.Y, scale: 1, degrees: -28, () =>
    {
        painter.Oval(0, 0, 34, 22, Rgb(0x6a7fe0));
        painter.Oval(-3, -3, 30, 18, Rgb(0xdfe8ff));
        painter.Line([(-3, -3), (-16, -22)], Palette.White, width: 3);
        painter.Dot(-16, -22, 4, Palette.Pink);
    });
}
