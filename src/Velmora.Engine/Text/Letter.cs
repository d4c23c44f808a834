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
