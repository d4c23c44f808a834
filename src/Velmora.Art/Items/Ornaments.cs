namespace Velmora.Art.Items;

/// <summary>Small things that other pictures use too.</summary>
internal static class Ornaments
{
    /// <summary>Fills a box of 100 by 100.</summary>
    public static readonly SKPath Shield = new Pen(50, 2)
        .BendTo(70, 14, 93, 13)
        .LineTo(92, 48)
        .BendTo(88, 80, 50, 98)
        .BendTo(12, 80, 8, 48)
        .LineTo(7, 13)
        .BendTo(30, 14, 50, 2)
        .Close();

    /// <summary>Polished gold: frames, mouldings, bands.</summary>
    public static readonly Brush Gilt = Brush.Down(Palette.PaleGold, Palette.Gold, Palette.DarkGold);

    /// <summary>A golden ball lit from the upper left.</summary>
    public static readonly Brush GoldBall = Brush.Ball(Palette.PaleGold, Palette.Gold, Palette.DarkGold);

    public static void Coin(this Painter painter, double x, double y, double radius)
    {
        var crown = Emblem.Crown.Placed(x - radius * 0.43, y - radius * 0.45, radius * 0.0085);
        painter.Dot(x, y, radius, Palette.DarkGold);
        painter.Dot(
            x - radius * 0.07,
            y - radius * 0.07,
            radius * 0.93,
            Brush.Ball(Rgb(0xfff3b8), Rgb(0xffc23f), Rgb(0xe08f24)));
        painter.Ring(x - radius * 0.05, y - radius * 0.05, radius * 0.7, Palette.DarkGold.Opacity(0.8), radius * 0.1);
        painter.Fill(crown, Rgb(0x8f5212));
    }

    /// <summary>A faceted star of rank.</summary>
    public static void GoldStar(this Painter painter, double x, double y, double radius)
    {
        const double Waist = 0.5;
        Point middle = (x, y);
        painter.Fill(Shape.Star(x, y + radius * 0.08, radius * 1.08, waist: 0.54), Rgb(0x7a3d10));
        painter.Fill(Shape.Star(x, y, radius, Waist), Brush.Down(Rgb(0xfff0a8), Rgb(0xffb62e)));
        for (var point = 0; point < 5; point++)
        {
            var angle = point * Math.Tau / 5 - Math.PI / 2;
            painter.Polygon(
                [
                    middle,
                    middle.Around(radius, radius, angle),
                    middle.Around(radius * Waist, radius * Waist, angle + Math.PI / 5),
                ],
                Rgb(0xc9701a).Opacity(0.55));
        }
    }

    /// <summary>The place of a star that is not earned yet.</summary>
    public static void EmptyStar(this Painter painter, double x, double y, double radius)
    {
        var star = Shape.Star(x, y, radius);
        painter.Fill(star, Rgb(0x1b1445));
        painter.Stroke(star, Rgb(0x8f82e0).Opacity(0.6), radius * 0.09);
    }

    public static void Sparkle(this Painter painter, double x, double y, double radius) =>
        painter.Fill(Shape.Star(x, y, radius, waist: 0.22, points: 4), Palette.White);
}
