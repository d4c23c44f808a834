namespace Velmora.Managers;

/// <summary>A small pack and a big one, each for itself.</summary>
public sealed class SpecialOfferTypeMultipleScreenManager : SpecialOfferScreenManager
{
    /// <summary>The first things of the list are in the small one.</summary>
    private const int ITEMS_IN_SMALL = 3;

    private readonly Pack small, big;

    public SpecialOfferTypeMultipleScreenManager()
        : base(p_height: 960, p_hasMascot: true) => content.Refill(
        [
            new Row { Left = 0, Right = 0, Top = 0, Bottom = 0, Gap = 24, Children = [small = new Pack("gift"), big = new Pack("chest_golden")] },
        ]);

    protected override void ShowOffer()
    {
        small.Show(Offer, p_index: 0, Offer.ItemsList.Take(ITEMS_IN_SMALL));
        big.Show(Offer, p_index: 1, Offer.ItemsList.Skip(ITEMS_IN_SMALL));
    }

    private sealed class Pack : Node
    {
        private readonly Row items;
        private readonly SpecialOfferPurchase purchase;

        public Pack(string p_picture)
        {
            (Grow, Look) = (1, new SkinLook(new Skin.InnerPanel()));
            Children =
            [
                new Image(Pictures.Icon(p_picture)) { Top = 24, Height = 190 },
                items = new Row { Top = 232, Height = 156, Gap = 10 },
                purchase = new SpecialOfferPurchase { Left = 30, Right = 30, Bottom = 24 },
            ];
        }

        public void Show(SpecialOfferData p_offer, int p_index, IEnumerable<ItemData> p_items)
        {
            IsActive = p_index < p_offer.stockDataList.Count;
            if (IsActive)
            {
                items.Refill([.. p_items.Select(item => Slot(item))]);
                purchase.Show(p_offer, p_offer.stockDataList[p_index], p_index);
            }
        }
    }
}
