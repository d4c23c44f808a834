namespace Velmora.Managers;

public sealed partial class EmpireBuildingProduceScreenManager
{
    private const int TIERS = 6;

    public EmpireBuildingProduceScreenManager()
    {
        produceInfoItemList = [.. Enumerable.Range(0, TIERS).Select(_ => new ProduceItemManager())];
        screenRectangle = new FittedPanel
        {
            Width = 1120,
            Children =
            [
                new Grid(columns: 2)
                {
                    Left = 0,
                    Right = 0,
                    Padding = new Sides(50, 110, 50, 56),
                    Gap = 24,
                    Children = produceInfoItemList,
                },
                title = new TitleRibbon(),
                new CloseButton(),
            ],
        };
    }
}
