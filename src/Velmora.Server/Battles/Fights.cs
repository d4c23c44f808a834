namespace Velmora.Server.Battles;

/// <summary>The fights of a player. There is one at a time.</summary>
public sealed class Fights : IDocument<Fights>
{
    public static DocumentKind<Fights> Kind { get; } = new("fights", StoredForms.Default.Fights);

    /// <summary>The one that the player is in.</summary>
    public Fight? Open { get; set; }
}
