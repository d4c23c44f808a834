namespace Velmora.Art.Skin;

/// <summary>A place in a ranking: gold, silver and bronze for the first three, a plain plate for the others.</summary>
public sealed record PlaceMedal(int Place) : Piece
{
    private static readonly SKColor[] Metals = [Palette.Gold, Rgb(0xc9d4f0), Rgb(0xe0935a)];

    public override SKRect Reach(SKRect area) => area.Grown(4, 6);

    public override void Draw(Painter painter, SKRect area)
    {
        if (Place > Metals.Length)
        {
            new Plate(Glass.Edge).Draw(painter, area);
            return;
        }

        var metal = Metals[Place - 1];
        var (x, y, radius) = ((double)area.MidX, area.MidY + area.Height * 0.08, Math.Min(area.Width, area.Height) * 0.42);
        foreach (var (side, ribbon) in new[] { (-radius, Palette.Red), (radius, Rgb(0xa81a48)) })
        {
            painter.Polygon(
                [(x + side * 0.1, y), (x + side * 0.95, y), (x + side * 0.75, area.Top), (x - side * 0.05, area.Top)], ribbon);
        }

        painter.Dot(x, y + 3, radius, metal.Darker(0.6));
        painter.Dot(x, y, radius, Brush.Ball(metal.Lighter(0.6), metal, metal.Darker(0.2)));
        painter.Ring(x, y, radius * 0.78, metal.Darker(0.45).Opacity(0.7), radius * 0.1);
    }
}
