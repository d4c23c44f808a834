namespace Velmora.Managers;

/// <summary>Gold for money. The first pack is the measure: the others say how much more gold they give for it.</summary>
public sealed class ShopGoldTabManager : Node
{
    private const int PACKS = 5;

    private readonly Label balance;
    private readonly BuyGoldItem[] buyGoldItemList = [.. Enumerable.Range(0, PACKS).Select(i => new BuyGoldItem(i))];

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
        new ScrollArea
        {
            Top = 140,
            Children = [new Column { Left = 16, Right = 16, Top = 0, Gap = 14, Children = buyGoldItemList }],
        },
    ];

    protected override void OnCreated()
    {
        WhileAlive(Till.OnPricesUpdated, InitializeScreen);
        WhileAlive(SideBarTopRightManager.OnSaleStarts, InitializeScreen);
        WhileAlive(SideBarTopRightManager.OnSaleFinished, InitializeScreen);
    }

    protected override void OnStarted() => InitializeScreen();

    private void InitializeScreen()
    {
        var money = LocalizationManager.Marked(PocketMoney.Text(SharedData.pocketMoney.Balance));
        balance.Text = LocalizationManager.GetKeyValue("pocket_money_left", ("{amount}", money));
        Array.ForEach(buyGoldItemList, item => item.Show());
    }
}
