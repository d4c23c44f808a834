namespace Velmora.Managers;

/// <summary>The chest for jobs beside the map: how many are in it, or how long it still rests. A tap opens it, or explains why not.</summary>
public sealed class JobBoxManager : RoundButton
{
    private WssRequest? request;

    public JobBoxManager()
        : base("chest_wooden") => (Name, Tapped) = ("job box", JobBoxTooltip);

    private static SO_JobBoxInfo Info => SharedData.jobBoxInfo;

    protected override void OnCreated()
    {
        WhileAlive(GameManager.OnTimersUpdate, InitJobBox);
        WhileAlive(WSSConnectionManager.OnMessageApplied, _ => InitJobBox());
    }

    protected override void OnStarted() => InitJobBox();

    private void InitJobBox()
    {
        IsDim = Info.IsResting;
        Badge = Info.IsFull ? "!" : null;
        Timer = Info.IsResting ? Notation.ShortDate(Info.job_box_timer.AccurateTimeLeft) : $"{Info.job_box_counter} / {SO_JobBoxInfo.JOBS_FOR_BOX}";
    }

    private void JobBoxTooltip()
    {
        if (request is { IsOver: false })
        {
            return;
        }

        if (Info.IsFull)
        {
            request = GameManager.API.JobBoxCollect();
        }
        else if (Info.IsResting)
        {
            ChestRestTooltip.Show(this, Info.job_box_timer, () => request = GameManager.API.JobBoxInstant());
        }
        else
        {
            var jobs = LocalizationManager.Marked(LocalizationManager.GetKeyValue("jobs_capital"));
            TooltipManager.Instance.ShowTooltip(
                LocalizationManager.GetKeyValue("job_box_tooltip_info_message_new", ("{jobs}", jobs)), this, p_width: 550);
        }
    }
}
