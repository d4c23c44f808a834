namespace Velmora.Managers;

/// <summary>Some things, and one more that the player chooses.</summary>
public sealed class SpecialOfferTypeChooseScreenManager : SpecialOfferScreenManager
{
    private readonly Row items, bonusItems;
    private readonly SpecialOfferPurchase purchase;

    private int itemSelectedIndex;

    public SpecialOfferTypeChooseScreenManager()
        : base(p_height: 1130, p_hasMascot: false) => content.Refill(
        [
            items = new Row { Top = 0, Height = 200, Gap = 26 },
            new LocalizeString("special_offer_choose", Letters.Heading) { Top = 236 },
            bonusItems = new Row { Top = 304, Height = 230, Gap = 30 },
            purchase = new SpecialOfferPurchase { Width = 560, Bottom = 0 },
        ]);

    protected override void ShowOffer()
    {
        itemSelectedIndex = Math.Clamp(itemSelectedIndex, 0, Math.Max(0, Offer.bonusItemsList.Count - 1));
        items.Refill(
            [.. Offer.ItemsList.Concat(Offer.bonusItemsList.Skip(itemSelectedIndex).Take(1)).Select(item => Slot(item, p_size: 190))]);
        bonusItems.Refill([.. Offer.bonusItemsList.Select(BonusSlot)]);
        purchase.Show(Offer, Offer.stockDataList[0], itemSelectedIndex);
    }

    private ItemSlot BonusSlot(ItemData p_item, int p_index)
    {
        var slot = Slot(p_item, p_size: 210);
        slot.Name = $"{p_item.itemType}";
        slot.Rarity = p_index == itemSelectedIndex ? 5 : 0;
        slot.Tapped = () =>
        {
            Explain(p_item);
            itemSelectedIndex = p_index;
            ShowOffer();
        };
        return slot;
    }
}
