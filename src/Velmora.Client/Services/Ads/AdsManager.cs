namespace Velmora.Managers;

/// <summary>Where the player can watch something for a reward.</summary>
public enum E_AdPlacement { goldmachine, jail, casino, quests }

/// <summary>
/// Where other devices play a film before a reward, this one has none to play: the player waits as long, and has earned it. He may
/// also go before, without it. Whatever comes of the reward is for the caller to do.
/// </summary>
public sealed partial class AdsManager : Node
{
    private const int SECONDS = 10;
    private const int WORDS = 5;

    private readonly Label message, timeLeft;
    private readonly ProgressBar bar;
    private readonly RoutineHandle showing = new();

    private Action<bool>? closed;
    private E_AdPlacement placement;

    public static AdsManager Instance { get; private set; } = null!;

    /// <param name="p_placement">What for.</param>
    /// <param name="p_closed">Hears at the end whether the reward is earned.</param>
    public void ShowAd(E_AdPlacement p_placement, Action<bool> p_closed)
    {
        if (IsActive)
        {
            return;
        }

        Log.Info($"[ADs Manager] {p_placement}");
        (placement, closed, IsActive, Opacity) = (p_placement, p_closed, true, 1);
        AudioManager.MuteMasterAudio(true);
        message.Text = LocalizationManager.GetKeyValue($"ad_break_{Stage.Device.Chance.Next(WORDS) + 1}");
        this.FadeFrom(0, 0.3);
        Run(C_Wait(), showing, IfRunning.Replace);
    }

    protected override void OnCreated() => Instance = this;

    private async Routine C_Wait()
    {
        for (var left = SECONDS; left > 0; left--)
        {
            timeLeft.Text = Notation.ShortDate(left);
            bar.Share = 1 - (double)left / SECONDS;
            await Wait.Seconds(1);
        }

        Close(p_isEarned: true);
    }

    private void Close(bool p_isEarned)
    {
        showing.Stop();
        IsActive = false;
        AudioManager.MuteMasterAudio(false);
        if (p_isEarned)
        {
            EventsManager.LogAdView(placement);
        }

        closed?.Invoke(p_isEarned);
    }
}
