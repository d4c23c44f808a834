namespace Velmora.Managers;

public sealed partial class ShopScreenManager
{
    public ShopScreenManager()
        : base(E_ScreenType.BehindUI, p_span: 3)
    {
        screenRectangle = new Panel
        {
            Left = 12,
            Right = 12,
            Children =
            [
                titleLabel = new TitleRibbon(),
                tabs = new TabBar("shop_tab_offers", "shop_tab_buildings", "shop_tab_gold", "shop_tab_supplies")
                {
                    Left = 30,
                    Right = 130,
                    Top = 84,
                    Changed = tab => Activate((E_ShopTab)tab),
                },
                loader = new RequestLoader { Ask = () => GameManager.API.ShopGetItemsData(), IsKnown = () => screensGroupObject!.IsActive },
                screensGroupObject = new Node
                {
                    Left = 8,
                    Right = 8,
                    Top = 172,
                    Bottom = 18,
                    Mask = Mask.Box,
                    Children = tabScreensList =
                    [
                        new Node
                        {
                            Children =
                            [
                                spotlightScroller = new ShopSpotlightScroller(),
                                spotlightEmptyMessageObject = new EmptyListHint("shop_spotlight_empty", "shop"),
                            ],
                        },
                        buildingsScroller = new ShopBuildingsScroller(),
                        goldTabManager = new ShopGoldTabManager(),
                        resourcesScroller = new ShopResourcesScroller(),
                    ],
                },
                new CloseButton(),
            ],
        };
    }
}
