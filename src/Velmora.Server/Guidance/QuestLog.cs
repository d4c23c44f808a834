namespace Velmora.Server.Guidance;

/// <summary>Which quests a player has, and had.</summary>
public sealed class QuestLog : IDocument<QuestLog>
{
    public static DocumentKind<QuestLog> Kind { get; } = new("quests", StoredForms.Default.QuestLog);

    /// <summary>How many of the main quests are done.</summary>
    public int MainDone { get; set; }

    /// <summary>How often it had been done before the main quest appeared.</summary>
    public int MainFrom { get; set; }

    public List<QuestPlace> Places { get; set; } = [];

    /// <summary>When each side quest appeared last.</summary>
    public Dictionary<E_QuestKey, DateTime> Offers { get; set; } = [];

    /// <summary>Those that never come back.</summary>
    public HashSet<E_QuestKey> DoneOnce { get; set; } = [];

    /// <summary>The highest goal of each series that was rewarded. Whoever sells what led there can't have it again.</summary>
    public Dictionary<E_QuestKey, int> Goals { get; set; } = [];

    /// <summary>Those that wait for the player to take the reward, who has been told so.</summary>
    public HashSet<string> Told { get; set; } = [];
}

/// <summary>Where side quests stand, one after the other.</summary>
public sealed class QuestPlace
{
    public QuestKind Kind { get; set; }

    /// <summary>None while the place rests.</summary>
    public E_QuestKey Quest { get; set; }
    public int Target { get; set; }

    /// <summary>How often it had been done before it appeared.</summary>
    public int From { get; set; }

    /// <summary>When the next one comes: if this isn't done by then, or when the place has rested.</summary>
    public DateTime Next { get; set; }
}
