namespace Velmora.Managers;

public sealed partial class EmpireBuildingUpgradeScreenManager
{
    public EmpireBuildingUpgradeScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        requirements = [.. Enumerable.Range(0, MOST_REQUIREMENTS).Select(_ => new Label("", Letters.Sentence) { Width = 880 })];
        screenRectangle = new FittedPanel
        {
            Width = 1080,
            Children =
            [
                new Column
                {
                    Padding = (56, 56),
                    Gap = 26,
                    Children =
                    [
                        title = new Label("", Letters.Title) { Shrinks = true, Width = 800 },
                        picture = new Image { Width = 500, Height = 370 },
                        infoRows = new ObjectInfoList { Left = 0, Right = 0 },
                        requirementsBox = new Column
                        {
                            Gap = 6,
                            Children = [new LocalizeString("requirements", Letters.Heading), .. requirements],
                        },
                        new Row
                        {
                            Gap = 40,
                            Children =
                            [
                                time = new PriceTag("clock"),
                                cash = new PriceTag("cash"),
                                steel = new PriceTag("steel"),
                                concrete = new PriceTag("concrete"),
                            ],
                        },
                        new Row
                        {
                            Gap = 30,
                            Children =
                            [
                                upgradeInstantButton = new Button("finish_now", Tone.Gold)
                                {
                                    Width = 470, Tapped = FinishInstantButtonBehavior,
                                },
                                upgradeButton = new Button("upgrade") { Width = 470, Tapped = UpgradeButtonBehaviour },
                            ],
                        },
                    ],
                },
                new CloseButton(),
            ],
        };
    }
}
