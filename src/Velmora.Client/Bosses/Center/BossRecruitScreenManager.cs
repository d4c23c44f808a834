namespace Velmora.Managers;

/// <summary>The bosses of one pool, and the buttons that bring some of them home.</summary>
public sealed partial class BossRecruitScreenManager : BaseScreenManager
{
    private const int FIRST_TEAM = 5;

    private readonly Label titleLabel, messageLabel, bossCorvanePowerLabel, bossAttackLabel, bossDefenseLabel, rarityLabel, hintLabel;
    private readonly Node stage, bossInfo, rarityTag, tagButton;
    private readonly Tag tagLabel;
    private readonly ShowreelManager showreelManager;
    private readonly RecruitButton singleButton, massiveButton, thirtyButton;
    private readonly Button claimFreeBossesButton;

    private E_BossRecruitType currentBossRecruitType = E_BossRecruitType.general;
    private BossData? currentShowreelBossData;

    /// <summary>As the buttons say it.</summary>
    private bool isFreeRecruitReady;

    private static BossCenterDatabase Center => SharedData.bossCenterDatabase;

    private RecruitButton[] Buttons => [singleButton, massiveButton, thirtyButton];

    private bool IsFirstTeamWaiting => BossCenterDatabase.IsFirstTeamWaitingIn(currentBossRecruitType);

    public static void Open(E_BossRecruitType p_pool)
    {
        ScreensManager.Instance.Screen<BossRecruitScreenManager>().currentBossRecruitType = p_pool;
        ScreensManager.Instance.ShowScreen(E_ScreenName.BossRecruit);
    }

    protected override void OnCreated()
    {
        WhileAlive(GameAPI.OnBossCenterReceived, InitRecruitButtons);
        WhileEnabled(GameManager.OnTimersUpdate, UpdateTimers);
    }

    protected override void OnShown()
    {
        var bosses = Center.BossesOf(currentBossRecruitType);
        stage.Look = new SkinLook(new Skin.Banner(RecruitBanner.ToneOf(currentBossRecruitType)) { IsCentred = true });
        titleLabel.Text = LocalizationManager.GetKeyValue($"boss_center_{currentBossRecruitType}");
        messageLabel.Text = LocalizationManager.GetKeyValue($"boss_center_{currentBossRecruitType}_message");
        bossInfo.IsActive = rarityTag.IsActive = bosses.Count > 0;
        showreelManager.InitBossShowreel(bosses, currentBossRecruitType is E_BossRecruitType.world_recruit ? 0 : bosses.Count / 2);
        InitRecruitButtons();
    }

    protected override void OnReturned() => InitRecruitButtons();

    private void InitRecruitButtons()
    {
        isFreeRecruitReady = BossCenterDatabase.IsFreeRecruitReady;
        foreach (var button in Buttons)
        {
            button.Show(currentBossRecruitType);
            button.IsActive &= !IsFirstTeamWaiting;
        }

        claimFreeBossesButton.IsActive = IsFirstTeamWaiting;
        UpdateTimers();
    }

    /// <summary>
    /// Whoever looks on while somebody begins to come for nothing needn't pay for him. Whoever looks on while the event ends is told so;
    /// those who have just been recruited show themselves first.
    /// </summary>
    private void UpdateTimers()
    {
        if (isFreeRecruitReady != BossCenterDatabase.IsFreeRecruitReady)
        {
            InitRecruitButtons();
            return;
        }

        hintLabel.Text = Hint();
        var screens = ScreensManager.Instance;
        var above = screens.queuedScreensList.SkipWhile(screen => screen != this).Skip(1).ToList();
        if (isScreenOpen && currentBossRecruitType is E_BossRecruitType.world_recruit && !Center.IsWorldRecruitEventActive
            && above.TrueForAll(screen => screen.screenType is E_ScreenType.AboveUI))
        {
            screens.CloseQueuedScreens(above.Count + 1);
            MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(LocalizationManager.GetKeyValue("world_recruit_event_ended"));
        }
    }

    private string Hint()
    {
        var tickets = SharedData.resourcesData.GetItemAmount(BossCenterDatabase.TicketOf(currentBossRecruitType));
        var untilFree = SharedData.nextBossRecruitTimer.AccurateTimeLeft;
        return currentBossRecruitType is E_BossRecruitType.world_recruit
            ? LocalizationManager.GetKeyValue("boss_recruit_tokens_owned", ("{tokens}", $"{tickets} / {BossCenterDatabase.TOKENS_FOR_ONE}"))
            : tickets > 0 ? LocalizationManager.GetKeyValue("boss_recruit_tickets_owned_new", ("{ticket_amount}", tickets))
            : currentBossRecruitType is E_BossRecruitType.daily && untilFree > 0
                ? LocalizationManager.GetKeyValue("boss_center_next_free", ("{time}", Notation.ShortDate(untilFree)))
            : "";
    }

    private WssRequest? Recruit(RecruitButton p_button) =>
        BossMansion.HasRoom(p_button.Amount) && SharedData.resourcesData.SpendGold(p_button.GoldPrice)
            ? GameManager.API.BossRecruit(currentBossRecruitType, p_button.Currency, p_button.Amount)
            : null;

    private WssRequest? ClaimFreeBosses() => BossMansion.HasRoom(FIRST_TEAM)
        ? GameManager.API.BossRecruit(E_BossRecruitType.general, E_CurrencyType.free, FIRST_TEAM)
        : null;

    private void ChangeBossInfo(BossData p_boss)
    {
        currentShowreelBossData = p_boss;
        bossCorvanePowerLabel.Text = Notation.SpacedNumber(p_boss.Power);
        bossAttackLabel.Text = Notation.SpacedNumber(p_boss.maxAttack);
        bossDefenseLabel.Text = Notation.SpacedNumber(p_boss.maxDefense);
        var tone = Skin.ToneColours.OfRarity(p_boss.bossRarityValue);
        rarityTag.Look = new SkinLook(new Skin.NewsRibbon(tone));
        rarityLabel.Style = Letters.OnKey(tone) with { Size = 60 };
        rarityLabel.Text = LocalizationManager.GetKeyValue($"{(E_RarityType)p_boss.bossRarityValue}");
        tagButton.IsActive = p_boss.TagKey.Length > 0;
        tagLabel.Text = tagButton.IsActive ? LocalizationManager.GetKeyValue(p_boss.TagKey) : "";
    }

    private void BossTagTooltip() => TooltipManager.Instance.ShowTooltip(
        LocalizationManager.GetMarkedValue($"{currentShowreelBossData!.TagKey}_tooltip"), tagButton, p_width: 600);

    private void ChanceRateButton() => BossRecruitChanceRateScreenManager.Open(currentBossRecruitType);
}
