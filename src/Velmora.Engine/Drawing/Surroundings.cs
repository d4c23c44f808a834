namespace Velmora.Engine;

/// <summary>What surrounds a node on the screen.</summary>
internal readonly record struct Surroundings(Matrix Matrix, float Opacity, SKRect Clip, CutOut? Mask, int Stacking);

/// <summary>A mask that is no rectangle, at its place on the screen, within other ones.</summary>
internal sealed record CutOut(Func<SKRect, SKPath> Shape, SKRect Area, Matrix Matrix, CutOut? Outer);

/// <summary>What was last drawn of a node and of all below it.</summary>
internal sealed class Trace
{
    /// <summary>Its own look.</summary>
    public Leaf? Leaf { get; set; }

    /// <summary>Whether anything of it was in sight.</summary>
    public bool IsShown { get; set; }

    /// <summary>What surrounded its children.</summary>
    public Surroundings Inner { get; set; }

    /// <summary>All that it and its children cover, in the units of the parent.</summary>
    public SKRect Reach { get; set; }
}
