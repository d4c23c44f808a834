namespace Velmora.Server.Campaign;

/// <summary>How far a player has come in the campaign.</summary>
public sealed class Journey : IDocument<Journey>
{
    public static DocumentKind<Journey> Kind { get; } = new("journey", StoredForms.Default.Journey);

    /// <summary>One after the other.</summary>
    public int StagesWon { get; set; }

    /// <summary>Whose boss was beaten.</summary>
    public int Areas => StagesWon / Stage.InArea;
}
