namespace Velmora.Server.Guidance;

/// <summary>One of the main quests, which come one after the other.</summary>
/// <param name="Name">On the wire.</param>
public sealed record MainQuest(string Name, E_QuestKey Key, int Target, QuestCount Counts, IReadOnlyList<Portion> Rewards)
{
    internal static MainQuest Read(Row row) => new(
        row.Text("quest"),
        KeyOf(row.Text("quest")),
        row.Number("target", least: 1),
        row.One<QuestCount>("counts"),
        row.Portions("rewards"));

    /// <summary>A number that follows says which step it is.</summary>
    private static E_QuestKey KeyOf(string name) =>
        Row.Named<E_QuestKey>(char.IsDigit(name[^1]) ? name[..name.LastIndexOf('_')] : name);
}

/// <summary>How things stand, how often it was done ever, or since the quest appeared.</summary>
public enum QuestCount { State, Ever, New }

/// <summary>One of those that come and go beside the main quest.</summary>
/// <param name="From">The level of the headquarters from which on it comes.</param>
/// <param name="Needs">A building or an area with its level, a research, "clan", or the newcomers' "offer"; empty for nothing.</param>
/// <param name="First">The target; of a series, its first.</param>
/// <param name="More">How much more each one of the series asks for.</param>
/// <param name="Last">The last one does.</param>
public sealed record SideQuest(
    E_QuestKey Key,
    QuestKind Kind,
    int From,
    string Needs,
    Amount First,
    int More,
    int Last,
    IReadOnlyList<Portion> Rewards)
{
    /// <summary>The first of the series above what the player has; none after the last.</summary>
    public int? After(int reached)
    {
        var first = First.Pieces;
        var target = reached < first ? first : first + ((reached - first) / More + 1) * More;
        return target <= Last ? target : null;
    }

    internal static SideQuest Read(Row row)
    {
        var key = row.One<E_QuestKey>("quest");
        const string Collect = "collect_";
        var product = Enum.GetValues<Total>().FirstOrDefault(total => $"{key}" == Collect + total.WireName);
        var quest = new SideQuest(
            key,
            row.One<QuestKind>("kind"),
            row.Number("from", least: 1),
            row.Text("needs").Trim('-'),
            row.Amount("first", product),
            row.Number("more"),
            row.Number("last"),
            row.Portions("rewards"));
        TableProblem.If(quest.Kind is QuestKind.Goal && quest.More == 0, "a goal needs a next one");
        return quest;
    }
}

/// <summary>Work for a day, the next goal of a series, or something that is done once.</summary>
public enum QuestKind { Work, Goal, Once }

/// <param name="Places">How many there are at a time.</param>
/// <param name="Rests">From one that is done to the next.</param>
/// <param name="Stays">How long an undone one does.</param>
public sealed record QuestPlaces(QuestKind Kind, int Places, TimeSpan Rests, TimeSpan Stays)
{
    internal static QuestPlaces Read(Row row) => new(
        row.One<QuestKind>("kind"), row.Number("places", least: 1), row.Time("rests"), row.Time("stays"));
}
