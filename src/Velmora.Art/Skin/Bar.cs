namespace Velmora.Art.Skin;

/// <summary>How far something is, from 0 to 1.</summary>
public sealed record Bar(double Share) : Piece
{
    public SKColor Colour { get; init; } = Palette.Green;

    public string Label { get; init; } = "";

    public override void Draw(Painter painter, SKRect area)
    {
        const double Frame = 4;
        var cut = Math.Min(area.Height * 0.34, 12);
        var trough = Shape.CutCorners(area, cut);
        painter.Fill(trough, Rgb(0x0b0726));
        painter.Stroke(trough, Rgb(0x9d91f0).Opacity(0.7), width: 2);
        if (Share > 0)
        {
            var inside = area.Grown(-Frame, -Frame);
            var width = Math.Max(inside.Width * Math.Min(Share, 1), cut * 2.2);
            DrawFilling(painter, Shape.Area(inside.Left, inside.Top, width, inside.Height), cut - 2);
        }

        var size = area.Height * 0.74;
        var style = TextStyle.Number(size, Palette.White).Centred.Edged(Palette.Ink.Opacity(0.85), width: 5);
        painter.Text(Label, area.MidX, area.MidY + area.Height * 0.27, style);
    }

    private void DrawFilling(Painter painter, SKRect area, double cut)
    {
        var filling = Shape.CutCorners(area, cut);
        var shine = Shape.Rectangle(area.Left, area.Top, area.Width, area.Height * 0.42);
        painter.Fill(filling, Brush.Down(Colour.Lighter(0.35), Colour.Darker(0.12)));
        painter.Fill(filling.Within(shine), Palette.White.Opacity(0.28));
        if (Share < 1 && Label.Length == 0)
        {
            var edge = area.Right - 1;
            painter.Line([(edge, area.Top + cut + 2), (edge, area.Bottom - cut - 2)], Palette.White, width: 2.5);
        }
    }
}
