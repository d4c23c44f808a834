namespace Velmora.Managers;

/// <summary>The things of an offer, a line each.</summary>
public sealed class SpecialOfferScroller() : CellList<ItemData, SpecialOfferCellview>(size: 126)
{
    private IReadOnlyList<ItemData> items = [];

    public void UpdateData(IReadOnlyList<ItemData> p_items)
    {
        items = p_items;
        Refresh();
    }

    protected override IReadOnlyList<ItemData> Items => items;
}
