namespace Velmora.Art.People.Props;

/// <summary>Something that a person is never seen without.</summary>
public abstract record Prop
{
    /// <summary>Behind the whole person.</summary>
    internal virtual void DrawBehind(Painter painter, DollColours colours)
    {
    }

    /// <summary>In the mouth: it turns with the head.</summary>
    internal virtual void DrawAtMouth(Painter painter, DollColours colours)
    {
    }

    /// <summary>Before the body.</summary>
    internal virtual void DrawInFront(Painter painter, DollColours colours)
    {
    }

    private protected static void Part(
        Painter painter, SKPath shape, SKColor colour, DollColours colours, double shadowWidth = 14)
    {
        painter.TwoTone(shape, colour, colour.Darker(0.2).Shaded(0.38), shadowWidth, height: 4);
        painter.Rim(shape, colours.Rim, width: 4);
    }
}
