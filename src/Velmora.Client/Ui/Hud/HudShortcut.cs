namespace Velmora.Managers;

/// <summary>
/// A round button beside the map that opens a screen. It is marked while something new waits there, and may show how long
/// something still takes.
/// </summary>
public class HudShortcut : RoundButton
{
    private readonly E_ScreenName screenName;
    private readonly E_NotificationZoneType zone;
    private readonly Image? runningIcon;

    public HudShortcut(string p_icon, E_ScreenName p_screenName, E_NotificationZoneType p_zone = default)
        : base(p_icon)
    {
        (screenName, zone) = (p_screenName, p_zone);
        Tapped = () => Open(screenName);
    }

    /// <summary>The seconds left.</summary>
    public Func<int>? Countdown { get; init; }

    /// <summary>The picture that tells what the time is for, as long as it runs.</summary>
    public string RunningIcon
    {
        init => runningIcon = Add(new Image(Pictures.Icon(value)) { Width = 48, Anchor = (0.14, 0.85), IsActive = false });
    }

    /// <summary>The key of what stands in the time's place when it is over.</summary>
    public string? ReadyKey { get; init; }

    /// <summary>Whether there is nothing to do there as long as the time runs.</summary>
    public bool RestsMeanwhile { get; init; }

    /// <summary>What stands below the picture.</summary>
    protected virtual string? TimerText =>
        Countdown?.Invoke() is > 0 and var left ? Notation.ShortDate(left)
        : ReadyKey is null ? null
        : LocalizationManager.GetKeyValue(ReadyKey);

    /// <summary>Opens a screen in place of all others.</summary>
    public static void Open(E_ScreenName p_screenName)
    {
        if (!ScreensManager.Instance.AreAllScreensClosed)
        {
            ScreensManager.Instance.CloseAllScreens();
        }

        ScreensManager.Instance.ShowScreen(p_screenName);
    }

    protected override void OnCreated()
    {
        WhileAlive(NotificationManager.onExclamationMarkAsyncReceived, _ => UpdateState());
        WhileAlive(NotificationManager.onNotificationDeleted, _ => UpdateState());
        WhileAlive(WSSConnectionManager.OnMessageApplied, _ => UpdateState());
        WhileAlive(GameManager.OnTimersUpdate, UpdateState);
    }

    protected override void OnStarted() => UpdateState();

    protected virtual void UpdateState()
    {
        Badge = NotificationManager.IsLit(zone) ? "!" : null;
        Timer = TimerText;
        var isRunning = Countdown?.Invoke() is > 0;
        IsInteractable = !(RestsMeanwhile && isRunning);
        IsDim = !IsInteractable;
        runningIcon?.IsActive = isRunning;
    }
}
