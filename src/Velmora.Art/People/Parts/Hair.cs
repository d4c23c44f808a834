namespace Velmora.Art.People.Parts;

/// <summary>A haircut in a colour. An accent colours the part that the cut sets apart, such as a dyed top.</summary>
public sealed record Hair(HairStyle Style, SKColor Colour, SKColor? Accent = null)
{
    private static readonly SKPath LeftOfFace = Shape.Rectangle(0, 200, 220, 400);

    /// <summary>However thin a lock is, on this side it lies in the light.</summary>
    private static readonly SKPath LitSide = Shape.Rectangle(-100, -100, 336, 800);

    internal bool IsBald => Style == HairStyle.None || Style == HairStyle.Bald;

    private SKColor Shadow => Colour.Darker(0.25).Shaded(0.4);

    /// <summary>The hair is darker behind the head, and all of it in a cloud of curls.</summary>
    private SKColor BackColour => Colour.Darker(0.22);

    internal void DrawBehind(Painter painter, DollColours colours)
    {
        if (Style.Back is { } back)
        {
            var (width, height) = Style.IsCloud ? (70, 20) : (Style.BackShadowWidth, 0);
            Paint(painter, back, BackColour, width, height);
            painter.Rim(back, colours.Rim, width: 6);
        }

        if (Style.Knot is { } knot)
        {
            painter.TwoTone(knot, Colour, Shadow, width: 30);
            painter.Rim(knot, colours.Rim);
        }

        if (Style.BackStrands is { } strands)
        {
            painter.Stroke(strands, Shadow, width: 5);
        }
    }

    internal void DrawInFront(Painter painter, SKPath face, DollColours colours)
    {
        if (Style.Front is { } front)
        {
            Paint(painter, front, Style.IsCloud ? BackColour : Colour, Style.ShadowWidth, height: -6);
            DrawAccent(painter, front);
            if (!Style.IsCloud)
            {
                var light = front.Without(front.Moved(-5, 2.3)).Without(face.Fattened(9)).Without(LeftOfFace);
                painter.Fill(light, colours.Rim);
            }
        }

        if (Style.Shine is { } shine)
        {
            painter.Stroke(shine, Colour.Lighter(0.2).Opacity(0.85), width: 5);
        }

        if (Style.Gloss is { } gloss)
        {
            painter.Fill(gloss, Palette.White.Opacity(0.4));
        }
    }

    private void Paint(Painter painter, SKPath hair, SKColor colour, double shadowWidth, double height)
    {
        painter.Fill(hair, Shadow);
        painter.Fill(hair.Within(hair.Moved(-shadowWidth, -height).With(LitSide)), colour);
    }

    private void DrawAccent(Painter painter, SKPath front)
    {
        if (Accent is { } accent && Style.AccentArea is { } area)
        {
            painter.TwoTone(front.Within(area), accent, accent.Shaded(0.45), Style.ShadowWidth, height: -6);
        }
    }
}
