namespace Velmora.Managers;

public sealed partial class BattleArenaSceneManager
{
    private readonly Node buttons, pauseOverlay;
    private readonly RoundButton colorRules;
    private readonly Button leaveButton;

    public BattleArenaSceneManager() => Children =
    [
        rootMapObject = battleArena = new BattleArena { Finished = EndOfBattle, OpponentTapped = OpenOpponentProfile },
        buttons = new Row
        {
            Right = 24,
            Top = 32,
            Gap = 20,
            Children =
            [
                colorRules = new RoundButton("colors") { Tapped = DisplayColorMechanics },
                new RoundButton("pause") { Tapped = PauseBattle },
            ],
        },
        pauseOverlay = new Node
        {
            IsActive = false,
            StopsTouches = true,
            Children =
            [
                new Node { Look = new Fill(Palette.Ink), Opacity = 0.7 },
                new Column
                {
                    Gap = 40,
                    Children =
                    [
                        new LocalizeString("pause_upper", Letters.Title with { Size = 120 }),
                        new Button("resume_upper") { Width = 440, Tapped = ResumeBattle },
                        leaveButton = new Button("leave_upper", Tone.Blue) { Width = 440, Tapped = GoBackToEmpire },
                        new LocalizeString("pvp_leave_hint", Letters.Sentence) { MaxWidth = 760 },
                    ],
                },
            ],
        },
    ];

    private void DisplayColorMechanics() => TooltipManager.Instance.ShowTooltip(
        LocalizationManager.GetKeyValue(
            "pvp_battle_colors_tooltip_new",
            ("{blue_tag_open}", "<color=#3bb7cc>"), ("{red_tag_open}", "<color=#ee0000>"), ("{green_tag_open}", "<color=#88e722>"),
            ("{color_tag_close}", "</color>")),
        colorRules);
}
