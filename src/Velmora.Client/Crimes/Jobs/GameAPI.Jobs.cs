namespace Velmora.API;

public sealed partial class GameAPI
{
    public WssRequest GetJobsData() => AskFor("job_overview", reply => SharedData.jobsDatabase.UpdateJobs(reply));

    /// <summary>What has changed meanwhile, the next overview tells.</summary>
    public WssRequest JobDeliver(int p_jobId) => AskFor(
        "job_deliver",
        reply =>
        {
            SharedData.jobBoxInfo.Update(reply);
            SharedData.jobsDatabase.Remove(reply["job_id"]);
            ScreensManager.Instance.Screen<JobCompletedScreenManager>().SetScreenData(reply);
            ApplyTotals(reply, E_ItemType.item_cash, WireWords.Read<E_ItemType>($"item_{reply["reward_item"]}"));
        },
        ("job_id", p_jobId));

    public WssRequest JobReject(int p_jobId) => Ask("job_reject", _ => GetJobsData(), ("job_id", p_jobId));

    public WssRequest JobBuyOff(int p_jobId, int p_recoverTime) => Ask(
        "job_buy_off",
        reply =>
        {
            ApplyTotals(reply);
            GetJobsData();
        },
        ("job_id", p_jobId),
        ("time_left", p_recoverTime),
        ("gold_cost", ResourcesData.FinishCost(p_recoverTime)));

    public WssRequest JobBoxCollect() => AskFor("job_box_collect", reply =>
    {
        SharedData.jobBoxInfo.Update(reply);
        var content = ItemDataParser.ParseJsonList(reply["content"], p_updateLocalData: true);
        ApplyTotals(reply);
        ScreensManager.Instance.Screen<RewardsScreenManager>().ShowRewards(RewardSource.JobBox, content);
    });

    /// <summary>Gold ends the rest.</summary>
    public WssRequest JobBoxInstant() => AskFor(
        "job_box_instant",
        reply =>
        {
            ApplyTotals(reply);
            SharedData.jobBoxInfo.job_box_counter = SharedData.jobBoxInfo.job_box_timer.SetTimerValue = 0;
            SharedData.boxSkipTimer.SetTimerValue = reply["box_skip_timer"];
        },
        ("time_left", SharedData.jobBoxInfo.job_box_timer.AccurateTimeLeft),
        ("gold_cost", ChestRestTooltip.PriceFor(SharedData.jobBoxInfo.job_box_timer)));
}
