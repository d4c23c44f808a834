namespace Velmora.Managers;

/// <summary>A pack of gold, with the amount that it had before a sale: a line, or a card that stands upright.</summary>
public sealed class BuyGoldItem : Node
{
    private readonly int index;
    private readonly string product;
    private readonly Tag extraBanner;
    private readonly Label quantityLabel, saleStrikedQuantityLabel;
    private readonly Button buyButton;

    public BuyGoldItem(int p_index, bool p_isUpright)
    {
        (index, product) = (p_index, $"gold_pack{p_index + 1}");
        (Name, Look) = (product, new SkinLook(new Skin.Banner(p_index > 2 ? Tone.Gold : Tone.Violet) { IsCentred = p_isUpright }));
        saleStrikedQuantityLabel = new Label("", p_isUpright ? Letters.OnMap : Letters.Hint);
        quantityLabel = new Label("", p_isUpright ? Letters.Title with { Size = 88, Edge = Palette.Ink, EdgeWidth = 14 } : Letters.Title);
        extraBanner = new Tag(p_tone: Tone.Red);
        buyButton = new Button { Name = $"buy_{product}", Width = 340, Asks = Buy };
        var picture = new Image(Pictures.Icon(product)) { Width = p_isUpright ? 400 : 200 };
        if (p_isUpright)
        {
            Grow = 1;
            picture.Y = 210;
            saleStrikedQuantityLabel.Y = -50;
            quantityLabel.Y = -130;
            extraBanner.Y = -230;
            buyButton.Bottom = 80;
        }
        else
        {
            (Left, Right, Height) = (0, 0, 232);
            picture.Left = 30;
            (saleStrikedQuantityLabel.Left, saleStrikedQuantityLabel.Top) = (260, 34);
            quantityLabel.Left = 260;
            (extraBanner.Left, extraBanner.Bottom) = (260, 30);
            buyButton.Right = 40;
        }

        Children = [picture, saleStrikedQuantityLabel, quantityLabel, extraBanner, buyButton];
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
