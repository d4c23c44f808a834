namespace Velmora.Server.Guidance;

/// <summary>
/// How long a player has played for the next reward, of which there are some every day, and what has called him while he was away.
/// </summary>
public sealed class Presence : IDocument<Presence>
{
    public static DocumentKind<Presence> Kind { get; } = new("presence", StoredForms.Default.Presence)
    {
        Steps = [presence => presence.Remove("awaited")],
    };

    /// <summary>When the player began to stay for the next one, and how many of that day's he had by then.</summary>
    public DateTime Day { get; set; }
    public int Taken { get; set; }

    /// <summary>For the next one, without what is under way.</summary>
    public TimeSpan Played { get; set; }

    /// <summary>From when on the player has been there without a break, as far as that was looked at.</summary>
    public DateTime? Since { get; set; }

    /// <summary>The badges that came while the player was away, and what each is about.</summary>
    public Dictionary<E_NotificationZoneType, string> Missed { get; set; } = [];
}
