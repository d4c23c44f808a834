namespace Velmora.Managers;

public sealed partial class EmpireBuildingInfoScreenManager
{
    public EmpireBuildingInfoScreenManager()
    {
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
                        new Node
                        {
                            Left = 0,
                            Right = 0,
                            Height = 400,
                            Children =
                            [
                                showcase = new BuildingShowcase(),
                                researchExtraButton = new RoundButton("research_points")
                                {
                                    Left = 28, Bottom = 28, Tapped = ShowResearchExtra,
                                },
                                vipExtraButton = new RoundButton("crown") { Right = 28, Bottom = 28, Tapped = ShowVipExtra },
                            ],
                        },
                        description = new Label("", Letters.Sentence) { Width = 900 },
                        infoRows = new ObjectInfoList(),
                    ],
                },
                title = new TitleRibbon(),
                new CloseButton(),
            ],
        };
    }
}
