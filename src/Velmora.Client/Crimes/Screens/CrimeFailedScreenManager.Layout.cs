using Velmora.Art;

namespace Velmora.Managers.Crimes;

public sealed partial class CrimeFailedScreenManager
{
    public CrimeFailedScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        screenRectangle = new Panel
        {
            Width = 1000,
            Height = 960,
            Children =
            [
                new TitleRibbon("crime_failed_title"),
                new CloseButton(),
                new Node { Width = 760, Height = 380, Top = 110, Opacity = 0.5, Look = new SkinLook(new Skin.Puff(Palette.Red)) },
                new Image(new BuildingPortrait((Building)Catalogue.Find("jail"))) { Width = 620, Height = 380, Top = 110 },
                crimeFailedTitleLabel = new Label("", Letters.Message) { Left = 70, Right = 70, Top = 520, Height = 130 },
                imprisonedTimeLeftLabel = new Label("", Letters.Title) { Top = 664 },
                new Button("crime_failed_ok", Tone.Blue)
                {
                    Width = 400, Bottom = 56, Tapped = () => ScreensManager.Instance.CloseCurrentScreen(),
                },
            ],
        };
    }
}
