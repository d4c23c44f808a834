namespace Velmora.Managers;

/// <summary>The reward for staying: how long it still takes, or when there is the next one.</summary>
public sealed partial class OnlineRewardDisplayer : Node
{
    private const double REVEAL_SECONDS = 2.3;

    private static readonly (string Placeholder, object Value)[] highlight =
        [("{open_color_tag}", "<color=#88d4ed>"), ("{close_color_tag}", "</color>")];

    private readonly Node rewardContainer, noRewardContainer;
    private readonly Label messageText, nextDayTimerText;
    private readonly StarRow stars;
    private readonly ProgressBar timeBar;
    private readonly Button claimButton;
    private readonly RandomItemBox randomItemBox;
    private readonly RoutineHandle claiming = new();

    private static QuestsSO Quests => SharedData.quests;

    /// <summary>With an ad it comes at once.</summary>
    private static bool IsForAd => Quests.OnlineReward.minutes < 1;

    /// <summary>Not while a quest is being claimed.</summary>
    public bool CanClaim
    {
        private get;
        set
        {
            field = value;
            UpdateOnlineTimer();
        }
    } = true;

    public void DisplayOnlineReward()
    {
        if (claiming.IsRunning)
        {
            return;
        }

        var reward = Quests.OnlineReward;
        (rewardContainer.IsActive, noRewardContainer.IsActive) = (Quests.NextRewardIn < 0, Quests.NextRewardIn >= 0);
        messageText.Text = LocalizationManager.GetKeyValue(
            IsForAd ? "quests_watch_ad_message" : "quests_be_online_message",
            [
                .. highlight,
                ("{online_time_target}", Notation.SingleLongDate(60 * reward.minutes)),
                ("{item_rarity}", reward.rarity),
            ]);
        stars.Earned = reward.rarity;
        claimButton.Text = LocalizationManager.GetKeyValue(IsForAd && !Quests.SkipAd ? "quests_watch" : "claim_button");
        randomItemBox.Close();
        UpdateOnlineTimer();
    }

    protected override void OnCreated() => WhileEnabled(GameManager.OnTimersUpdate, UpdateOnlineTimer);

    private void UpdateOnlineTimer()
    {
        var left = Quests.target_date.AccurateTimeLeft;
        var target = Math.Max(1, Quests.OnlineReward.target);
        timeBar.Share = 1 - (double)left / target;
        timeBar.Colour = left > 0 ? Palette.Cyan : Palette.Green;
        timeBar.Text = left > 0 ? Notation.ShortDate(left) : LocalizationManager.GetKeyValue("ready_upper");
        nextDayTimerText.Text = Notation.ShortDate(left);
        claimButton.IsInteractable = left == 0 && CanClaim;
        if (left == 0 && noRewardContainer.IsActive)
        {
            // A new day has begun.
            noRewardContainer.IsActive = false;
            GameManager.API.QuestsOverview();
        }
    }

    private void ClaimButton()
    {
        if (IsForAd && !Quests.SkipAd)
        {
            AdsManager.Instance.ShowAd(E_AdPlacement.quests, isEarned =>
            {
                if (isEarned)
                {
                    Claim();
                }
            });
        }
        else
        {
            Claim();
        }
    }

    private void Claim() => Run(C_Claim(), claiming, IfRunning.Keep);

    private async Routine C_Claim()
    {
        claimButton.IsWaiting = true;
        ItemResourcesData? item = null;
        var request = GameManager.API.QuestsCollectReward(rewards => item = rewards.OfType<ItemResourcesData>().FirstOrDefault());
        await Wait.Until(() => request.IsOver);
        if (item is not null)
        {
            randomItemBox.SetItem(item.itemType, item.itemAmount);
            randomItemBox.Open();
            messageText.Text = "";
            await Wait.Seconds(REVEAL_SECONDS);
            randomItemBox.FlyToPlayer();
            MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(
                LocalizationManager.GetKeyValue("item_received", ("{item_name}", LocalizationManager.GetKeyValue($"{item.itemType}"))),
                p_showPosition: randomItemBox);
            await Wait.Seconds(1);
        }

        claimButton.IsWaiting = false;
        GameManager.API.QuestsOverview();
    }
}
