namespace Velmora.Managers;

/// <summary>One of the places for a job: what is there, or when something comes.</summary>
public sealed class JobsTab : TweenButton
{
    private readonly Label nameLabel, stateLabel;
    private readonly Image stateIcon;
    private readonly Badge newJobMarker;

    private JobsData? job;

    public JobsTab()
    {
        (Grow, Height, animationTargetScale) = (1, 190, 0.96);
        Children =
        [
            nameLabel = new Label("", Letters.SmallName) { Left = 14, Right = 14, Top = 16, Height = 84, MaxLines = 2, Shrinks = true },
            new Row
            {
                Bottom = 22,
                Height = 50,
                Gap = 10,
                Children =
                [
                    stateIcon = new Image { Height = 46 },
                    stateLabel = new Label("", Letters.Number) { MaxWidth = 150, Shrinks = true },
                ],
            },
            newJobMarker = new Badge { Anchor = (1, 1), X = -14, Y = -8 },
        ];
    }

    public void SetData(JobsData p_job, bool p_isSelected)
    {
        (job, IsInteractable) = (p_job, true);
        Look = new SkinLook(new Skin.Slot(p_isSelected ? Tone.Gold : Tone.Violet));
        Opacity = 1;
        nameLabel.Text = p_job.isRecovering ? LocalizationManager.GetKeyValue("jobs_next") : p_job.JobName;
        Name = p_job.isRecovering ? "next job" : p_job.JobName;
        newJobMarker.Text = p_job.IsNew ? LocalizationManager.GetKeyValue("jobs_new") : "";
        stateIcon.Look = Pictures.Icon(p_job.isRecovering ? "clock" : p_job.IsFinished ? "check" : "bag");
        ShowTime();
    }

    /// <summary>The place opens later.</summary>
    public void SetLockedTabData(int p_jobsLeft)
    {
        (job, IsInteractable, Opacity) = (null, false, 0.75);
        Look = new SkinLook(new Skin.Slot(Tone.Grey));
        stateIcon.Look = Pictures.Icon("lock");
        newJobMarker.Text = stateLabel.Text = "";
        nameLabel.Text = LocalizationManager.GetKeyValue("jobs_locked_message_new", ("{jobs_left}", Notation.SpacedNumber(p_jobsLeft)));
    }

    protected override void OnCreated() => WhileEnabled(GameManager.OnTimersUpdate, ShowTime);

    private void ShowTime() => stateLabel.Text = job switch
    {
        null => "",
        { isRecovering: true, RecoverTimeLeft: > 0 and var left } => Notation.ShortDate(left),
        { isRecovering: true } => "...",
        _ => $"{job.jobItems.Count(item => item.IsThere)} / {job.jobItems.Count}",
    };
}
