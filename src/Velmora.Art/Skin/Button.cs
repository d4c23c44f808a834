namespace Velmora.Art.Skin;

/// <summary>One green button a screen is the next step; gold costs something; red stops; blue is neutral.</summary>
public enum ButtonColour
{
    Green,
    Red,
    Gold,
    Blue,
}

public enum ButtonState
{
    Normal,
    Pressed,
    Disabled,
}

/// <summary>A thick key with a text and, before it, an icon.</summary>
public sealed record Button(string Text, ButtonColour Colour = ButtonColour.Green) : Piece
{
    public ButtonState State { get; init; }

    public Picture? Icon { get; init; }

    /// <summary>The size of the text; half the height if it is not given.</summary>
    public double? TextSize { get; init; }

    public override void Draw(Painter painter, SKRect area)
    {
        var isDisabled = State == ButtonState.Disabled;
        var isPressed = State == ButtonState.Pressed;
        var tones = Tones();
        var cut = Math.Min(18, area.Height * 0.2);
        var face = Shape.Area(area.Left, area.Top + (isPressed ? 6 : 0), area.Width, area.Height - 6);
        var key = Shape.CutCorners(face, cut);
        var lip = face.Moved(0, isPressed ? 2 : 14);

        painter.Fill(
            Shape.CutCorners(Shape.Area(area.Left - 2, area.Top + 8, area.Width + 4, area.Height + 6), cut),
            Palette.Ink.Opacity(0.5));
        painter.Fill(Shape.CutCorners(lip, cut), tones.Lip);
        painter.Fill(key, Brush.Down(tones.Top, tones.Bottom));
        if (!isDisabled)
        {
            var shine = Shape.Rectangle(face.Left, face.Top, face.Width, area.Height * 0.44);
            painter.Fill(key.Within(shine), Palette.White.Opacity(isPressed ? 0.06 : 0.15));
        }

        var edge = Brush.Down(tones.Edge, tones.Edge.Opacity(0.25));
        painter.Stroke(Shape.CutCorners(face.Grown(-2, -2), cut - 1), edge, width: 2.6);
        DrawLabel(painter, face, tones);
    }

    private void DrawLabel(Painter painter, SKRect face, KeyTones tones)
    {
        var height = face.Height + 6;
        var size = TextSize ?? height * 0.5;
        var iconWidth = Icon is null ? 0 : height * 0.62;
        var ink = (State, Colour) switch
        {
            (ButtonState.Disabled, _) => Glass.DimText,
            (_, ButtonColour.Gold) => Rgb(0x4a1f08),
            _ => Palette.White,
        };
        var style = TextStyle.Title(size, ink) with { MaxWidth = face.Width - 30 - iconWidth };
        var width = Math.Min(Lettering.MeasureWidth(Text, style), style.MaxWidth);
        var left = face.MidX - (width + iconWidth) / 2;
        var baseline = face.MidY + size * 0.35;
        if (Icon is not null)
        {
            var opacity = State == ButtonState.Disabled ? 0.5 : 1;
            painter.Faded(opacity, () => painter.Place(Icon, left - 4, face.MidY - height * 0.27, height * 0.0054));
        }

        if (Colour != ButtonColour.Gold && State != ButtonState.Disabled)
        {
            painter.Text(Text, left + iconWidth, baseline + 3, style with { Brush = tones.Lip.Opacity(0.9) });
        }

        painter.Text(Text, left + iconWidth, baseline, style);
    }

    private KeyTones Tones()
    {
        if (State == ButtonState.Disabled)
        {
            return new(Rgb(0x57509a), Rgb(0x3b3478), Lip: Rgb(0x231d52), Edge: Rgb(0x8f86cc));
        }

        KeyTones tones = Colour switch
        {
            ButtonColour.Red => new(Rgb(0xff6a7c), Rgb(0xd42350), Lip: Rgb(0x7a0f3a), Edge: Rgb(0xffc2cb)),
            ButtonColour.Gold => new(Rgb(0xffe08a), Rgb(0xf5a32c), Lip: Rgb(0x9a5614), Edge: Rgb(0xfff3c9)),
            ButtonColour.Blue => new(Rgb(0x7f8dff), Rgb(0x4350d6), Lip: Rgb(0x252a8a), Edge: Rgb(0xcdd4ff)),
            _ => new(Rgb(0x4fe39a), Rgb(0x12a06c), Lip: Rgb(0x0a5a4c), Edge: Rgb(0xc0ffdf)),
        };
        return State == ButtonState.Pressed
            ? tones with { Top = tones.Top.Darker(0.22), Bottom = tones.Bottom.Darker(0.2) }
            : tones;
    }

    private sealed record KeyTones(SKColor Top, SKColor Bottom, SKColor Lip, SKColor Edge);
}

/// <summary>A red key with a cross.</summary>
public sealed record CloseButton : Piece
{
    public override void Draw(Painter painter, SKRect area)
    {
        var (cut, line, inset) = (area.Width * 0.24, area.Width * 0.13, area.Width * 0.32);
        var dark = Rgb(0x7a0f3a);
        var key = Shape.CutCorners(area, cut);
        painter.Fill(key.Moved(0, 6), dark);
        painter.Fill(key, Brush.Down(Rgb(0xff6a7c), Rgb(0xd42350)));
        painter.Stroke(key, Rgb(0xffc2cb), width: 2.6);
        DrawCross(painter, area.Grown(-inset, -inset).Moved(0, 3), dark, line);
        DrawCross(painter, area.Grown(-inset, -inset), Palette.White, line);
    }

    private static void DrawCross(Painter painter, SKRect area, SKColor colour, double width)
    {
        painter.Line([(area.Left, area.Top), (area.Right, area.Bottom)], colour, width);
        painter.Line([(area.Right, area.Top), (area.Left, area.Bottom)], colour, width);
    }
}
