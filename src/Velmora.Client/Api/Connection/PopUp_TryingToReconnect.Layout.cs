namespace Velmora.Managers;

public sealed partial class PopUp_TryingToReconnect
{
    public PopUp_TryingToReconnect()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        screenRectangle = new Panel
        {
            Width = 1100,
            Height = 820,
            Children =
            [
                titleText = new Label("", Letters.Title) { Top = 60, Left = 80, Right = 80, Shrinks = true },
                new Loader { Top = 190 },
                descText = new Label("", Letters.Message) { Top = 360, Left = 80, Right = 80 },
                reloadBtn = new Button { Bottom = 70, Width = 420, Tapped = Reload },
            ],
        };
    }
}
