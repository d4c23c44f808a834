namespace Velmora.Server.Social.Mail;

/// <summary>What has happened to a player while he was away, the oldest first.</summary>
public sealed class Inbox : IDocument<Inbox>
{
    private const int MostMessages = 60;

    public static DocumentKind<Inbox> Kind { get; } = new("inbox", StoredForms.Default.Inbox);

    public List<InboxMessage> Messages { get; set; } = [];
    public int LastId { get; set; }

    /// <summary>When the player has looked into it last.</summary>
    public DateTime Read { get; set; }

    /// <summary>How many there were of each sort on the last day with any, and when the last one came.</summary>
    public Dictionary<E_InboxMessageType, int> Today { get; set; } = [];
    public DateTime Day { get; set; }

    /// <summary>The newspaper that has opened by itself last, and when.</summary>
    public int ShownNews { get; set; }
    public DateTime NewsShown { get; set; }

    /// <summary>What promises something stays until the player has taken it.</summary>
    public InboxMessage Claim(E_InboxMessageType type, int id)
    {
        var message = Messages.Find(one => one.Id == id && one.Type == type && one.IsClaimable) ?? throw new Refusal("already_claimed");
        message.IsClaimable = false;
        return message;
    }

    internal void Add(Turn turn, InboxMessage message, InboxRule rule)
    {
        if (!turn.IsToday(Day))
        {
            Today.Clear();
        }

        Day = turn.Now;
        Today[message.Type] = Today.GetValueOrDefault(message.Type) + 1;
        if (rule.MostADay > 0 && Today[message.Type] > rule.MostADay)
        {
            return;
        }

        if (rule.ReplacesOlder)
        {
            Messages.RemoveAll(one => one.Type == message.Type);
        }

        message.Id = ++LastId;
        Messages.Add(message);
        while (Messages.Count > MostMessages && Messages.Find(one => !one.IsClaimable) is { } oldest)
        {
            Messages.Remove(oldest);
        }
    }
}

public sealed class InboxMessage
{
    public int Id { get; set; }
    public DateTime Time { get; set; }
    public E_InboxMessageType Type { get; set; }
    public Notice Content { get; set; } = new();

    /// <summary>It holds something that the player hasn't taken yet.</summary>
    public bool IsClaimable { get; set; }
}

/// <param name="MostADay">0 for any number.</param>
/// <param name="Stays">How long it can be read.</param>
/// <param name="ReplacesOlder">Only the last of its sort matters.</param>
public sealed record InboxRule(E_InboxMessageType Type, int MostADay, TimeSpan Stays, bool ReplacesOlder)
{
    internal static InboxRule Read(Row row) => new(
        row.One<E_InboxMessageType>("message"), row.Number("a_day"), row.Time("stays"), row.Text("replaces") is "yes");
}
