namespace Velmora.Managers;

/// <summary>A pack of gold, with the amount that it had before a sale.</summary>
public sealed class BuyGoldItem : Node
{
    private readonly int index;
    private readonly string product;
    private readonly Tag extraBanner;
    private readonly Label quantityLabel, saleStrikedQuantityLabel;
    private readonly Button buyButton;

    public BuyGoldItem(int p_index)
    {
        (index, product) = (p_index, $"gold_pack{p_index + 1}");
        (Name, Left, Right, Height, Look) = (product, 0, 0, 232, new SkinLook(new Skin.Banner(p_index > 2 ? Tone.Gold : Tone.Violet)));
        Children =
        [
            new Image(Pictures.Icon(product)) { Left = 30, Width = 200 },
            saleStrikedQuantityLabel = new Label("", Letters.Hint) { Left = 260, Top = 34 },
            quantityLabel = new Label("", Letters.Title) { Left = 260 },
            extraBanner = new Tag(p_tone: Tone.Red) { Left = 260, Bottom = 30 },
            buyButton = new Button { Name = $"buy_{product}", Right = 40, Width = 340, Asks = Buy },
        ];
    }

    public void Show()
    {
        var (gold, perMoney) = (SharedData.pocketMoney.GoldIn(product), GoldPerMoney(product));
        var amount = $" {LocalizationManager.GetKeyValue("gold_upper")}";
        var sale = (int)Math.Round(SharedData.saleRateModifier * gold);
        quantityLabel.Text = Notation.SpacedNumber(sale) + amount;
        saleStrikedQuantityLabel.Text = SharedData.IsSaleActive ? $"<s>{Notation.SpacedNumber(gold)}</s>{amount}" : "";
        var extra = index == 0 ? 0 : (int)Math.Round((perMoney / GoldPerMoney("gold_pack1") - 1) * 100);
        extraBanner.Text = extra > 0 ? LocalizationManager.GetKeyValue("extra_gold", ("{percent}", extra)) : "";
        buyButton.Text = Till.Current.PriceTextOf(product);
    }

    private static double GoldPerMoney(string p_product) =>
        SharedData.pocketMoney.GoldIn(p_product) / (double)Math.Max(1, Till.Current.PriceOf(p_product));

    private WssRequest Buy() => Till.Current.Buy(product, _ =>
    {
        EventsManager.LogPurchase(product);
        AudioManager.PlaySound("SpendGold");
        MasterCanvasManager.Instance.flyingGold.ShowFlyingResourcesUI(5, buyButton);
        GameAPI.OnIAPPruchaseSuccess.Raise();
    });
}
