namespace Velmora.Art.Skin;

/// <summary>The bar under the entries of the bottom menu.</summary>
public sealed record MenuBar(int Entries) : Piece
{
    public override SKRect Reach(SKRect area) => area.Grown(left: 0, top: 2, right: 0, bottom: 0);

    public override void Draw(Painter painter, SKRect area)
    {
        painter.Rectangle(area.Left, area.Top, area.Width, area.Height, Brush.Down(Rgb(0x2d2378), Rgb(0x100b33)));
        for (var i = 1; i < Entries; i++)
        {
            var x = area.Left + area.Width * i / Entries;
            painter.Line([(x, area.Top + 20), (x, area.Bottom - 20)], Glass.Edge.Opacity(0.35), width: 2);
        }

        var light = Brush.Across(Palette.Violet, Rgb(0xd3caff), Palette.Violet);
        painter.Line([(area.Left, area.Top), (area.Right, area.Top)], light, width: 3.5);
    }
}

/// <summary>The ground of an entry of the bottom menu that is open: it rises over the bar.</summary>
public sealed record MenuTab : Piece
{
    private const double Rise = 52;

    public override SKRect Reach(SKRect area) => area.Grown(area.Width * 0.42, 142, area.Width * 0.42, 3);

    public override void Draw(Painter painter, SKRect area)
    {
        Point[] outline =
        [
            (area.Left - 6, area.Bottom),
            (area.Left - 6, area.Top - Rise / 2),
            (area.Left + 20, area.Top - Rise),
            (area.Right - 20, area.Top - Rise),
            (area.Right + 6, area.Top - Rise / 2),
            (area.Right + 6, area.Bottom),
        ];
        painter.Glow(area.MidX, area.Top - 20, area.Width * 0.9, 120, Palette.Gold, strength: 0.35);
        painter.Polygon(outline, Brush.Down(Rgb(0x6a55e6), Rgb(0x2a1f7c)));
        painter.Line(outline, Palette.Gold, width: 4.5);
    }
}
