namespace Velmora.Managers;

public sealed partial class EmpireBuildingUpgradeScreenManager
{
    public EmpireBuildingUpgradeScreenManager()
    {
        requirements = [.. Enumerable.Range(0, BaseBuilding.MOST_REQUIREMENTS).Select(_ => new RequirementRow())];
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
                    Gap = 26,
                    Children =
                    [
                        showcase = new BuildingShowcase(),
                        infoRows = new ObjectInfoList(),
                        requirementsBox = new Column
                        {
                            Left = 0,
                            Right = 0,
                            Gap = 12,
                            Children = [new LocalizeString("requirements", Letters.Heading), .. requirements],
                        },
                        new Row
                        {
                            Left = 0,
                            Right = 0,
                            Height = 92,
                            Gap = 16,
                            Children =
                            [
                                time = new PriceTag("clock") { Grow = 1.6 },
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
                title = new TitleRibbon(),
                new CloseButton(),
            ],
        };
    }
}
