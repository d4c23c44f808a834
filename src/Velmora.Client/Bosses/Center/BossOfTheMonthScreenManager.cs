namespace Velmora.Managers;

/// <summary>Who is the guest of the month, and what to expect of him.</summary>
public sealed class BossOfTheMonthScreenManager : BaseScreenManager
{
    private readonly BossCard bossCard;
    private readonly ValueRow bossCorvanePowerLabel, bossAttackLabel, bossDefenseLabel;
    private readonly Label infoMessageLabel;

    public BossOfTheMonthScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        screenRectangle = new FittedPanel
        {
            Width = 1000,
            Children =
            [
                new Column
                {
                    Left = 0,
                    Right = 0,
                    Padding = new Sides(60, 130, 60, 60),
                    Gap = 22,
                    Children =
                    [
                        bossCard = new BossCard(p_width: 460) { IsTouchable = false, IsChosen = true },
                        infoMessageLabel = new Label("", Letters.Sentence) { Width = 840 },
                        new LocalizeString("boss_recruit_at_best", Letters.Sentence),
                        bossCorvanePowerLabel = new ValueRow("power_overview_total", "power") { Left = 0, Right = 0 },
                        bossAttackLabel = new ValueRow("boss_attack", "duel") { Left = 0, Right = 0 },
                        bossDefenseLabel = new ValueRow("boss_defence", "shield") { Left = 0, Right = 0 },
                    ],
                },
                new TitleRibbon("boss_of_the_month"),
                new CloseButton(),
            ],
        };
    }

    protected override void OnCreated() => WhileEnabled(GameAPI.OnBossCenterReceived, OnShown);

    protected override void OnShown()
    {
        if (SharedData.bossCenterDatabase.BossOfTheMonth is not { } boss)
        {
            return;
        }

        bossCard.Display(boss.bossType, boss.bossColorType, p_level: 0, boss.bossRarityValue);
        infoMessageLabel.Text = LocalizationManager.GetMarkedValue("botm_info_message");
        bossCorvanePowerLabel.Text = Notation.SpacedNumber(boss.Power);
        bossAttackLabel.Text = Notation.SpacedNumber(boss.maxAttack);
        bossDefenseLabel.Text = Notation.SpacedNumber(boss.maxDefense);
    }
}
