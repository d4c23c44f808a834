namespace Velmora.Data;

/// <summary>How far a research is, by its name on the wire.</summary>
public enum E_ResearchStatus
{
    /// <summary>The laboratory is too small, or something else has to be done first.</summary>
    locked,

    /// <summary>It is open, but the player can't pay for it yet.</summary>
    unlocked,
    available,
    completed,
}

/// <summary>One research of the tree: how it stands, what has to be there, and what is spent.</summary>
public sealed class ResearchNodeData
{
    private static readonly E_ItemType[] books =
    [
        E_ItemType.item_book_common, E_ItemType.item_book_uncommon, E_ItemType.item_book_rare, E_ItemType.item_book_epic,
        E_ItemType.item_book_legendary,
    ];

    public readonly E_ResearchType researchType;
    public readonly E_ResearchStatus researchStatus;
    public readonly int requiredResearchLabLevel;

    /// <summary>It must be there, but isn't spent.</summary>
    public readonly int respectPointsRequired;

    public readonly int researchPointsRequired;
    public readonly int cashRequired;
    public readonly IReadOnlyDictionary<E_ItemType, int> booksRequired;

    /// <summary>What has to be done before, by its name on the wire.</summary>
    public readonly IReadOnlyDictionary<string, E_ResearchStatus> requiredResearches;

    /// <param name="p_research">What the server says about it. Nothing for a place of the last row that stays empty.</param>
    /// <param name="p_laboratoryLevel">From which on its row is open.</param>
    public ResearchNodeData(JSONNode p_research, int p_laboratoryLevel)
    {
        researchType = WireWords.Read<E_ResearchType>(p_research["research"]);
        researchStatus = WireWords.Read<E_ResearchStatus>(p_research["state"]);
        requiredResearchLabLevel = p_laboratoryLevel;

        var costs = p_research["requirements"];
        (respectPointsRequired, researchPointsRequired, cashRequired) = (costs["respect"], costs["research_points"], costs["cash"]);
        booksRequired = books.ToDictionary(book => book, book => (int)costs[WireWords.NameOf(book)]);
        requiredResearches = p_research["unlock_requirements"]["researches"].Members.ToDictionary(
            research => research.Name, research => WireWords.Read<E_ResearchStatus>(research.Value));
    }

    /// <summary>Nothing, if nobody has thought of anything there.</summary>
    public string ResearchName =>
        researchType is E_ResearchType.unknown ? "" : LocalizationManager.GetKeyValue($"research_name_{researchType}");

    public bool AreResearchesMet => requiredResearches.Values.All(status => status == E_ResearchStatus.completed);

    public bool IsRespectMet => SharedData.resourcesData.RespectPoints >= respectPointsRequired;

    public bool AreBooksMet => booksRequired.All(book => SharedData.resourcesData.GetItemAmount(book.Key) >= book.Value);
}
