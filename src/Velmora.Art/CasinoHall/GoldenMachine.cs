namespace Velmora.Art.CasinoHall;

/// <summary>
/// The machine that gives gold once in a while, 1000 wide; the origin is its upper left corner. The drum with the prizes turns
/// in its window, between the cabinet and the glass.
/// </summary>
public static class GoldenMachine
{
    public const double Width = 1000;
    public const double Height = 1180;

    public static readonly SKRect Window = Shape.Area(190, 330, 620, 560);

    public static readonly Picture Cabinet = new("golden_machine_cabinet", painter =>
    {
        painter.Glow(500, 560, 800, 800, Palette.Gold, strength: 0.4);
        SKPath body = new Pen(90, Height)
            .LineTo(60, 360)
            .CurveTo(60, 110, 250, 60, 500, 60)
            .CurveTo(750, 60, 940, 110, 940, 360)
            .LineTo(910, Height)
            .Close();
        painter.Fill(body.Moved(0, 26), Palette.Ink.Opacity(0.5));
        painter.TwoTone(body, Brush.Down(Rgb(0xfff3b8), Palette.Gold, Rgb(0xd8861f)), Rgb(0xa8601a), width: 70, height: 0);
        painter.Rim(body, Palette.White, width: 6);
        painter.Stroke(body.Placed(40, 48, scale: 0.92), Rgb(0xa8601a).Opacity(0.5), width: 7);

        Crown(painter);
        var frame = Shape.CutCorners(SKRect.Inflate(Window, 34, 34), 46);
        painter.Fill(frame, Brush.Down(Rgb(0x9a5614), Rgb(0xffe9a0)));
        painter.Fill(Shape.CutCorners(SKRect.Inflate(Window, 22, 22), 40), Brush.Down(Rgb(0x4a1468), Rgb(0x2a0c48)));
        painter.Fill(
            Shape.CutCorners(Window, 26),
            Brush.Down(Rgb(0x7a4a18), Rgb(0xffe08a), Rgb(0xfffbe0), Rgb(0xffe08a), Rgb(0x7a4a18)).At(0, 0.28f, 0.5f, 0.72f, 1));
        foreach (var (x, y) in new[] { (124, 420), (124, 610), (124, 800), (876, 420), (876, 610), (876, 800) })
        {
            painter.Place(CasinoLamp.On, x, y, scale: 1.15);
        }

        painter.Rectangle(40, Height - 40, 920, 76, Brush.Down(Rgb(0xc4761f), Rgb(0x6a3410)), radius: 18);
        painter.Rectangle(40, Height - 40, 920, 9, Palette.PaleGold, radius: 4);
    });

    public static readonly Picture Glass = new("golden_machine_glass", painter =>
    {
        var (dark, clear) = (Rgb(0x4a1c08).Opacity(0.8), Rgb(0x4a1c08).Opacity(0));
        painter.Fill(Shape.CutCorners(Window, 26), Brush.Down(dark, clear, clear, dark).At(0, 0.32f, 0.68f, 1));
        painter.Polygon([(250, 330), (350, 330), (256, 890), (216, 890), (190, 864), (190, 560)], Palette.White.Opacity(0.18));
        var middle = Window.MidY;
        painter.Stroke(Shape.CutCorners(Shape.Area(200, middle - 84, 600, 168), 20), Palette.Red, width: 9);
        painter.Polygon([(160, middle - 42), (226, middle), (160, middle + 42)], Palette.Red);
        painter.Polygon([(840, middle - 42), (774, middle), (840, middle + 42)], Palette.Red);
    });

    private static void Crown(Painter painter)
    {
        SKPath crown = new Pen(320, 136)
            .LineTo(290, -30)
            .LineTo(400, 50)
            .LineTo(500, -74)
            .LineTo(600, 50)
            .LineTo(710, -30)
            .LineTo(680, 136)
            .Close();
        painter.Glow(500, 30, 300, 200, Palette.PaleGold, strength: 0.6);
        painter.TwoTone(crown, Brush.Down(Rgb(0xfff6cc), Palette.Gold), Rgb(0xc4761f), width: 17, height: 0);
        foreach (var (x, y, colour) in new[] { (290, -34, Palette.Red), (500, -80, Palette.Cyan), (710, -34, Palette.Red) })
        {
            painter.Dot(x, y, 25, Brush.Ball(Palette.White, colour, colour.Darker(0.4)));
        }

        painter.Rectangle(312, 104, 376, 38, Brush.Across(Rgb(0xff7a9a), Rgb(0xb01450)), radius: 12);
    }
}
