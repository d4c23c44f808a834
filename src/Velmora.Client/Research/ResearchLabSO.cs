using System.Globalization;

namespace Velmora.Data;

/// <summary>Research points for sale: the first pack for cash, the others for gold.</summary>
public sealed record ResearchPointsPack(int Points, int Cash, int Gold);

/// <summary>
/// The research tree as the server has last told it, from the top row down. Some time after the player has looked at it, the
/// laboratory calls for the next visit.
/// </summary>
public sealed class ResearchLabSO
{
    public static readonly Signal OnResearchTreeDataUpdated = new();

    private const string RESEARCHLAB_LABEL_TIMER = "research_lab_label_timer";
    private const int TIME_RESEARCH_LABEL = 10_800;
    private const string LAND = "land_explorer_";

    public readonly List<ResearchNodeData[]> researchTreeData = [];
    public readonly List<ResearchPointsPack> packs = [];

    /// <summary>Where the player is: the first row with something to research, else the last one where something is done.</summary>
    public int firstUnlockedResearchRow;

    public bool IsAnythingDone => researchTreeData.Any(row => row.Any(node => node.researchStatus is E_ResearchStatus.completed));

    /// <summary>Whether it is time to look into the laboratory again.</summary>
    public static bool IsLabelDue => !DateTime.TryParse(
        Game.Device.Preferences.Get(RESEARCHLAB_LABEL_TIMER), CultureInfo.InvariantCulture, out var due) || due <= Now;

    private static DateTime Now => Game.Device.Clock.GetUtcNow().UtcDateTime;

    public void SetResearchTreeData(JSONNode p_reply)
    {
        packs.Clear();
        packs.AddRange(p_reply["pricepoints"].Select(pack => new ResearchPointsPack(pack["research_points"], pack["cash"], pack["gold"])));
        ReadTree(p_reply["researches"]);
        KeepLandResearches();
        Game.Device.Preferences.Set(
            RESEARCHLAB_LABEL_TIMER, Now.AddSeconds(TIME_RESEARCH_LABEL).ToString("MM/dd/yyyy HH:mm:ss", CultureInfo.InvariantCulture));
        OnResearchTreeDataUpdated.Raise();
    }

    /// <summary>Each purchase makes the next pack for cash dearer.</summary>
    public void SetFirstPackPrice(int p_cash) => packs[0] = packs[0] with { Cash = p_cash };

    private void ReadTree(JSONNode p_researches)
    {
        researchTreeData.Clear();
        for (var place = 0; place < Math.Max(1, p_researches.Count); place += researchTreeData[^1].Length)
        {
            var row = researchTreeData.Count;
            var level = row / ResearchTree.ROWS_PER_LEVEL + 1;
            researchTreeData.Add(
            [
                .. Enumerable.Range(place, ResearchTree.RowPattern[row % ResearchTree.RowPattern.Count])
                    .Select(i => new ResearchNodeData(p_researches[i], level)),
            ]);
        }

        var next = researchTreeData.FindIndex(row =>
            row.Any(node => node.researchStatus is E_ResearchStatus.unlocked or E_ResearchStatus.available));
        firstUnlockedResearchRow = next >= 0
            ? next
            : Math.Max(0, researchTreeData.FindLastIndex(row => row.Any(node => node.researchStatus == E_ResearchStatus.completed)));
    }

    /// <summary>Whoever sells land wants to know which of them are done.</summary>
    private void KeepLandResearches()
    {
        var done = researchTreeData.SelectMany(row => row)
            .Where(node => node.researchStatus == E_ResearchStatus.completed && $"{node.researchType}".StartsWith(LAND))
            .Select(node => $"{node.researchType}"[LAND.Length..]);
        Game.Device.Preferences.Set("land_explorer_researched_indexes", string.Join('_', done));
    }
}
