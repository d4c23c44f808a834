namespace Velmora.Managers;

/// <summary>The things that the player has for one purpose, each to be used with a tap.</summary>
public abstract class UseItemScreenManager : BaseScreenManager
{
    private readonly Label screenMessageLabel, noItemsMessageLabel;
    private readonly Button shopButton;
    private readonly UseItemCellView[] cells;

    /// <param name="p_titleKey">What the player is about to do.</param>
    /// <param name="p_kinds">How many kinds of things there are for it.</param>
    protected UseItemScreenManager(string p_titleKey, int p_kinds)
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        cells = [.. Enumerable.Range(0, p_kinds).Select(_ => new UseItemCellView { Use = Use })];
        screenRectangle = new FittedPanel
        {
            Width = 1120,
            Children =
            [
                new Column
                {
                    Left = 0,
                    Right = 0,
                    Padding = new Sides(44, 110, 44, 56),
                    Gap = 20,
                    Children =
                    [
                        screenMessageLabel = new Label("", Letters.Sentence) { Width = 860 },
                        noItemsMessageLabel = new Label("", Letters.Hint) { Width = 860 },
                        shopButton = new Button("shop_upper"),
                        .. cells,
                    ],
                },
                new TitleRibbon(p_titleKey),
                new CloseButton(),
            ],
        };
    }

    protected abstract WssRequest Use(E_ItemType p_item);

    /// <param name="p_owned">What the player has.</param>
    /// <param name="p_messageKey">What it is good for.</param>
    /// <param name="p_noItemsKey">Where it comes from, for those who have none.</param>
    /// <param name="p_inShop">To which ware the way to the shop leads them.</param>
    protected void Show(List<ItemResourcesData> p_owned, string p_messageKey, string p_noItemsKey, E_ItemType p_inShop)
    {
        shopButton.Tapped = () =>
            GoToManager.Instance.StartGoto("shop", "shop_tab_supplies", LocalizationManager.GetKeyValue($"{p_inShop}"));
        screenMessageLabel.Text = LocalizationManager.GetKeyValue(p_messageKey);
        (noItemsMessageLabel.IsActive, shopButton.IsActive) = (p_owned.Count == 0, p_owned.Count == 0);
        noItemsMessageLabel.Text = LocalizationManager.GetKeyValue(p_noItemsKey);
        foreach (var (i, cell) in cells.Index())
        {
            cell.IsActive = i < p_owned.Count;
            if (cell.IsActive)
            {
                cell.SetData(p_owned[i]);
            }
        }
    }

    /// <summary>It was used. The player may have gone on to something else meanwhile.</summary>
    protected void Finish()
    {
        if (ScreensManager.Instance.CurrentScreen == this)
        {
            ScreensManager.Instance.CloseCurrentScreen();
        }
    }
}
