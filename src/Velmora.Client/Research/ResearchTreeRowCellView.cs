namespace Velmora.Managers;

/// <summary>
/// A row of the tree with the lines that lead to it. The first row of a level has a title in their place if that is locked, or stands
/// beside others.
/// </summary>
public sealed class ResearchTreeRowCellView : Node
{
    public const double HEIGHT = 360;

    /// <summary>Nothing leads to the first one.</summary>
    public const double HEIGHT_OF_FIRST = 250;

    private const int MOST_NODES = 3;
    private const double NODE_DISTANCE = 400;

    private readonly Node lockedOverlay;
    private readonly ResearchLabLevelManager levelTitle = new();
    private readonly Image[] links = [.. Enumerable.Range(0, MOST_NODES - 1).Select(_ => new Image { Width = NODE_DISTANCE, Height = 112, Top = 8 })];
    private readonly ResearchNodeManager[] nodes =
        [.. Enumerable.Range(0, MOST_NODES).Select(_ => new ResearchNodeManager { Bottom = 6 })];

    public ResearchTreeRowCellView() =>
        Children = [lockedOverlay = new Node { Look = new Fill(Palette.Ink), Opacity = 0.35 }, .. links, levelTitle, .. nodes];

    /// <param name="p_row">The researches from left to right.</param>
    /// <param name="p_above">How many the row above has; 0 if there is none.</param>
    /// <param name="p_isFirstOfLevel">Whether a new level of the laboratory begins here.</param>
    /// <param name="p_isBesideOthers">Whether other levels stand left or right of this one.</param>
    public void SetData(ResearchNodeData[] p_row, int p_above, bool p_isFirstOfLevel, bool p_isBesideOthers)
    {
        var level = p_row[0].requiredResearchLabLevel;
        var isLocked = level > BuilderSystem.Instance.GetHighestLevel(E_EmpireBuildingType.research_lab);

        // Side by side, the titles say it, and the last line may have a gap that would shine.
        lockedOverlay.IsActive = isLocked && !p_isBesideOthers;
        levelTitle.IsActive = p_isFirstOfLevel && (isLocked || p_isBesideOthers);
        levelTitle.SetData(level, isLocked);
        for (var i = 0; i < MOST_NODES; i++)
        {
            nodes[i].IsActive = i < p_row.Length;
            nodes[i].X = PlaceOf(i, p_row.Length);
            if (i < p_row.Length)
            {
                nodes[i].SetData(p_row[i]);
            }
        }

        ShowLinks(levelTitle.IsActive ? 0 : Math.Min(p_above, p_row.Length), p_above > p_row.Length, !isLocked);
    }

    private static double PlaceOf(int p_node, int p_count) => (p_node - (p_count - 1) / 2.0) * NODE_DISTANCE;

    /// <summary>Neighbouring rows differ by one, so a line begins or ends at each research of the shorter one.</summary>
    private void ShowLinks(int p_count, bool p_isJoining, bool p_isReachable)
    {
        for (var i = 0; i < links.Length; i++)
        {
            links[i].IsActive = i < p_count;
            links[i].X = PlaceOf(i, p_count);
            links[i].Look = new ResearchLinkLook(p_isJoining, p_isReachable);
        }
    }
}
