namespace Velmora.Managers;

/// <summary>The bosses of one pool, and the buttons that bring some of them home.</summary>
public sealed partial class BossRecruitScreenManager : BaseScreenManager
{
    private readonly Label titleLabel, messageLabel, bossCorvanePowerLabel, bossAttackLabel, bossDefenseLabel;
    private readonly Label ticketsOwnedLabel, freeTimeLabel;
    private readonly Node bossInfo, tagButton;
    private readonly Tag tagLabel;
    private readonly BossShowreel showreelManager;
    private readonly RecruitButton singleButton, massiveButton, thirtyButton;

    private E_BossRecruitType currentBossRecruitType = E_BossRecruitType.general;
    private BossData? _currentShowreelBossData;

    private static BossCenterDatabase Center => SharedData.bossCenterDatabase;

    private RecruitButton[] Buttons => [singleButton, massiveButton, thirtyButton];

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
        titleLabel.Text = LocalizationManager.GetKeyValue($"boss_center_{currentBossRecruitType}");
        messageLabel.Text = LocalizationManager.GetKeyValue($"boss_center_{currentBossRecruitType}_message");
        bossInfo.IsActive = bosses.Count > 0;
        showreelManager.InitBossShowreel(bosses, currentBossRecruitType is E_BossRecruitType.world_recruit ? 0 : bosses.Count / 2);
        InitRecruitButtons();
    }

    protected override void OnReturned() => InitRecruitButtons();

    private void InitRecruitButtons()
    {
        Array.ForEach(Buttons, button => button.Show(currentBossRecruitType));
        var tickets = SharedData.resourcesData.GetItemAmount(BossCenterDatabase.TicketOf(currentBossRecruitType));
        ticketsOwnedLabel.Text = currentBossRecruitType is E_BossRecruitType.world_recruit
            ? LocalizationManager.GetKeyValue("boss_recruit_tokens_owned", ("{tokens}", $"{tickets} / {BossCenterDatabase.TOKENS_FOR_ONE}"))
            : tickets > 0 ? LocalizationManager.GetKeyValue("boss_recruit_tickets_owned_new", ("{ticket_amount}", tickets))
            : "";
        UpdateTimers();
    }

    /// <summary>Whoever looks on while the event ends is told so.</summary>
    private void UpdateTimers()
    {
        var left = SharedData.nextBossRecruitTimer.AccurateTimeLeft;
        freeTimeLabel.Text = currentBossRecruitType is E_BossRecruitType.daily && left > 0
            ? LocalizationManager.GetKeyValue("boss_center_next_free", ("{time}", Notation.ShortDate(left)))
            : "";
        if (isScreenOpen && currentBossRecruitType is E_BossRecruitType.world_recruit && !Center.IsWorldRecruitEventActive)
        {
            ScreensManager.Instance.CloseAllScreens();
            MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(LocalizationManager.GetKeyValue("world_recruit_event_ended"));
        }
    }

    private WssRequest? Recruit(RecruitButton p_button) =>
        BuilderSystem.PayOrShop(p_button.GoldPrice) && BossMansion.HasRoom(p_button.Amount)
            ? GameManager.API.BossRecruit(currentBossRecruitType, p_button.Currency, p_button.Amount)
            : null;

    private void ChangeBossInfo(BossData p_boss)
    {
        _currentShowreelBossData = p_boss;
        bossCorvanePowerLabel.Text = Notation.SpacedNumber(p_boss.Power);
        bossAttackLabel.Text = Notation.SpacedNumber(p_boss.maxAttack);
        bossDefenseLabel.Text = Notation.SpacedNumber(p_boss.maxDefense);
        tagButton.IsActive = p_boss.TagKey.Length > 0;
        tagLabel.Text = tagButton.IsActive ? LocalizationManager.GetKeyValue(p_boss.TagKey) : "";
    }

    private void BossTagTooltip() => TooltipManager.Instance.ShowTooltip(
        LocalizationManager.GetMarkedValue($"{_currentShowreelBossData!.TagKey}_tooltip"), tagButton, p_width: 600);

    private void ChanceRateButton() => BossRecruitChanceRateScreenManager.Open(currentBossRecruitType);
}
