namespace Velmora.Engine;

/// <summary>What surrounds a node on the screen.</summary>
internal readonly record struct Surroundings(
    Matrix Matrix, float Opacity, SKRect Clip, CutOut? Mask, Layer? Layer, int Stacking);

/// <summary>A node that fades as one picture, so that nothing in it shows through what lies before it.</summary>
/// <param name="Node">What was drawn of it.</param>
/// <param name="Matrix">Of its parent.</param>
/// <param name="Opacity">Of all in it.</param>
/// <param name="Outer">Which it is in itself.</param>
internal sealed record Layer(Trace Node, Matrix Matrix, float Opacity, Layer? Outer)
{
    /// <summary>In pixels, with one more for soft edges.</summary>
    public SKRect Bounds => SKRect.Inflate(Matrix.Map(Node.Reach), 1, 1);

    public bool IsWithin(Layer other) => this == other || (Outer?.IsWithin(other) ?? false);
}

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
