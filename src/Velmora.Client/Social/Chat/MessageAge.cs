namespace Velmora.Utility.UI;

/// <summary>How long ago something was written. It stays right while it can be seen.</summary>
public sealed class MessageAge : Label
{
    private const int MINUTE = 60;

    private DateTime? since;

    public MessageAge()
        : base("", Letters.Hint with { Size = 28 })
    {
    }

    /// <summary>Nothing while it is on its way.</summary>
    public DateTime? Since
    {
        set
        {
            since = value;
            UpdateTimer();
        }
    }

    protected override void OnCreated() => WhileEnabled(GameManager.OnTimersUpdate, UpdateTimer);

    private void UpdateTimer() => Text = since is { } time ? Describe((int)(SO_Chat.Now - time).TotalSeconds) : "...";

    private static string Describe(int p_seconds) => p_seconds < MINUTE
        ? LocalizationManager.GetKeyValue("time_right_now")
        : LocalizationManager.GetKeyValue("time_ago", ("{time}", Notation.SingleShortDate(p_seconds)));
}
