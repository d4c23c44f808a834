namespace Velmora.Managers;

/// <summary>A list of things for one price. New players get such a one, too.</summary>
public sealed class SpecialOfferTypeListScreenManager : SpecialOfferScreenManager
{
    private readonly Label listTitle;
    private readonly SpecialOfferScroller offerScroller;
    private readonly SpecialOfferPurchase purchase;

    public SpecialOfferTypeListScreenManager()
        : base(p_height: 1110, p_hasMascot: true) => content.Refill(
        [
            listTitle = new Label("", Letters.Heading) { Top = 0 },
            offerScroller = new SpecialOfferScroller { Top = 62, Bottom = 196 },
            purchase = new SpecialOfferPurchase { Width = 560, Bottom = 0 },
        ]);

    protected override void ShowOffer()
    {
        listTitle.Text = LocalizationManager.GetKeyValue(Offer.offerSecondSubtitle);
        offerScroller.UpdateData(Offer.ItemsList);
        purchase.Show(Offer, Offer.stockDataList[0], p_index: 0);
    }
}
