namespace Velmora.Managers;

/// <summary>Gold for money. The first pack is the measure: the others say how much more gold they give for it.</summary>
public sealed class ShopGoldTabManager : Node
{
    private const int PACKS = 5;

    private readonly Label balance;
    private readonly Node lines, cards;
    private readonly BuyGoldItem[] buyGoldItemList = [.. Items(p_areUpright: false), .. Items(p_areUpright: true)];

    public ShopGoldTabManager() => Children =
    [
        new Column
        {
            Left = 16,
            Right = 16,
            Top = 6,
            Height = 120,
            Padding = (30, 12),
            Look = new SkinLook(new Skin.Well()),
            Children =
            [
                balance = new Label("", Letters.Sentence with { Size = 38 }),
                new LocalizeString("pocket_money_hint", Letters.Hint) { Shrinks = true },
            ],
        },
        lines = new ScrollArea
        {
            Top = 140,
            Children = [new Column { Left = 16, Right = 16, Top = 0, Gap = 14, Children = buyGoldItemList[..PACKS] }],
        },
        cards = new Row { Left = 16, Right = 16, Top = 150, Bottom = 20, Gap = 20, Children = buyGoldItemList[PACKS..] },
    ];

    /// <summary>In a wide shop the packs stand side by side.</summary>
    protected override void PlaceChildren(SKRect p_inside)
    {
        cards.IsActive = p_inside.Width > FullScreen.Width;
        lines.IsActive = !cards.IsActive;
        base.PlaceChildren(p_inside);
    }

    protected override void OnCreated()
    {
        WhileEnabled(GameAPI.OnUserDataReceived, () => GameManager.API.TillOverview());
        WhileAlive(Till.OnPricesUpdated, InitializeScreen);
        WhileAlive(SideBarTopRightManager.OnSaleStarts, InitializeScreen);
        WhileAlive(SideBarTopRightManager.OnSaleFinished, InitializeScreen);
    }

    protected override void OnStarted() => InitializeScreen();

    private static IEnumerable<BuyGoldItem> Items(bool p_areUpright) =>
        Enumerable.Range(0, PACKS).Select(i => new BuyGoldItem(i, p_areUpright));

    private void InitializeScreen()
    {
        var money = LocalizationManager.Marked(PocketMoney.Text(SharedData.pocketMoney.Balance));
        balance.Text = LocalizationManager.GetKeyValue("pocket_money_left", ("{amount}", money));
        Array.ForEach(buyGoldItemList, item => item.Show());
    }
}
