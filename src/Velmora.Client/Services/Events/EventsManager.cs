using System.Globalization;
using System.Text;

namespace Velmora.Managers;

/// <summary>
/// Notes how the player gets on, in a file beside the other data. It is the player's own: nothing of it is sent, and the
/// settings switch it off.
/// </summary>
public static class EventsManager
{
    private const string FILE = "events.log";
    private const string IS_OFF = "EventsAreOff";
    private const int MILESTONE_OF_POWER = 30_000;

    public static bool IsOn
    {
        get => !Game.Device.Preferences.Has(IS_OFF);
        set
        {
            if (value)
            {
                Game.Device.Preferences.Delete(IS_OFF);
            }
            else
            {
                Game.Device.Preferences.Set(IS_OFF, 1);
            }
        }
    }

    /// <param name="p_step">Such as "get_user_inventory".</param>
    public static void LoadingStep(string p_step) => Note($"loading_step_{p_step}");

    public static void GameStartLoadTime(double p_seconds) =>
        Note("game_start_load_time", $"load_time={p_seconds.ToString("0.0", CultureInfo.InvariantCulture)}");

    /// <summary>Once on this machine.</summary>
    public static void LogReach30KCP(int p_power)
    {
        if (p_power >= MILESTONE_OF_POWER)
        {
            NoteOnce("Reach30KCP", "Reach30KCP");
        }
    }

    /// <summary>Once on this machine.</summary>
    public static void JoinClanFirstTime() => NoteOnce("JoinClanFirstTime", "JoinedClan");

    public static void TutorialCompleted() => Note("tutorial_complete", "success=1");

    public static void FiveStarsReview() => Note("FiveStarsReview");

    public static void LogAdView(E_AdPlacement p_placement) => Note("ad_view", $"placement={p_placement}");

    public static void LogPurchase(string p_package) => Note("purchase", $"package_name={p_package}");

    /// <summary>What the server asks to note.</summary>
    public static void NoteForServer(string p_event)
    {
        if (p_event.Length > 0)
        {
            Note(p_event);
        }
    }

    private static void NoteOnce(string p_preference, string p_event)
    {
        if (!Game.Device.Preferences.Has(p_preference))
        {
            Game.Device.Preferences.Set(p_preference, 1);
            Note(p_event);
        }
    }

    private static void Note(string p_event, string p_details = "")
    {
        if (!IsOn)
        {
            return;
        }

        var time = Game.Device.Clock.GetLocalNow().ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
        var line = $"{time} {p_event.ReplaceLineEndings(" ")} {p_details}".TrimEnd();
        try
        {
            File.AppendAllText(Path.Combine(Game.Device.DataFolder, FILE), line + Environment.NewLine, Encoding.UTF8);
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"[EventsManager] {problem.Message}");
        }
    }
}
