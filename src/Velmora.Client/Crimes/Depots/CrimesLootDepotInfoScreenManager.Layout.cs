namespace Velmora.Managers;

public sealed partial class CrimesLootDepotInfoScreenManager
{
    public CrimesLootDepotInfoScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        screenRectangle = new Panel
        {
            Width = 1000,
            Height = 1040,
            Children =
            [
                screenTitleLabel = new TitleRibbon(),
                new CloseButton(),
                new Node { Width = 760, Height = 380, Top = 110, Opacity = 0.5, Look = new SkinLook(new Skin.Puff(Palette.Gold)) },
                buildingIconImage = new Image { Width = 620, Height = 360, Top = 120 },
                new LocalizeString("depot_info_message", Letters.Sentence) { Left = 80, Right = 80, Top = 520, Height = 150 },
                expectedTravelTimeTimerLabel = new ValueRow("crime_building_info_travel_time", "copter") { Left = 60, Right = 60, Top = 690 },
                travelToDepotButton = new Button("depot_info_travel") { Width = 460, Bottom = 60, Tapped = TravelToDepotButton },
            ],
        };
    }
}
