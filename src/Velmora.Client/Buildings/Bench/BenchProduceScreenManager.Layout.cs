namespace Velmora.Managers;

public sealed partial class BenchProduceScreenManager
{
    private const int MOST_MATERIALS = 5;

    public BenchProduceScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        requiredItems = [.. Enumerable.Range(0, MOST_MATERIALS).Select(_ => new MaterialCellView())];
        screenRectangle = new FittedPanel
        {
            Width = 1080,
            Children =
            [
                new Column
                {
                    Left = 0,
                    Right = 0,
                    Padding = new Sides(56, 110, 56, 60),
                    Gap = 28,
                    Children =
                    [
                        itemImage = new Showcase(p_height: 340),
                        itemDescription = new Label("", Letters.Sentence with { Size = 40 }) { Width = 900 },
                        new LocalizeString("requirements", Letters.Heading),
                        new Row { Height = 200, Gap = 18, Children = requiredItems },
                        new Row
                        {
                            Left = 0,
                            Right = 0,
                            Height = 92,
                            Gap = 16,
                            Children = [productionTime = new PriceTag("clock"), cost = new PriceTag("cash"), bossCoinsCost = new PriceTag("boss_coins")],
                        },
                        startButton = new Button { Name = "Start", Width = 560, Tapped = StartproductionButton },
                    ],
                },
                screenTitleLabel = new TitleRibbon(),
                new CloseButton(),
            ],
        };
    }
}
