namespace Velmora.Managers.Crimes;

public sealed partial class LootPerLevelScreenManager
{
    public LootPerLevelScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        levelLabels = [.. Enumerable.Range(0, COLUMNS).Select(_ => new Label("", Letters.SmallName) { Grow = 1, Shrinks = true })];
        screenRectangle = new Panel
        {
            Width = 1160,
            Height = 1560,
            Children =
            [
                screenTitle = new TitleRibbon(),
                new CloseButton(),
                new Row
                {
                    Left = 56,
                    Right = 56,
                    Top = 120,
                    Height = 90,
                    Gap = 8,
                    Children =
                    [
                        new Node { Width = LootPerLevelCellView.ITEM_WIDTH - 100 },
                        leftNavButton = new SignButton("arrow", Tone.Blue)
                        {
                            Width = 80, Height = 80, IsMirrored = true, Tapped = () => ArrowNavButton(-1),
                        },
                        .. levelLabels,
                        rightNavButton = new SignButton("arrow", Tone.Blue) { Width = 80, Height = 80, Tapped = () => ArrowNavButton(1) },
                    ],
                },
                scroller = new LootPerLevelScroller { Left = 40, Right = 40, Top = 226, Bottom = 44 },
                loader = new Loader { IsActive = false },
            ],
        };
    }
}
