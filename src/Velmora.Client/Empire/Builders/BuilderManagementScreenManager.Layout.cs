namespace Velmora.Managers;

public sealed partial class BuilderManagementScreenManager
{
    public BuilderManagementScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        screenRectangle = new FittedPanel
        {
            Width = 1150,
            Children =
            [
                new Column
                {
                    Left = 0,
                    Right = 0,
                    Padding = new Sides(36, 100, 36, 44),
                    Gap = 22,
                    Children = rows =
                    [
                        new BuilderRow(E_Builder.First, p_face: 6),
                        new BuilderRow(E_Builder.Vip, p_face: 8)
                        {
                            LockedKey = "builder_manager_locked_vip",
                            UnlockButton = goVIPButton = new Button("builder_manager_go_vip", Tone.Violet)
                            {
                                Tapped = () => HudShortcut.Open(E_ScreenName.Vip),
                            },
                        },
                        new BuilderRow(E_Builder.Contract, p_face: 1)
                        {
                            LockedKey = "builder_manager_locked_contract",
                            UnlockButton = new Button("builder_manager_hire", Tone.Blue)
                            {
                                Tapped = () => ScreensManager.Instance.ShowScreen(E_ScreenName.BuilderOfferContract),
                            },
                        },
                    ],
                },
                new TitleRibbon("builders_hut_building_name_capital"),
                new CloseButton(),
            ],
        };
    }
}
