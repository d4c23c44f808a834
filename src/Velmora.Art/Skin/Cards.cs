namespace Velmora.Art.Skin;

/// <summary>Something worth having in a frame, by habit 3 wide and 4 high.</summary>
public abstract record Card(Tone Frame) : Piece
{
    /// <summary>The chosen one of a group has a second frame, of gold.</summary>
    public bool IsChosen { get; init; }

    public override SKRect Reach(SKRect area) => area.Grown(left: 8, top: 8, right: 8, bottom: 13);

    public override void Draw(Painter painter, SKRect area)
    {
        var colours = ToneColours.Of(Frame);
        var (bright, deep) = (colours.Top.Darker(0.04), colours.Lip);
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
        painter.Framed(window, () => DrawInside(painter, inside, colours));
        painter.Stroke(
            Shape.CutCorners(area.Grown(-1.5, -1.5), cut), Brush.Down(colours.Edge, colours.Edge.Opacity(0.35)), width: 2.6);
        painter.Stroke(window, Palette.Ink.Opacity(0.65), width: 2.5);
        if (IsChosen)
        {
            painter.Stroke(Shape.CutCorners(area.Grown(4, 4), cut + 2), Palette.Gold, width: 5);
        }
    }

    /// <summary>Nothing shows outside of the frame.</summary>
    protected abstract void DrawInside(Painter painter, SKRect area, ToneColours colours);

    /// <summary>The name and the stars need a dark ground, on that share of the height.</summary>
    protected static void DrawGround(Painter painter, SKRect area, ToneColours colours, double share)
    {
        var height = area.Height * share;
        var top = area.Bottom - height;
        var fade = Brush.Between(
            (0, top), (0, area.Bottom - height * 0.29), colours.Lip.Opacity(0), colours.Lip.Darker(0.72).Opacity(0.97));
        painter.Rectangle(area.Left, top, area.Width, height, fade);
    }
}

/// <summary>A boss. A small card shows the head larger.</summary>
public sealed record BossCard(Boss Boss, Tone Frame = Tone.Blue) : Card(Frame)
{
    public bool IsSmall { get; init; }

    protected override void DrawInside(Painter painter, SKRect area, ToneColours colours)
    {
        var (zoom, left, rise) = IsSmall ? (1.42, 0.2, 0.085) : (1.2, 0.1, 0.01);
        var scale = area.Width / Boss.PortraitWidth;
        painter.At(area.Left, area.Top, scale: 1, degrees: 0, () =>
            painter.Backdrop(Boss.Backdrop, area.Width, area.Height));
        painter.Place(Boss.Bust, area.Left - area.Width * left, area.Top - area.Height * rise, scale * zoom);
        DrawGround(painter, area, colours, share: IsSmall ? 0.35 : 0.41);
    }
}

/// <summary>A weapon or a thing, so that it can stand beside bosses.</summary>
/// <param name="Thing">Its picture.</param>
/// <param name="Width">Of the box in which the picture is drawn. What is wide, as weapons are, lies slanted.</param>
/// <param name="Height">Of that box.</param>
/// <param name="Frame">Its colour or its worth.</param>
public sealed record ThingCard(Picture Thing, double Width, double Height, Tone Frame = Tone.Blue) : Card(Frame)
{
    protected override void DrawInside(Painter painter, SKRect area, ToneColours colours)
    {
        Point middle = (area.MidX, area.Top + area.Height * 0.43);
        painter.At(area.Left, area.Top, scale: 1, degrees: 0, () =>
            painter.Backdrop(colours.Bottom.Darker(0.3), area.Width, area.Height));
        painter.Fill(Shape.Rays(middle, reach: area.Height, count: 12, width: 0.2), colours.Edge.Opacity(0.1));
        painter.Glow(middle.X, middle.Y, area.Width * 0.5, colours.Top, strength: 0.6);
        var isWide = Width > Height;
        var scale = area.Width * (isWide ? 0.98 : 0.7) / Math.Max(Width, Height);
        painter.At(middle.X, middle.Y, scale, degrees: isWide ? -32 : 0, () => painter.Place(Thing, -Width / 2, -Height / 2));
        DrawGround(painter, area, colours, share: 0.3);
    }
}

/// <summary>A frame for a thing, in the colour of its worth; the best ones glow.</summary>
public sealed record Slot(Tone Tone = Tone.Grey) : Piece
{
    public override SKRect Reach(SKRect area) => area.Grown(4, 4);

    public override void Draw(Painter painter, SKRect area)
    {
        var colours = ToneColours.Of(Tone);
        var cut = Math.Min(16, area.Height * 0.14);
        var slot = Shape.CutCorners(area, cut);
        painter.Fill(slot, Brush.Down(Rgb(0x2c2372), Glass.Deep));
        if (Tone != Tone.Grey)
        {
            var light = area.Width * 0.62;
            painter.Framed(slot, () => painter.Glow(area.MidX, area.MidY, light, colours.Top, strength: 0.42));
        }

        painter.Stroke(slot, Brush.Down(colours.Top, colours.Bottom), width: Tone == Tone.Grey ? 2.4 : 3.6);
    }
}

/// <summary>The frame round a player's picture.</summary>
public sealed record AvatarFrame(Tone Tone) : Piece
{
    public override void Draw(Painter painter, SKRect area)
    {
        var colours = ToneColours.Of(Tone);
        var border = area.Width * 0.035;
        var frame = Shape.CutCorners(area.Grown(-border / 2, -border / 2), Cut(area));
        painter.Stroke(frame, Brush.Down(colours.Top, colours.Bottom), width: border + 2);
        painter.Stroke(Shape.CutCorners(area.Grown(-border - 1, -border - 1), Cut(area) * 0.9), Palette.Ink.Opacity(0.6), width: 2);
        if (Tone == Tone.Gold)
        {
            DrawJewels(painter, area);
        }
    }

    /// <summary>The golden frame has a ruby on each cut corner and a fine line inside.</summary>
    private static void DrawJewels(Painter painter, SKRect area)
    {
        var inset = area.Width * 0.075;
        painter.Stroke(
            Shape.CutCorners(area.Grown(-inset, -inset), Cut(area) * 0.8), Palette.PaleGold.Opacity(0.85), area.Width * 0.012);
        var (corner, size) = (Cut(area) / 2 + area.Width * 0.01, area.Width * 0.055);
        foreach (var x in new[] { area.Left + corner, area.Right - corner })
        {
            foreach (var y in new[] { area.Top + corner, area.Bottom - corner })
            {
                painter.Polygon([(x, y - size), (x + size, y), (x, y + size), (x - size, y)], Palette.PaleGold);
                painter.Polygon([(x, y - size * 0.6), (x + size * 0.6, y), (x, y + size * 0.6), (x - size * 0.6, y)], Palette.Red);
            }
        }
    }

    /// <summary>How much its corners are cut; the picture in it needs the same ones.</summary>
    public static double Cut(SKRect area) => area.Width * 0.15;
}
