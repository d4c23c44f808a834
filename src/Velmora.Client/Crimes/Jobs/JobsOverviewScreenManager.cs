namespace Velmora.Managers;

/// <summary>What people want from the player, one job at a time: to be delivered, turned down or waited for.</summary>
public sealed partial class JobsOverviewScreenManager : BaseScreenManager
{
    public static readonly Signal OnOpened = new();

    private const int BACKGROUNDS = 15;

    private readonly JobsTab[] tabList;
    private readonly JobsItemView[] activeJobItemList;
    private readonly Node tabsGroupObject, activeJobObject, recoveringJobObject;
    private readonly ProfileUIFrameViewManager clientFrame;
    private readonly Label messageLabel, availableSinceLabel, rewardLabel, recoverMessageLabel, recoverTimerLabel;
    private readonly Button deliverButton, recoverButton;
    private readonly RoundButton rewardMessageButton;
    private readonly RequestLoader loader;

    private int selectedJobIndex;

    private static IReadOnlyList<JobsData> Jobs => SharedData.jobsDatabase.jobsDataList;

    private JobsData? SelectedJob => Jobs.ElementAtOrDefault(selectedJobIndex);

    protected override void OnCreated()
    {
        WhileEnabled(JobsDatabase.OnJobsOverviewReceived, () =>
        {
            SetScreenData();
            LetLook();
        });
        WhileEnabled(GameManager.OnTimersUpdate, ShowRecovery);
    }

    protected override void OnShown()
    {
        OnOpened.Raise();
        NotificationManager.NotificationHasBeenViewed(E_NotificationZoneType.jobs_center);
        SetScreenData();
        loader.Start();
    }

    /// <summary>Whoever was on the last one sees the last again, if there are fewer now.</summary>
    private void SetScreenData() => ShowJobScreen(Math.Clamp(selectedJobIndex, 0, Math.Max(0, Jobs.Count - 1)));

    private void ShowJobScreen(int p_index)
    {
        selectedJobIndex = p_index;
        var jobsToNextSlot = SharedData.jobsDatabase.jobsToNextSlot;
        foreach (var (i, tab) in tabList.Index())
        {
            tab.IsActive = i < Jobs.Count || (i == Jobs.Count && jobsToNextSlot > 0);
            if (i < Jobs.Count)
            {
                tab.SetData(Jobs[i], p_isSelected: i == p_index);
            }
            else
            {
                tab.SetLockedTabData(jobsToNextSlot);
            }
        }

        tabsGroupObject.IsActive = Jobs.Count > 0;
        activeJobObject.IsActive = SelectedJob is { isRecovering: false };
        recoveringJobObject.IsActive = SelectedJob is { isRecovering: true };
        if (SelectedJob is { isRecovering: false } job)
        {
            ShowActiveJob(job);
        }

        ShowRecovery();
    }

    private void ShowActiveJob(JobsData p_job)
    {
        // Each of them has a face of his own, and none that new players have.
        clientFrame.SetData(p_job.line + 1, p_job.line % BACKGROUNDS + 1, p_useGoldenFrame: false);
        (messageLabel.Text, availableSinceLabel.Text) = (p_job.JobMessage, p_job.TimeTag);
        foreach (var (i, cell) in activeJobItemList.Index())
        {
            cell.IsActive = i < p_job.jobItems.Count;
            if (cell.IsActive)
            {
                cell.SetData(p_job.jobItems[i]);
            }
        }

        rewardLabel.Text = Notation.SpacedNumber(p_job.cashReward);
        deliverButton.IsInteractable = p_job.IsFinished;
    }

    private void ShowRecovery()
    {
        if (SelectedJob is { isRecovering: true, RecoverTimeLeft: var left })
        {
            recoverMessageLabel.Text = LocalizationManager.GetKeyValue(left > 0 ? "jobs_recovering" : "jobs_recovered");
            (recoverTimerLabel.IsActive, recoverButton.IsActive) = (left > 0, left > 0);
            (recoverTimerLabel.Text, recoverButton.Price) = (Notation.ShortDate(left), ResourcesData.FinishCost(left));
        }
    }

    private void DeliverCompletedJobButton()
    {
        GameManager.API.JobDeliver(SelectedJob!.id);
        ScreensManager.Instance.CloseCurrentScreen();
    }

    private void RejectCurrentJobButton()
    {
        var job = SelectedJob!.id;
        ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.JobsReject, () =>
        {
            // Its place comes last now.
            selectedJobIndex = Jobs.Count - 1;
            activeJobObject.IsActive = false;
            GameManager.API.JobReject(job);
        });
    }

    private WssRequest? JobRecoverButton()
    {
        var (job, left) = (SelectedJob!, SelectedJob!.RecoverTimeLeft);
        return SharedData.resourcesData.SpendGold(ResourcesData.FinishCost(left)) ? GameManager.API.JobBuyOff(job.id, left) : null;
    }

    private void RewardMessageButton() => MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(
        LocalizationManager.GetKeyValue("jobs_reward_locked_message"), p_showPosition: rewardMessageButton);
}
