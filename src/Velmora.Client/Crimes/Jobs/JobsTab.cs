namespace Velmora.Managers;

/// <summary>One of the places for a job: what is there, or when something comes.</summary>
public sealed class JobsTab : TweenButton
{
    private const double EFFECT_SECONDS = 0.5;

    private readonly Label nameLabel, stateLabel;
    private readonly Image stateIcon;
    private readonly Badge newJobMarker;
    private readonly Node newJobEffect;

    private JobsData? job;

    public JobsTab()
    {
        (Grow, Height, animationTargetScale) = (1, 190, 0.96);
        Children =
        [
            newJobEffect = new Node { Look = new SkinLook(new Skin.Halo()), Left = 0, Right = 0, Top = 0, Bottom = 0, IsActive = false },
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
        newJobEffect.IsActive = p_job.IsNew;
        stateIcon.Look = Pictures.Icon(p_job.isRecovering ? "clock" : p_job.IsFinished ? "check" : "bag");
        ShowTime();
    }

    /// <summary>The place opens later.</summary>
    public void SetLockedTabData(int p_jobsLeft)
    {
        (job, IsInteractable, Opacity, newJobEffect.IsActive) = (null, false, 0.75, false);
        Look = new SkinLook(new Skin.Slot(Tone.Grey));
        stateIcon.Look = Pictures.Icon("lock");
        newJobMarker.Text = stateLabel.Text = "";
        nameLabel.Text = LocalizationManager.GetKeyValue("jobs_locked_message_new", ("{jobs_left}", Notation.SpacedNumber(p_jobsLeft)));
    }

    protected override void OnCreated() => WhileEnabled(GameManager.OnTimersUpdate, ShowTime);

    protected override void OnStarted() => newJobEffect.FadeTo(0.3, EFFECT_SECONDS, Ease.InOutSine).BackAndForth();

    private void ShowTime() => stateLabel.Text = job switch
    {
        null => "",
        { isRecovering: true, RecoverTimeLeft: > 0 and var left } => Notation.ShortDate(left),
        { isRecovering: true } => "...",
        _ => $"{job.jobItems.Count(item => item.IsThere)} / {job.jobItems.Count}",
    };
}
