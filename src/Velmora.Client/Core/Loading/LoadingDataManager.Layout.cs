namespace Velmora.Managers;

public sealed partial class LoadingDataManager
{
    public LoadingDataManager() => Children =
    [
        new NightSkyline(),
        new Node
        {
            Left = 120,
            Right = 120,
            Bottom = 220,
            Height = 300,
            Children =
            [
                new LocalizeString("loading_screen_loading_label", Letters.Title) { Top = 0 },
                loadingBar = new ProgressBar(Palette.Gold) { Top = 110, Left = 0, Right = 0, Height = 44 },
                loadingMessage_Label = new Label("...", Letters.Message) { Top = 190 },
                loadingPercentage_Label = new Label("0 %", Letters.OnMap) { Top = 112 },
            ],
        },
        new Label(Game.Device.AppVersion, Letters.Hint) { Bottom = 40, Right = 50 },
    ];
}
