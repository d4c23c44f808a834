namespace Velmora.Art.Skin;

public enum CardFrame
{
    Blue,
    Green,
    Red,
}

/// <summary>A boss in a frame, by habit 3 wide and 4 high. A small card shows the head larger and no name.</summary>
public sealed record BossCard(Boss Boss, int Level, int Rank, CardFrame Frame = CardFrame.Blue) : Piece
{
    public bool IsSmall { get; init; }

    public override void Draw(Painter painter, SKRect area)
    {
        var (bright, deep, edge) = Colours();
        var cut = area.Width * 0.075;
        var border = area.Width * 0.03;
        var inside = area.Grown(-border, -border);
        var window = Shape.CutCorners(inside, cut * 0.8);
        for (var blur = 2; blur > 0; blur--)
        {
            var shadow = area.Grown(blur * 3, blur / 2.0).Moved(0, 2 + blur * 4.5);
            painter.Fill(Shape.CutCorners(shadow, cut), Palette.Ink.Opacity(0.22));
        }

        painter.Fill(Shape.CutCorners(area, cut), Brush.Down(bright, deep));
        painter.Framed(window, () => DrawPortrait(painter, inside, deep));
        painter.Stroke(
            Shape.CutCorners(area.Grown(-1.5, -1.5), cut), Brush.Down(edge, edge.Opacity(0.35)), width: 2.6);
        painter.Stroke(window, Palette.Ink.Opacity(0.65), width: 2.5);
        DrawRank(painter, area);
        DrawLevel(painter, area, bright, deep, edge);
    }

    private void DrawPortrait(Painter painter, SKRect area, SKColor shade)
    {
        var (zoom, left, rise) = IsSmall ? (1.42, 0.2, 0.085) : (1.2, 0.1, 0.01);
        var scale = area.Width / Boss.PortraitWidth;
        painter.At(area.Left, area.Top, scale: 1, degrees: 0, () =>
            painter.Backdrop(Boss.Backdrop, area.Width, area.Height));
        painter.Place(Boss.Bust, area.Left - area.Width * left, area.Top - area.Height * rise, scale * zoom);

        // the name and the stars need a dark ground
        var height = area.Height * (IsSmall ? 0.35 : 0.41);
        var top = area.Bottom - height;
        var fade = Brush.Between(
            (0, top), (0, area.Bottom - height * 0.29), shade.Opacity(0), shade.Darker(0.72).Opacity(0.97));
        painter.Rectangle(area.Left, top, area.Width, height, fade);
    }

    private void DrawRank(Painter painter, SKRect area)
    {
        var strip = area.Height * (IsSmall ? 0.2 : 0.235);
        var radius = area.Width * (IsSmall ? 0.068 : 0.058);
        var y = area.Bottom - strip * (IsSmall ? 0.36 : 0.23);
        new Stars(Rank).Draw(painter, area.MidX - radius * 5.375, y - radius, radius * 10.75, radius * 2);
        if (!IsSmall)
        {
            var firstName = Boss.FullName.Split(' ')[0].ToUpperInvariant();
            var style = TextStyle.Title(area.Width * 0.135, Palette.White).Centred with { Spacing = 1 };
            painter.Text(firstName, area.MidX, area.Bottom - strip * 0.5, style with { MaxWidth = area.Width * 0.84 });
        }
    }

    private void DrawLevel(Painter painter, SKRect area, SKColor bright, SKColor deep, SKColor edge)
    {
        var width = area.Width * (IsSmall ? 0.3 : 0.215);
        var height = width * (IsSmall ? 0.8 : 0.9);
        var plate = Shape.Area(area.Left - 5, area.Top - 5, width, height);
        var shape = Shape.CutCorners(plate, width * 0.2);
        painter.Fill(shape, Brush.Down(bright.Lighter(0.1), deep));
        painter.Stroke(shape, edge, width: 2.6);
        var style = TextStyle.Number(width * 0.57, Palette.White).Centred;
        painter.Text(Level.ToString(), plate.MidX, plate.MidY + width * 0.19, style);
    }

    private (SKColor Bright, SKColor Deep, SKColor Edge) Colours() => Frame switch
    {
        CardFrame.Green => (Rgb(0x35d68a), Rgb(0x0c5a4c), Rgb(0xb4ffd6)),
        CardFrame.Red => (Rgb(0xff4f6c), Rgb(0x7a1244), Rgb(0xffc4cc)),
        _ => (Rgb(0x4f8dff), Rgb(0x1c2f98), Rgb(0xc6dcff)),
    };
}
