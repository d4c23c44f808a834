namespace Velmora.Art.Skin;

/// <summary>How far something is, from 0 to 1.</summary>
public sealed record Bar(double Share, SKColor Colour) : Piece
{
    private const double Frame = 4;

    public override void Draw(Painter painter, SKRect area)
    {
        var cut = Math.Min(area.Height * 0.34, 12);
        var trough = Shape.CutCorners(area, cut);
        painter.Fill(trough, Rgb(0x0b0726));
        painter.Stroke(trough, Rgb(0x9d91f0).Opacity(0.7), width: 2);
        if (Share > 0)
        {
            var inside = area.Grown(-Frame, -Frame);
            var width = Math.Max(inside.Width * Math.Min(Share, 1), cut * 2.2);
            DrawFilling(painter, Shape.Area(inside.Left, inside.Top, width, inside.Height), Math.Max(cut - 2, 1));
        }
    }

    private void DrawFilling(Painter painter, SKRect area, double cut)
    {
        var filling = Shape.CutCorners(area, cut);
        var shine = Shape.Rectangle(area.Left, area.Top, area.Width, area.Height * 0.42);
        painter.Fill(filling, Brush.Down(Colour.Lighter(0.35), Colour.Darker(0.12)));
        painter.Fill(filling.Within(shine), Palette.White.Opacity(0.28));
    }
}

/// <summary>The plate under an amount that the player has.</summary>
public sealed record CounterPlate : Piece
{
    /// <summary>How full the store is, from 0 to 1.</summary>
    public double? StoreShare { get; init; }

    public override SKRect Reach(SKRect area) => area.Grown(left: 2, top: 2, right: 2, bottom: 4);

    public override void Draw(Painter painter, SKRect area)
    {
        var height = area.Height;
        var shape = Shape.CutCorners(area, 15);
        painter.Fill(shape.Moved(0, 3), Palette.Ink.Opacity(0.6));
        painter.Fill(shape, Brush.Down(Rgb(0x2a2170).Opacity(0.96), Rgb(0x0f0a32).Opacity(0.97)));
        painter.Stroke(shape, Brush.Down(Glass.BrightEdge, Rgb(0x5a4cc0)), width: 2.4);
        if (StoreShare is { } share)
        {
            var width = area.Width - height * 1.05;
            painter.Rectangle(area.Left + height * 0.86, area.Bottom - 11, width, 5, Rgb(0x0a0624), radius: 2);
            painter.Rectangle(area.Left + height * 0.86, area.Bottom - 11, width * share, 5, Palette.Cyan, radius: 2);
        }
    }
}

/// <summary>A dark plate with a bright edge for a short text: a time, a level, a name.</summary>
public sealed record Plate(SKColor Edge) : Piece
{
    public override void Draw(Painter painter, SKRect area)
    {
        var shape = Shape.CutCorners(area, Math.Min(12, area.Height * 0.26));
        painter.Fill(shape, Rgb(0x0d0830).Opacity(0.96));
        painter.Stroke(shape, Edge, width: 1.8);
    }
}

/// <summary>A coloured tag for a short text.</summary>
public sealed record Tag(Tone Tone) : Piece
{
    public override void Draw(Painter painter, SKRect area)
    {
        var colours = ToneColours.Of(Tone);
        var shape = Shape.CutCorners(area, area.Height * 0.24);
        painter.Fill(shape, Brush.Down(colours.Top.Darker(0.06), colours.Bottom));
        painter.Stroke(shape, colours.Edge.Opacity(0.8), width: 2);
    }
}

/// <summary>A pill for a count or an exclamation mark.</summary>
public sealed record Badge(SKColor Colour) : Piece
{
    public override SKRect Reach(SKRect area) => area.Grown(left: 4, top: 2, right: 4, bottom: 6);

    public override void Draw(Painter painter, SKRect area)
    {
        var radius = area.Height / 2;
        var pill = Shape.Rectangle(area.Left, area.Top, area.Width, area.Height, radius);
        painter.Rectangle(
            area.Left - 3, area.Top - 1, area.Width + 6, area.Height + 6, Palette.Ink.Opacity(0.8), radius + 3);
        painter.Fill(pill, Brush.Down(Colour.Lighter(0.22), Colour.Darker(0.12)));
        painter.Stroke(pill, Palette.White, width: 2.8);
    }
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

/// <summary>The track of a switch, green when it is on.</summary>
public sealed record SwitchTrack(bool IsOn) : Piece
{
    public override void Draw(Painter painter, SKRect area)
    {
        var track = Shape.CutCorners(area, 18);
        painter.Fill(track, IsOn ? Brush.Down(Rgb(0x0d7c57), Rgb(0x25c486)) : Brush.Down(Rgb(0x0b0726), Rgb(0x221a5c)));
        painter.Stroke(track, IsOn ? Rgb(0xa6f5cf) : Rgb(0x9d91f0).Opacity(0.7), width: 2.4);
    }
}

/// <summary>A box with or without a tick.</summary>
public sealed record CheckBox(bool IsOn) : Piece
{
    public override void Draw(Painter painter, SKRect area)
    {
        new Well().Draw(painter, area);
        painter.Stroke(Shape.CutCorners(area, 14), IsOn ? Palette.Green : Glass.Edge, width: 2.6);
        if (IsOn)
        {
            double X(double share) => area.Left + area.Width * share;
            double Y(double share) => area.Top + area.Height * share;
            painter.Line([(X(0.24), Y(0.52)), (X(0.43), Y(0.72)), (X(0.78), Y(0.28))], Palette.Green, area.Width * 0.13);
        }
    }
}

/// <summary>A ring of lights that fades round itself; it is meant to turn.</summary>
public sealed record Spinner : Piece
{
    private const int Lights = 10;

    public override void Draw(Painter painter, SKRect area)
    {
        var radius = area.Width * 0.4;
        for (var i = 0; i < Lights; i++)
        {
            var share = (i + 1.0) / Lights;
            Point place = new Point(area.MidX, area.MidY).Around(radius, radius, i * 2 * Math.PI / Lights);
            painter.Dot(
                place.X, place.Y, area.Width * (0.035 + 0.055 * share), Glass.BrightEdge.Mix(Palette.Gold, share).Opacity(share));
        }
    }
}
