namespace Velmora.Server.Guidance;

/// <summary>How long a player has played for the next reward, of which there are some every day.</summary>
public sealed class Presence : IDocument<Presence>
{
    public static DocumentKind<Presence> Kind { get; } = new("presence", StoredForms.Default.Presence);

    /// <summary>The day on which the last one was taken, and how many there were by then.</summary>
    public DateTime Day { get; set; }
    public int Taken { get; set; }

    /// <summary>Since the last one, without what is under way.</summary>
    public TimeSpan Played { get; set; }

    /// <summary>From when on the player has been there without a break, as far as that was looked at.</summary>
    public DateTime? Since { get; set; }

    /// <summary>The day on which the player began to stay for the next one.</summary>
    public DateTime Awaited { get; set; }

    public int TakenOn(DateTime day) => Day >= day ? Taken : 0;
}
