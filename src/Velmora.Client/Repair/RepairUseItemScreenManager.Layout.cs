namespace Velmora.Managers;

public sealed partial class RepairUseItemScreenManager
{
    /// <summary>From small to huge.</summary>
    private const int SIZES = 4;

    public RepairUseItemScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        packs = [.. Enumerable.Range(0, SIZES).Select(_ => new RepairItemCellView { Use = Use })];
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
                        .. packs,
                    ],
                },
                new TitleRibbon("repair_screen_use_pack"),
                new CloseButton(),
            ],
        };
    }
}
