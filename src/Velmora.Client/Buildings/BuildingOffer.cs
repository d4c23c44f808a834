namespace Velmora.Empire;

/// <summary>Something that waits for the player in a bubble over a building.</summary>
public sealed record BuildingOffer(Look Icon, SKColor Frame, Action Accept)
{
    /// <summary>Of its bubble, for scripts.</summary>
    public string Name { get; init; } = nameof(BubbleButton);
}
