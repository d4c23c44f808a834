namespace Velmora.Art.Skin;

/// <summary>A count or an exclamation mark. It is as high as its area and grows with its text.</summary>
public sealed record Badge(string Text) : Piece
{
    public const double Size = 42;

    public SKColor Colour { get; init; } = Palette.Red;

    public override void Draw(Painter painter, SKRect area)
    {
        var radius = area.Height / 2;
        var style = TextStyle.Number(radius * 1.45, Palette.White).Centred;
        var width = Math.Max(area.Width, Lettering.MeasureWidth(Text, style) + radius * 1.1);
        var left = area.MidX - width / 2;
        var pill = Shape.Rectangle(left, area.Top, width, area.Height, radius);
        painter.Rectangle(left - 3, area.Top - 1, width + 6, area.Height + 6, Palette.Ink.Opacity(0.8), radius + 3);
        painter.Fill(pill, Brush.Down(Colour.Lighter(0.22), Colour.Darker(0.12)));
        painter.Stroke(pill, Palette.White, width: 2.8);
        painter.Text(Text, area.MidX, area.MidY + radius * 0.52, style);
    }

    /// <summary>Draws the badge in its usual size round a place.</summary>
    public void DrawAt(Painter painter, double x, double y, double size = Size) =>
        Draw(painter, x - size / 2, y - size / 2, size, size);
}

/// <summary>A rank: gold stars and the places of those to come.</summary>
public sealed record Stars(int Earned, int Total = 5) : Piece
{
    public override void Draw(Painter painter, SKRect area)
    {
        var step = area.Width / Total;
        var radius = Math.Min(step / 2.15, area.Height / 2);
        for (var i = 0; i < Total; i++)
        {
            var x = area.Left + step * (i + 0.5);
            if (i < Earned)
            {
                painter.GoldStar(x, area.MidY, radius);
            }
            else
            {
                painter.EmptyStar(x, area.MidY, radius);
            }
        }
    }
}
