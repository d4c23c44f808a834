namespace Velmora.Managers;

public sealed partial class EmpireBuildingInfoScreenManager
{
    public EmpireBuildingInfoScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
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
                        picture = new Image { Width = 560, Height = 420 },
                        description = new Label("", Letters.Sentence) { Width = 900 },
                        infoRows = new ObjectInfoList { Left = 0, Right = 0 },
                    ],
                },
                new CloseButton(),
            ],
        };
    }
}
