namespace Velmora.Art.Isometric;

public sealed partial class Wall
{
    /// <summary>A level strip of neon.</summary>
    public Wall Tube(double x, double y, double length, SKColor colour, double width = 3.4) =>
        Tube((x, y), (x + length, y), colour, width);

    public Wall UprightTube(double x, double y, double length, SKColor colour, double width = 3.4) =>
        Tube((x, y), (x, y + length), colour, width);

    /// <summary>Neon from a path drawn in a box of 100 by 100; (x, y) is the lower left corner of that box.</summary>
    public Wall NeonSign(SKPath path, double x, double y, double size, SKColor colour, double width = 4)
    {
        _painter.Tube(Lay(path.Placed(x * 100, (-y - size) * 100, size)), colour, width);
        return this;
    }

    /// <summary>Lit capitals, 3 to 6 of them, centred on x; on a dark board if that has a colour.</summary>
    public Wall Letters(string text, double x, double y, double size, SKColor light, SKColor? board = null)
    {
        var (letters, width) = Lettering.Outline(text, Typeface.Title, size * 138, spacing: 3);
        var left = x * 100 - width / 2;
        if (board is { } boardColour)
        {
            var (marginX, marginY) = (size * 39, size * 30);
            var top = (-y - size) * 100;
            var plate = Lay(Shape.Rectangle(
                left - marginX, top - marginY, width + marginX * 2, size * 100 + marginY * 2, radius: 6));
            _painter.Fill(plate, boardColour);
            _painter.Stroke(plate, light.Opacity(0.75), width: 2.4);
        }

        var laid = Lay(letters.Moved(left, -y * 100));
        _painter.Stroke(laid, light.Opacity(0.16), size * 44);
        _painter.Stroke(laid, light.Opacity(0.34), size * 20);
        _painter.Fill(laid, light.Lighter(0.74));
        _painter.Stroke(laid, light, width: 1.2);
        return this;
    }

    /// <summary>Lit capitals one under the other, hung from a height.</summary>
    public Wall UprightSign(string text, double x, double top, double size, SKColor light)
    {
        var step = size * 1.22;
        var height = step * text.Length + size * 0.3;
        var (left, right) = (x - size * 0.62, x + size * 0.62);
        var board = Shape.Polygon([At(left, top - height), At(right, top - height), At(right, top), At(left, top)]);
        _painter.Fill(board, Rgb(0x140c3a));
        _painter.Stroke(board, light, width: 2.6);
        for (var i = 0; i < text.Length; i++)
        {
            Letters(text[i].ToString(), x, top - step * (i + 1) + size * 0.05, size, light);
        }

        return this;
    }

    /// <summary>A cloth or metal roof that leans out of the wall, plain or striped.</summary>
    public Wall Awning(
        double x,
        double y,
        double width,
        double reach,
        SKColor colour,
        SKColor? stripe = null,
        int strips = 1,
        double drop = 0.04)
    {
        const double Hem = 6;
        Point lean = (
            Spot.HalfCellWidth * (_facesLeft ? -reach : reach),
            Spot.HalfCellHeight * reach + Spot.HalfCellWidth * drop);
        for (var i = 0; i < strips; i++)
        {
            var cloth = i % 2 == 0 ? colour : stripe ?? colour;
            var (left, right) = (At(x + width * i / strips, y), At(x + width * (i + 1) / strips, y));
            var (lowLeft, lowRight) = (left + lean, right + lean);
            var light = Brush.Between((0, left.Y), (0, lowLeft.Y), cloth.Lighter(0.12), cloth.Darker(0.2));
            _painter.Polygon([left, right, lowRight, lowLeft], light);
            _painter.Polygon(
                [lowLeft, lowRight, lowRight + (0, Hem), lowLeft + (0, Hem)],
                cloth.Darker(_facesLeft ? 0.25 : 0.4));
        }

        _painter.Line([At(x, y) + lean, At(x + width, y) + lean], Rgb(0xffe3f4).Opacity(0.75), width: 1.8);
        return this;
    }

    private Wall Tube(Point start, Point end, SKColor colour, double width)
    {
        using var line = Shape.Line([At(start.X, start.Y), At(end.X, end.Y)]);
        _painter.Tube(line, colour, width);
        return this;
    }
}
