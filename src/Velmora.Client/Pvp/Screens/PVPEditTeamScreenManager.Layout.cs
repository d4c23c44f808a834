using static Velmora.E_PVPTeamElement;

namespace Velmora.Managers;

public sealed partial class PVPEditTeamScreenManager
{
    private const int PAIRS = 5;
    private const int POCKETS = 4;

    public PVPEditTeamScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground, p_span: 2)
    {
        pairElements = [.. Enumerable.Range(0, PAIRS).Select(i => new PVPBossWeaponPairItemManager
        {
            bossCallback = () => TouchPlace(i, Bosses),
            weaponCallback = () => TouchPlace(i, Weapons),
        })];
        boosterSlots = [.. Enumerable.Range(0, POCKETS).Select(i => new PVPBoosterSlotManager
        {
            boosterCallback = () => TouchPlace(i, Boosters),
        })];
        screenRectangle = new Panel
        {
            Left = 14,
            Right = 14,
            Top = 80,
            Bottom = 8,
            Children =
            [
                currentCorvanePowerSubtitleText = new Label("", Letters.Sentence with { Size = 38 }) { Top = 76 },
                pairsPanel = new Row { Top = 150, Gap = 16, Children = pairElements },
                boostersPanel = new Row { Top = 270, Gap = 26, Children = boosterSlots },
                threeButtonsTabs = new TabBar("power_overview_bosses", "power_overview_weapons", "team_overview_boosters")
                {
                    Left = 40,
                    Right = 40,
                    Top = 650,
                    Changed = tab => SelectTab((E_PVPTeamElement)tab),
                },
                twoButtonsTabs = new TabBar("power_overview_bosses", "power_overview_weapons")
                {
                    Left = 40,
                    Right = 40,
                    Top = 650,
                    Changed = tab => SelectTab((E_PVPTeamElement)tab),
                },
                scroller = new PVPEditTeamScroller { Left = 30, Right = 30, Top = 756, Bottom = 200 },
                new Button("pvp_edit_team_save", Tone.Green) { Bottom = 40, Width = 640, Height = 130, Tapped = SaveTeamButton },
                loadingDataBlocker = new Loader(),
                title = new TitleRibbon(),
                new CloseButton(),
            ],
        };
    }
}
