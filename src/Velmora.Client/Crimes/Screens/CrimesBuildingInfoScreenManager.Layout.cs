namespace Velmora.Managers.Crimes;

public sealed partial class CrimesBuildingInfoScreenManager
{
    private const int SLOTS_IN_LINE = 5;
    private const int LINES = 2;

    public CrimesBuildingInfoScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        itemLootList = [.. Enumerable.Range(0, LINES * SLOTS_IN_LINE).Select(_ => new ItemSlot())];
        screenRectangle = new FittedPanel
        {
            Width = 1080,
            Children =
            [
                new Column
                {
                    Left = 0,
                    Right = 0,
                    Padding = new Sides(56, 104, 56, 60),
                    Gap = 24,
                    Children =
                    [
                        new InnerPanel
                        {
                            Left = 0,
                            Right = 0,
                            Height = 380,
                            Children =
                            [
                                new Node { Width = 760, Height = 340, Opacity = 0.5, Look = new SkinLook(new Skin.Puff(Palette.Violet)) },
                                buildingIconImage = new Image { Width = 520, Height = 300, Y = 24 },
                                buildingLevelLabel = new Label("", Letters.SmallName) { Left = 40, Bottom = 24, Align = Align.Left },
                                levelProgressBar = new ProgressBar(Palette.Cyan) { Left = 220, Right = 40, Bottom = 26 },
                            ],
                        },
                        new LocalizeString("crime_building_info_loot", Letters.Heading),
                        .. Enumerable.Range(0, LINES).Select(line => new Row
                        {
                            Gap = 24, Children = [.. itemLootList.Skip(line * SLOTS_IN_LINE).Take(SLOTS_IN_LINE)],
                        }),
                        crimeGroup = new Column
                        {
                            Left = 0,
                            Right = 0,
                            Gap = 24,
                            Children =
                            [
                                expectedTravelTimeTimerLabel = new ValueRow("crime_building_info_travel_time", "copter") { Left = 0, Right = 0 },
                                crimeSuccessRateLabel = new ValueRow("crime_building_info_crime_success_rate", "crimes") { Left = 0, Right = 0 },
                                new Row
                                {
                                    Gap = 30,
                                    Children =
                                    [
                                        viewLootPerLevelbutton = new Button("crime_building_info_loot_per_level", Tone.Blue)
                                        {
                                            Width = 470, Tapped = LootPerLevelButton,
                                        },
                                        doCrimeButton = new Button("crime_building_info_do_crime") { Width = 470, Tapped = DoTheCrimeButton },
                                    ],
                                },
                            ],
                        },
                        crimeBuildingInfoRecoverOverlay = new Column
                        {
                            Left = 0,
                            Right = 0,
                            Gap = 24,
                            Children =
                            [
                                buildingIsRecoveringLabel = new Label("", Letters.Message) { Left = 60, Right = 60 },
                                recoveryTimeLeftLabel = new Label("", Letters.Title),
                                new Row
                                {
                                    Left = 0,
                                    Right = 0,
                                    Gap = 26,
                                    Children =
                                    [
                                        instantRecoverbutton = new Button("crime_building_info_open_now", Tone.Gold)
                                        {
                                            Grow = 1, Tapped = RecoverNowButton,
                                        },
                                        instantRecoverPassButton = new Button
                                        {
                                            Grow = 1, Icon = WireWords.NameOf(E_ItemType.item_recovery_token), Tapped = RecoverPassNowButton,
                                        },
                                    ],
                                },
                            ],
                        },
                    ],
                },
                screenTitleLabel = new TitleRibbon(),
                new CloseButton(),
            ],
        };
    }
}
