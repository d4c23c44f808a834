namespace Velmora.Managers;

/// <summary>What was written to the player, the newest first.</summary>
public sealed class InboxScroller : CellList
{
    private readonly InboxBubbleMessageCellView measure = new();

    private static IReadOnlyList<InboxMessageData> Messages => SharedData.communicationOverview.inboxDataList;

    protected override int GetNumberOfCells() => Messages.Count;

    protected override double GetCellViewSize(int p_row)
    {
        measure.SetData(Messages[p_row]);
        return measure.WantedHeight(Width) ?? 0;
    }

    protected override Node GetCellView(int p_row)
    {
        var cell = GetCell<InboxBubbleMessageCellView>();
        cell.SetData(Messages[p_row]);
        return cell;
    }
}
