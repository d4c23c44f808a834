namespace Velmora.Engine;

/// <summary>The letters from the first to before the end.</summary>
internal readonly record struct Line(int First, int End, double Top, double Width, double Height, double Size)
{
    /// <summary>Whether dots stand for the rest of the text.</summary>
    public bool IsCut { get; init; }

    /// <summary>Capitals stand in the middle of the line.</summary>
    public double Baseline => Top + (Height + Size * 0.7) / 2;
}
