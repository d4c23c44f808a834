namespace Velmora.Managers;

public sealed partial class EmpireBuildingProduceScreenManager
{
    private const int TIERS = 6;

    public EmpireBuildingProduceScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        produceInfoItemList = [.. Enumerable.Range(0, TIERS).Select(_ => new ProduceItemManager())];
        screenRectangle = new FittedPanel
        {
            Width = 1120,
            Children =
            [
                new Column
                {
                    Padding = (50, 56),
                    Gap = 40,
                    Children =
                    [
                        title = new Label("", Letters.Title) { Shrinks = true, Width = 800 },
                        new Grid(columns: 2) { Gap = 24, Left = 0, Right = 0, Children = produceInfoItemList },
                    ],
                },
                new CloseButton(),
            ],
        };
    }
}
