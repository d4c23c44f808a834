namespace Velmora.Art.Skin;

public enum KeyState
{
    Normal,
    Pressed,
    Disabled,
}

/// <summary>A thick key. Its lip shows below its area, and goes down when it is pressed.</summary>
public sealed record Key(Tone Tone = Tone.Green, KeyState State = KeyState.Normal) : Piece
{
    /// <summary>How far the face of a pressed key lies lower.</summary>
    public const double PressDepth = 6;

    public override SKRect Reach(SKRect area) => area.Grown(left: 3, top: 1, right: 3, bottom: 15);

    public override void Draw(Painter painter, SKRect area)
    {
        var isPressed = State == KeyState.Pressed;
        var colours = ToneColours.Of(State == KeyState.Disabled ? Tone.Grey : Tone);
        var cut = Math.Min(18, area.Height * 0.2);
        var face = Shape.Area(area.Left, area.Top + (isPressed ? PressDepth : 0), area.Width, area.Height - PressDepth);
        var key = Shape.CutCorners(face, cut);
        var (top, bottom) = isPressed
            ? (colours.Top.Darker(0.22), colours.Bottom.Darker(0.2))
            : (colours.Top, colours.Bottom);

        painter.Fill(
            Shape.CutCorners(Shape.Area(area.Left - 2, area.Top + 8, area.Width + 4, area.Height + 6), cut),
            Palette.Ink.Opacity(0.5));
        painter.Fill(Shape.CutCorners(face.Moved(0, isPressed ? 2 : 14), cut), colours.Lip);
        painter.Fill(key, Brush.Down(top, bottom));
        if (State != KeyState.Disabled)
        {
            var shine = Shape.Rectangle(face.Left, face.Top, face.Width, area.Height * 0.44);
            painter.Fill(key.Within(shine), Palette.White.Opacity(isPressed ? 0.06 : 0.15));
        }

        var edge = Brush.Down(colours.Edge, colours.Edge.Opacity(0.25));
        painter.Stroke(Shape.CutCorners(face.Grown(-2, -2), cut - 1), edge, width: 2.6);
    }
}

/// <summary>A small flat key with a cross: it closes, or clears.</summary>
public sealed record CloseKey : Piece
{
    public override SKRect Reach(SKRect area) => area.Grown(left: 2, top: 2, right: 2, bottom: 8);

    public override void Draw(Painter painter, SKRect area)
    {
        var (cut, line, inset) = (area.Width * 0.24, area.Width * 0.13, area.Width * 0.32);
        var colours = ToneColours.Of(Tone.Red);
        var key = Shape.CutCorners(area, cut);
        painter.Fill(key.Moved(0, 6), colours.Lip);
        painter.Fill(key, Brush.Down(colours.Top, colours.Bottom));
        painter.Stroke(key, colours.Edge, width: 2.6);
        new Cross(colours.Lip, line).Draw(painter, area.Grown(-inset, -inset).Moved(0, 3));
        new Cross(Palette.White, line).Draw(painter, area.Grown(-inset, -inset));
    }
}

/// <summary>Two strokes from corner to corner: closed, fallen, gone.</summary>
public sealed record Cross(SKColor Colour, double Thickness) : Piece
{
    public override SKRect Reach(SKRect area) => area.Grown(Thickness, Thickness);

    public override void Draw(Painter painter, SKRect area)
    {
        painter.Line([(area.Left, area.Top), (area.Right, area.Bottom)], Colour, Thickness);
        painter.Line([(area.Right, area.Top), (area.Left, area.Bottom)], Colour, Thickness);
    }
}

/// <summary>A small flat key with a sign that is a picture: plus, minus, an arrow.</summary>
public sealed record SignKey(Tone Tone = Tone.Green) : Piece
{
    public override void Draw(Painter painter, SKRect area)
    {
        var colours = ToneColours.Of(Tone);
        var key = Shape.CutCorners(area, area.Width * 0.21);
        painter.Fill(key, Brush.Down(colours.Top, colours.Bottom));
        painter.Stroke(key, colours.Edge, width: 2);
    }
}

/// <summary>The disc of a shortcut at the side of the screen. Gold marks the one of the moment.</summary>
public sealed record RoundKey(bool IsGold = false) : Piece
{
    public override SKRect Reach(SKRect area) => area.Grown(left: 4, top: 3, right: 4, bottom: 10);

    public override void Draw(Painter painter, SKRect area)
    {
        var (x, y, radius) = ((double)area.MidX, (double)area.MidY, area.Width / 2.0);
        var reflection = new Pen(x - radius * 0.86, y - radius * 0.1)
            .ArcTo(radius * 0.87, radius * 0.87, x + radius * 0.86, y - radius * 0.1)
            .BendTo(x, y - radius * 0.42, x - radius * 0.86, y - radius * 0.1)
            .Close();
        painter.Dot(x, y + 6, radius + 3, Palette.Ink.Opacity(0.55));
        painter.Dot(x, y, radius, Brush.Down(Rgb(0x4a3cb4), Rgb(0x1a1350)));
        painter.Fill(reflection, Palette.White.Opacity(0.13));
        painter.Ring(x, y, radius, IsGold ? Palette.Gold : Brush.Down(Rgb(0xd3caff), Palette.Violet), IsGold ? 4 : 3.2);
    }
}
