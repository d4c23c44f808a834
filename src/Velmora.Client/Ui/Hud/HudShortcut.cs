namespace Velmora.Managers;

/// <summary>
/// A round button beside the map that opens a screen. It is locked as long as there is no such screen, marked while
/// something new waits there, and may show how long something still takes.
/// </summary>
public class HudShortcut : RoundButton
{
    private readonly E_ScreenName screenName;
    private readonly E_NotificationZoneType zone;

    public HudShortcut(string p_icon, E_ScreenName p_screenName, E_NotificationZoneType p_zone = default)
        : base(p_icon)
    {
        (screenName, zone) = (p_screenName, p_zone);
        Tapped = () => Open(screenName, this, $"shortcut_{p_icon}");
    }

    /// <summary>The seconds left.</summary>
    public Func<int>? Countdown { get; init; }

    /// <summary>The key of what stands in the time's place when it is over.</summary>
    public string? ReadyKey { get; init; }

    /// <summary>Whether there is nothing to do there as long as the time runs.</summary>
    public bool RestsMeanwhile { get; init; }

    /// <summary>What stands below the picture.</summary>
    protected virtual string? TimerText =>
        Countdown?.Invoke() is > 0 and var left ? Notation.ShortDate(left)
        : ReadyKey is null ? null
        : LocalizationManager.GetKeyValue(ReadyKey);

    /// <summary>
    /// Opens a screen in place of all others or, if the game has none of that name yet, says at the button that it is closed.
    /// </summary>
    /// <param name="p_screenName">What it opens.</param>
    /// <param name="p_button">Where it says so.</param>
    /// <param name="p_nameKey">What the player calls it.</param>
    public static void Open(E_ScreenName p_screenName, Node p_button, string p_nameKey)
    {
        var screensManager = ScreensManager.Instance;
        if (screensManager.HasScreen(p_screenName))
        {
            if (!screensManager.AreAllScreensClosed)
            {
                screensManager.CloseAllScreens();
            }

            screensManager.ShowScreen(p_screenName);
        }
        else
        {
            SayLocked(p_button, p_nameKey);
        }
    }

    public static void SayLocked(Node p_button, string p_nameKey) => TooltipManager.Instance.ShowTooltip(
        LocalizationManager.GetKeyValue("feature_locked", ("{feature}", LocalizationManager.GetKeyValue(p_nameKey))), p_button);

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
        IsLocked = !ScreensManager.Instance.HasScreen(screenName);
        Badge = !IsLocked && NotificationManager.IsLit(zone) ? "!" : null;
        Timer = IsLocked ? null : TimerText;
        IsInteractable = IsLocked || !RestsMeanwhile || Countdown?.Invoke() is not > 0;
    }
}
