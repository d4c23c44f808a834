namespace Velmora.Managers;

public sealed partial class AdsManager
{
    public AdsManager()
    {
        (IsActive, StopsTouches, FillsWindow) = (false, true, true);
        Children =
        [
            new Node { Look = new Fill(Palette.Ink), Opacity = 0.92 },
            new Panel
            {
                Width = 1000,
                Height = 620,
                Children =
                [
                    new TitleRibbon("ad_break_title"),
                    new CloseButton { Tapped = () => Close(p_isEarned: false) },
                    message = new Label("", Letters.Message) { Left = 80, Right = 80, Top = 130, Height = 260 },
                    bar = new ProgressBar(Palette.Gold) { Left = 80, Right = 80, Bottom = 140 },
                    timeLeft = new Label("", Letters.Number) { Bottom = 66 },
                ],
            },
        ];
    }
}
