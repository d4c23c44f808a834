namespace Velmora.Engine;

/// <summary>What one sees as one letter. It may have several characters, as most emoji have, and several glyphs.</summary>
internal struct Letter
{
    /// <summary>The place of its first character in the text.</summary>
    public int Start;

    /// <summary>The place behind its last character.</summary>
    public int End;

    /// <summary>Which run it belongs to.</summary>
    public int Run;

    public int FirstGlyph;

    public int Glyphs;

    public float Width;
}

/// <summary>Letters of one face and style, or a picture between them.</summary>
internal readonly record struct Run(Face Face, TextStyle Style, Look? Picture = null)
{
    public double Height => Style.Size * Style.LineHeight;
}

/// <summary>The letters from the first to before the end.</summary>
internal readonly record struct Line(int First, int End, double Top, double Width, double Height, double Size)
{
    /// <summary>Whether dots stand for the rest of the text.</summary>
    public bool IsCut { get; init; }

    /// <summary>Capitals stand in the middle of the line.</summary>
    public double Baseline => Top + (Height + Size * 0.7) / 2;
}
