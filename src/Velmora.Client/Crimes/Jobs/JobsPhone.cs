namespace Velmora.Managers;

/// <summary>The way to the jobs. It rings when somebody may have a new one, and reminds of them once a day in any case.</summary>
public sealed class JobsPhone : HudShortcut
{
    private const string LAST_REMINDER = "JobsExclamationMarkTimer";
    private const double SECONDS_TO_FIRST_RING = 4;

    private readonly RoutineHandle newJobAnimation = new();

    public JobsPhone()
        : base("phone", E_ScreenName.JobsOverview, E_NotificationZoneType.jobs_center)
    {
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        WhileAlive(JobCompletedScreenManager.OnClosed, () => Ring(Stage.Device.Chance.Next(5, 31)));
        WhileAlive(JobsOverviewScreenManager.OnOpened, newJobAnimation.Stop);
        WhileAlive(GameAPI.OnUserDataReceived, RemindOnceADay);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        RemindOnceADay();
        Ring(SECONDS_TO_FIRST_RING);
    }

    private static void RemindOnceADay()
    {
        var now = Game.Device.Clock.GetUtcNow();
        if (!DateTimeOffset.TryParse(Game.Device.Preferences.Get(LAST_REMINDER, ""), out var last) || now >= last.AddDays(1))
        {
            Game.Device.Preferences.Set(LAST_REMINDER, $"{now:O}");
            NotificationManager.EnableExclamationMark(nameof(E_NotificationZoneType.jobs_center), "");
        }
    }

    private void Ring(double p_delay) => Run(C_Ring(p_delay), newJobAnimation, IfRunning.Replace);

    private async Routine C_Ring(double p_delay)
    {
        await Wait.Seconds(p_delay);
        this.ShakeTurn(18, 0.8);
        if (TutorialManager.isMainTutorialCompleted)
        {
            AudioManager.PlaySound("PhoneShake");
        }
    }
}
