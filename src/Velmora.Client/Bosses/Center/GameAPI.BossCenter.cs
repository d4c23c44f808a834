namespace Velmora.API;

public sealed partial class GameAPI
{
    private const int FREE_RECRUIT_SECONDS = 86400;
    private const int LUCKY_RARITY = 3;

    public static readonly Signal OnBossCenterReceived = new();

    public WssRequest BossCenterScreen() => Ask("boss_center", reply =>
    {
        SharedData.bossCenterDatabase.UpdateBossInfoDataList(reply);
        OnBossCenterReceived.Raise();
    });

    /// <param name="p_pool">Whom one may get.</param>
    /// <param name="p_currency">What it costs.</param>
    /// <param name="p_amount">How many at once.</param>
    public WssRequest BossRecruit(E_BossRecruitType p_pool, E_CurrencyType p_currency, int p_amount) => AskFor(
        "boss_recruit",
        reply =>
        {
            var resources = SharedData.resourcesData;
            resources.ModifyGoldLive(reply["gold"]);
            if (p_pool is E_BossRecruitType.daily && p_currency is E_CurrencyType.free)
            {
                SharedData.nextBossRecruitTimer.SetTimerValue = FREE_RECRUIT_SECONDS;
            }
            else if (p_currency is E_CurrencyType.ticket or E_CurrencyType.world_recruit_token)
            {
                var taken = p_currency is E_CurrencyType.world_recruit_token ? BossCenterDatabase.TOKENS_FOR_ONE : 1;
                resources.ModifyConsumablesValue(BossCenterDatabase.TicketOf(p_pool), -taken * p_amount);
            }

            var bosses = ItemDataParser.ParseJsonList(reply["bosses"], p_updateLocalData: true);
            ReadStorage(reply);
            resources.ModifyDelayedCorvanePower(reply["corvane_power"]);
            OnBossCenterReceived.Raise();
            ScreensManager.Instance.Screen<RewardsScreenManager>().ShowRewards(
                RewardSource.Recruits, bosses, () => AskForReviewAfter(bosses));
        },
        refusal =>
        {
            ApplyTotals(refusal);
            BossCenterScreen();
            if (refusal["error"] == "boss_mansion_full")
            {
                ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.BossCenterMansionNotEnoughCapacity);
            }
        },
        ("type", p_pool),
        ("currency", p_currency),
        ("amount", p_amount));

    /// <summary>Who has just met somebody rare may be in the mood.</summary>
    private static void AskForReviewAfter(IReadOnlyList<SimpleItemData> p_bosses)
    {
        if (p_bosses.Any(boss => boss is ItemBossData { isNewBoss: true, itemRarity: >= LUCKY_RARITY }))
        {
            ReviewsManager.CheckIfSHouldShowRateReviewDialogue();
        }
    }
}
