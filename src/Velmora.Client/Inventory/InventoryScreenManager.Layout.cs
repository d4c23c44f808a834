namespace Velmora.Managers;

public sealed partial class InventoryScreenManager
{
    public InventoryScreenManager()
        : base(E_ScreenType.BehindUI, p_span: 2)
    {
        screenRectangle = new Panel
        {
            Left = 24,
            Right = 24,
            Children =
            [
                new TitleRibbon("inventory_title"),
                new CloseButton(),
                tabs = new TabBar("inventory_crimes_tab", "inventory_resources_tab")
                {
                    Left = 36,
                    Right = 130,
                    Top = 84,
                    Changed = ChangeTabScreen,
                },
                itemsScreen = new InventoryPage("inventory_crimes_empty"),
                resourcesScreen = new InventoryPage("inventory_resources_empty"),
            ],
        };
    }
}
