namespace Velmora.Server.Residents;

/// <summary>What has been said lately, so that nobody repeats it or talks too much.</summary>
public sealed class Gossip : IDocument<Gossip>
{
    public static DocumentKind<Gossip> Kind { get; } = new("gossip", StoredForms.Default.Gossip);

    /// <summary>How often each part has had its turn.</summary>
    public Dictionary<string, int> Times { get; set; } = [];

    /// <summary>Whom they have reacted to on the last day with any player, and how often; and when that was last.</summary>
    public Dictionary<string, int> Today { get; set; } = [];
    public DateTime Day { get; set; }

    /// <summary>Conversations since a player was there.</summary>
    public int Unheard { get; set; }

    /// <summary>Of the player who came last. They talk so that he understands it.</summary>
    public string Language { get; set; } = "en";

    /// <summary>When somebody begins the next one.</summary>
    public DateTime Next { get; set; }

    /// <summary>Until then nobody says anything unasked.</summary>
    public DateTime QuietUntil { get; set; }
}
