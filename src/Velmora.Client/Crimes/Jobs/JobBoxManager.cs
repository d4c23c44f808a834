namespace Velmora.Managers;

/// <summary>The chest for jobs beside the map: how many are in it, or how long it still rests. A tap opens it, or explains why not.</summary>
public sealed class JobBoxManager : RoundButton
{
    private readonly Image iconSkipObject;
    private readonly ProgressBar progressBar;

    private WssRequest? request;

    public JobBoxManager()
        : base("chest_wooden")
    {
        (Name, Tapped) = ("job box", JobBoxTooltip);
        iconSkipObject = Add(new Image(Pictures.Icon("clock")) { Width = 48, Anchor = (0.86, 0.85) });
        progressBar = Add(new ProgressBar(Palette.Cyan) { Width = 92, Height = 14, Anchor = (0.5, 0), Y = 22 });
    }

    private static SO_JobBoxInfo Info => SharedData.jobBoxInfo;

    protected override void OnCreated()
    {
        WhileAlive(GameManager.OnTimersUpdate, InitJobBox);
        WhileAlive(WSSConnectionManager.OnMessageApplied, _ => InitJobBox());
    }

    protected override void OnStarted() => InitJobBox();

    private void InitJobBox()
    {
        IsDim = iconSkipObject.IsActive = Info.IsResting;
        progressBar.IsActive = !Info.IsResting;
        progressBar.Share = (double)Info.job_box_counter / SO_JobBoxInfo.JOBS_FOR_BOX;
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
