namespace Velmora.Engine;

/// <summary>Letters of one face and style, or a picture between them.</summary>
internal readonly record struct Run(Face Face, TextStyle Style, Look? Picture = null)
{
    public double Height => Style.Size * Style.LineHeight;
}
