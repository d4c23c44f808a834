using Velmora.Art;
using Velmora.Art.Buildings;
using Velmora.Art.Drawing;
using Velmora.Art.Isometric;

namespace Velmora.Empire;

/// <summary>Land that can be bought.</summary>
public sealed record SaleLook(int Columns, int Rows) : GroundLook(Columns, Rows, Margin: 1)
{
    protected override void Paint(Site p_site) => CityGround.ForSale(p_site, Columns, Rows);
}

/// <summary>What it costs, on a board on two posts. As all lots cost the same, they share one image.</summary>
public sealed record SaleBoardLook(string Cash, string Permits) : Look
{
    private const double POSTS = 26;

    public override SKRect Reach(SKRect p_area) => SKRect.Inflate(p_area, 12, 12);

    public override void Paint(SKCanvas p_canvas, SKRect p_area)
    {
        var painter = new Painter(p_canvas);
        var board = new SKRect(p_area.Left, p_area.Top, p_area.Right, p_area.Bottom - (float)POSTS);
        foreach (var post in new[] { board.Left + 46, board.Right - 46 })
        {
            painter.Line([(post, board.Bottom - 8), (post, p_area.Bottom)], Palette.Ink, width: 14);
            painter.Line([(post, board.Bottom - 8), (post, p_area.Bottom)], Palette.DarkGold, width: 7);
        }

        new Skin.Panel { Cut = 16, HasTicks = false }.Draw(painter, board);
        Line(painter, "cash", Cash, board.Left + 20, board.Top + 34);
        Line(painter, "building_permit", Permits, board.Left + 20, board.Top + 90);
    }

    private static void Line(Painter p_painter, string p_icon, string p_amount, double p_x, double p_y)
    {
        p_painter.Place(Catalogue.Find(p_icon), p_x, p_y - 24, scale: 0.5);
        p_painter.Text(p_amount, p_x + 66, p_y + 15, Art.Drawing.TextStyle.Title(44, Palette.PaleGold));
    }
}
