namespace Velmora.Managers;

/// <summary>The dark between two scenes.</summary>
public sealed class ScreenTransitionManager : Node
{
    public const double SECONDS = 0.5;

    private Motion screenTransitionSequence = null!;

    public ScreenTransitionManager() =>
        (Look, Opacity, IsVisible, StopsTouches, FillsWindow) = (new Fill(Palette.Ink), 0, false, true, true);

    public void RunFadeInTransition() => screenTransitionSequence.PlayForward();

    /// <summary>Also from halfway.</summary>
    public void RunFadeOutTransition() => screenTransitionSequence.PlayBackwards();

    /// <summary>
    /// Changes what is on the screen while it is dark, and ends when it begins to get light: as soon as the scene has something to show.
    /// </summary>
    public async Routine C_Change(Action p_change)
    {
        RunFadeInTransition();
        await Wait.Seconds(SECONDS);
        p_change();
        await Wait.Frame;
        await Wait.Until(() => GameSceneManager.Instance.CurrentScene is null or { IsReady: true });
        RunFadeOutTransition();
    }

    protected override void OnCreated() => screenTransitionSequence = Together(
        Call(isDarkening => IsVisible = isDarkening), FadeTo(1, SECONDS, Ease.InOutSine)).Prepared();
}
