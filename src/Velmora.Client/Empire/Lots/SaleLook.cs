using Velmora.Art;
using Velmora.Art.Buildings;
using Velmora.Art.Drawing;
using Velmora.Art.Isometric;

namespace Velmora.Empire;

/// <summary>Land that can be bought.</summary>
public sealed record SaleLook(int Columns, int Rows) : GroundLook(Columns, Rows, Margin: 1)
{
    protected override void Paint(Site site) => CityGround.ForSale(site, Columns, Rows);
}

/// <summary>What it costs, on a board on two posts. As all lots cost the same, they share one image.</summary>
public sealed record SaleBoardLook(string Cash, string Permits) : Look
{
    private const double Posts = 26;

    public override SKRect Reach(SKRect area) => SKRect.Inflate(area, 12, 12);

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        var painter = new Painter(canvas);
        var board = new SKRect(area.Left, area.Top, area.Right, area.Bottom - (float)Posts);
        foreach (var post in new[] { board.Left + 46, board.Right - 46 })
        {
            painter.Line([(post, board.Bottom - 8), (post, area.Bottom)], Palette.Ink, width: 14);
            painter.Line([(post, board.Bottom - 8), (post, area.Bottom)], Palette.DarkGold, width: 7);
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
