namespace Velmora.Art.Isometric;

public sealed partial class Wall
{
    private static readonly SKColor Gap = Palette.Ink.Opacity(0.62);

    public Wall Window(
        double x, double y, double width, double height, WindowLight light = WindowLight.Warm)
    {
        // The frame shows on the side that the viewer sees, as if the pane lay deep in the wall.
        const double Frame = 0.022;
        var (bright, deep) = light.Colours();
        var pane = _facesLeft ? x + Frame : x;
        var (paneWidth, paneHeight) = (width - Frame, height - Frame);

        if (light != WindowLight.Dark)
        {
            Rectangle(x - 0.035, y - 0.035, width + 0.07, height + 0.07, deep.Opacity(0.22));
        }

        Rectangle(x, y, width, height, Gap);
        Rectangle(pane, y, paneWidth, paneHeight, bright, deep);
        if (light == WindowLight.Dark)
        {
            Reflection(pane, y, paneWidth, height);
        }
        else
        {
            Rectangle(pane, y, paneWidth, height * 0.2, deep.Darker(0.55).Opacity(0.35));
        }

        var sill = _facesLeft ? Rgb(0xffd9ef) : Rgb(0x9fd4ff);
        return Line((x - 0.015, y), (x + width + 0.015, y), sill.Opacity(0.5), width: 1.8);
    }

    /// <summary>A grid of equal windows. The lights are dealt out in turn, so that no pattern shows.</summary>
    public Wall Windows(
        int columns,
        int rows,
        ReadOnlySpan<WindowLight> lights,
        double sideMargin = 0.14,
        double margin = 0.14,
        double gap = 0.12,
        double rowGap = 0.14,
        double above = 0)
    {
        var width = (Width - 2 * sideMargin - (columns - 1) * gap) / columns;
        var height = (Height - above - 2 * margin - (rows - 1) * rowGap) / rows;
        for (var i = 0; i < rows * columns; i++)
        {
            var (row, column) = Math.DivRem(i, columns);
            Window(
                sideMargin + column * (width + gap),
                above + margin + row * (height + rowGap),
                width,
                height,
                lights[(i * 5 + row) % lights.Length]);
        }

        return this;
    }

    /// <summary>A lit band of glass with thin posts: shop fronts, lobbies, office floors.</summary>
    public Wall GlassFront(
        double x, double y, double width, double height, int panes, WindowLight light = WindowLight.Warm)
    {
        var (bright, deep) = light.ShowroomColours();
        Rectangle(x - 0.03, y - 0.03, width + 0.06, height + 0.06, deep.Opacity(0.2));
        Rectangle(x, y, width, height, bright, deep);
        for (var i = 0; i <= panes; i++)
        {
            var post = x + width * i / panes;
            Line((post, y), (post, y + height), Gap, width: 2.6);
        }

        return this;
    }

    /// <summary>A lit double door with its light on the doorstep.</summary>
    public Wall Door(double x, double width, double height, SKColor? light = null, SKColor? frame = null)
    {
        var colour = light ?? Rgb(0xffcf75);
        var frameColour = frame ?? Rgb(0x2a1d55);
        var middle = x + width / 2;
        Rectangle(x - 0.05, 0, width + 0.1, height + 0.06, frameColour);
        Rectangle(x, 0, width, height, colour.Lighter(0.5), colour.Darker(0.12));
        Line((middle, 0), (middle, height), frameColour.Opacity(0.9), width: 2.4);

        var step = At(middle, 0);
        _painter.Glow(step.X + (_facesLeft ? -14 : 14), step.Y + 9, width * 120, width * 62, colour);
        return this;
    }

    /// <summary>A roller gate.</summary>
    public Wall Gate(double x, double width, double height, SKColor colour, int slats = 5)
    {
        Rectangle(x - 0.04, 0, width + 0.08, height + 0.05, Palette.Ink.Opacity(0.7));
        Rectangle(x, 0, width, height, _facesLeft ? colour.Lighter(0.1) : colour.Darker(0.35), colour.Darker(0.5));
        for (var i = 1; i < slats; i++)
        {
            var y = height * i / slats;
            Line((x, y), (x + width, y), Palette.Ink.Opacity(0.4), width: 2);
        }

        return this;
    }

    private void Reflection(double x, double y, double width, double height) => _painter.Polygon(
        [
            At(x + width * 0.15, y + height),
            At(x + width * 0.45, y + height),
            At(x + width * 0.25, y),
            At(x, y),
            At(x, y + height * 0.45),
        ],
        Rgb(0xb7b4ff).Opacity(0.18));
}
