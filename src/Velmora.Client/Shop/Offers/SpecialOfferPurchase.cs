namespace Velmora.Managers;

/// <summary>How many are left of something in an offer, and its price.</summary>
internal sealed class SpecialOfferPurchase : Node
{
    private readonly Label stockLabel;
    private readonly Button buyButton;

    private SpecialOfferData? offer;

    public SpecialOfferPurchase()
    {
        Height = 170;
        Children =
        [
            stockLabel = new Label("", Letters.Sentence with { Size = 38 }) { Top = 0 },
            buyButton = new Button(p_colour: Tone.Gold) { Left = 0, Right = 0, Bottom = 0 },
        ];
    }

    /// <param name="p_offer">From which it is.</param>
    /// <param name="p_stock">What is for sale.</param>
    /// <param name="p_index">What the player buys then.</param>
    public void Show(SpecialOfferData p_offer, SpecialOfferStockData p_stock, int p_index)
    {
        offer = p_offer;
        stockLabel.Text =
            $"{LocalizationManager.GetKeyValue("shop_current_stock")} {LocalizationManager.Marked(Notation.SpacedNumber(p_stock.stock))}";
        buyButton.Name = $"buy_offer_{p_index}";
        buyButton.Text = p_stock.stock > 0 ? Till.Current.PriceTextOf(p_stock.pricePoint) : LocalizationManager.GetKeyValue("special_offer_sold_out");
        buyButton.Asks = () => GameAPI.BuySpecialOffer(p_offer, p_index);
        buyButton.IsInteractable = p_stock.stock > 0 && p_offer.IsActive;
    }

    protected override void OnCreated() => WhileEnabled(GameManager.OnTimersUpdate, () =>
        buyButton.IsInteractable &= offer?.IsActive == true);
}
