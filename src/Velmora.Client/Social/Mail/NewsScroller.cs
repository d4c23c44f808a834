namespace Velmora.Managers;

/// <summary>The newspaper, as the server has laid it out.</summary>
public sealed class NewsScroller : CellList
{
    private static IReadOnlyList<NewsData> News => SharedData.communicationOverview.newsDataList;

    protected override int GetNumberOfCells() => News.Count;

    protected override double GetCellViewSize(int p_row) => 140 + Width * NewsImageView.SHAPE;

    protected override Node GetCellView(int p_row)
    {
        var cell = GetCell<NewsBubbleCellView>();
        cell.SetData(News[p_row]);
        return cell;
    }
}
