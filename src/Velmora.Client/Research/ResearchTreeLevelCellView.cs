namespace Velmora.Managers;

/// <summary>The rows of the tree that one level of the laboratory opens.</summary>
public sealed class ResearchTreeLevelCellView : Node
{
    private readonly ResearchTreeRowCellView[] rows =
        [.. Enumerable.Range(0, ResearchTree.ROWS_PER_LEVEL).Select(_ => new ResearchTreeRowCellView())];

    public ResearchTreeLevelCellView() => Children = [new Column { Top = 0, Left = 0, Right = 0, Children = rows }];

    /// <param name="p_level">Counts from 0.</param>
    /// <param name="p_isBesideOthers">Whether other levels stand left or right of it, so that no line can lead there from the one before.</param>
    public void SetData(int p_level, bool p_isBesideOthers)
    {
        var tree = SharedData.researchLabSO.researchTreeData;
        for (var i = 0; i < rows.Length; i++)
        {
            var row = p_level * rows.Length + i;
            rows[i].IsActive = row < tree.Count;
            if (row < tree.Count)
            {
                rows[i].Height = row == 0 && !p_isBesideOthers ? ResearchTreeRowCellView.HEIGHT_OF_FIRST : ResearchTreeRowCellView.HEIGHT;
                rows[i].SetData(tree[row], p_above: row > 0 ? tree[row - 1].Length : 0, p_isFirstOfLevel: i == 0, p_isBesideOthers);
            }
        }
    }
}
