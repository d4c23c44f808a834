namespace Velmora.Server.Social;

/// <summary>Whom a player doesn't want to hear, and how he behaves himself.</summary>
public sealed class Manners : IDocument<Manners>
{
    public static DocumentKind<Manners> Kind { get; } = new("manners", StoredForms.Default.Manners);

    /// <summary>In the order in which they were blocked.</summary>
    public List<long> Blocked { get; set; } = [];

    /// <summary>The same from the other side: so nobody has to be asked when this player speaks.</summary>
    public HashSet<long> BlockedBy { get; set; } = [];

    /// <summary>Until then the player can't write anything. Only who runs the server sets the end of time.</summary>
    public DateTime SilentUntil { get; set; }

    /// <summary>How often others have silenced him.</summary>
    public int Offences { get; set; }

    /// <summary>They can't do it again: the same few could keep anybody silent for ever. They can still block him.</summary>
    public HashSet<long> SilencedBy { get; set; } = [];

    /// <summary>Knows how one talks here. Until then the rules are the last that is to be read.</summary>
    public bool HasSpoken { get; set; }
}
