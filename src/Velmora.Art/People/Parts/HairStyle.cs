namespace Velmora.Art.People.Parts;

/// <summary>The shapes of a haircut: in front of the face, behind it, and the streaks of light on it.</summary>
public sealed partial class HairStyle
{
    public static readonly HairStyle None = new();

    public static readonly HairStyle Bald = new()
    {
        Gloss = Caps.Gloss,
    };

    private HairStyle()
    {
    }

    internal SKPath? Front { get; private init; }

    internal SKPath? Back { get; private init; }

    internal SKPath? Shine { get; private init; }

    /// <summary>Light on bare skin.</summary>
    internal SKPath? Gloss { get; private init; }

    /// <summary>A bun on top of the head.</summary>
    internal SKPath? Knot { get; private init; }

    internal SKPath? BackStrands { get; private init; }

    internal SKPath? AccentArea { get; private init; }

    internal double ShadowWidth { get; private init; } = 44;

    /// <summary>How much of the hair behind the head lies in the shadow; none of thin tails and tips.</summary>
    internal double BackShadowWidth { get; private init; } = 90;

    /// <summary>A round cloud of curls, without hard edges.</summary>
    internal bool IsCloud { get; private init; }
}
