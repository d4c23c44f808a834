using Velmora.Art;

namespace Velmora.Managers;

/// <summary>A pack in the shop's window: what is in it, how long it stays, and who recommends it.</summary>
public sealed class ShopPacksCellView : Node
{
    private readonly Node banner;
    private readonly Label titleLabel, packTypeLabel, stockValueLabel;
    private readonly TimePlate timeLeftLabel;
    private readonly Button buyButton;
    private readonly Row content;
    private readonly ScrollArea contentScroller;

    private ShopPackData pack = null!;

    public ShopPacksCellView() => Children =
    [
        banner = new Node
        {
            Left = 10,
            Right = 10,
            Top = 30,
            Bottom = 16,
            Children =
            [
                titleLabel = new Label("", Letters.Title) { Left = 44, Top = 26, Width = 660, Align = Align.Left, Shrinks = true },
                packTypeLabel = new Label("", Letters.Sentence) { Left = 44, Top = 108, Width = 620, Align = Align.Left, Shrinks = true },
                new Row
                {
                    Left = 44,
                    Top = 178,
                    Height = 44,
                    Gap = 24,
                    Children = [timeLeftLabel = new TimePlate(), stockValueLabel = new Label("", Letters.Sentence)],
                },
                contentScroller = new ScrollArea
                {
                    Left = 44, Top = 232, Width = 640, Height = 150, IsHorizontal = true, Children = [content = new Row { Left = 0, Gap = 10 }],
                },
                buyButton = new Button(p_colour: Tone.Gold) { Left = 44, Width = 610, Bottom = 22, Asks = BuyPackButton },
            ],
        },
    ];

    public void SetData(ShopPackData p_pack)
    {
        pack = p_pack;
        Name = $"{p_pack.shopPackType}";
        var (tone, speaker) = ShopPackLooks.Of(p_pack.shopPackType);
        banner.Look = new SkinLook(new Skin.GuestBanner(tone, Catalogue.Bosses.First(boss => boss.Name == speaker)));
        titleLabel.Text = LocalizationManager.GetKeyValue($"shop_pack_{p_pack.shopPackType}");
        packTypeLabel.Text = LocalizationManager.GetKeyValue(
            MessageKey(p_pack), ("{item_count}", LocalizationManager.Marked(p_pack.itemCount)));
        stockValueLabel.Text =
            $"{LocalizationManager.GetKeyValue("shop_current_stock")} {LocalizationManager.Marked(p_pack.stockQuantity)}";
        buyButton.Price = p_pack.goldCost;
        buyButton.Name = $"buy_{p_pack.shopPackType}";
        content.Refill([.. p_pack.packContentList.Select(item => new ShopPackContentItemCellView(item))]);
        contentScroller.Offset = 0;
        PackTimerUpdateHandle();
    }

    protected override void OnCreated() => WhileAlive(GameManager.OnTimersUpdate, PackTimerUpdateHandle);

    private static string MessageKey(ShopPackData p_pack) => p_pack switch
    {
        { shopPackType: E_ShopPackType.crime_box } => "shop_pack_gamble_fixed_message_new",
        { packType: E_PackType.gamble } => "shop_pack_gamble_message_new",
        _ => $"shop_pack_{p_pack.packType}_message",
    };

    private void PackTimerUpdateHandle()
    {
        if (pack is null)
        {
            return;
        }

        var left = pack.expireTime.AccurateTimeLeft;
        timeLeftLabel.Text = left > 0 ? Notation.ShortDate(left) : LocalizationManager.GetKeyValue("expired");
        buyButton.IsActive = left > 0;
    }

    private WssRequest? BuyPackButton() => SharedData.resourcesData.CanPayGold(pack.goldCost) && ShopPurchase.HasPlaceFor(pack)
        ? GameManager.API.ShopBuyPack(pack.shopPackType)
        : null;
}
