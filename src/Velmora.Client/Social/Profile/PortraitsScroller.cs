namespace Velmora.Managers;

/// <summary>Portraits or backgrounds to choose from.</summary>
/// <param name="p_ids">Those that the player has.</param>
/// <param name="p_look">What one of them looks like: who is to be seen, if anybody, and what is behind.</param>
/// <param name="p_chosen">The one that is marked.</param>
public sealed class PortraitsScroller(
    Func<List<int>> p_ids, Func<int, (int? Avatar, int Background)> p_look, Func<int> p_chosen) : CellList
{
    public required Action<int> Chosen { get; init; }

    protected override int GetNumberOfCells() => p_ids().Count;

    protected override double GetCellViewSize(int p_row) => 216;

    protected override Node GetCellView(int p_row)
    {
        var (id, cell) = (p_ids()[p_row], GetCell<PortraitCellView>());
        var (avatar, background) = p_look(id);
        cell.SetData(avatar, background, id == p_chosen());
        (cell.Name, cell.Tapped) = ($"portrait {id}", () => Chosen(id));
        return cell;
    }
}
