namespace Velmora.Managers;

/// <summary>The dark between two scenes.</summary>
public sealed class ScreenTransitionManager : Node
{
    private Motion _screenTransitionSequence = null!;

    public ScreenTransitionManager() =>
        (Look, Opacity, IsVisible, StopsTouches) = (new Fill(Palette.Ink), 0, false, true);

    public void RunFadeInTransition() => _screenTransitionSequence.PlayForward();

    /// <summary>Also from halfway.</summary>
    public void RunFadeOutTransition() => _screenTransitionSequence.PlayBackwards();

    protected override void OnCreated() => _screenTransitionSequence = Together(
        Call(isDarkening => IsVisible = isDarkening), FadeTo(1, seconds: 0.5, Ease.InOutSine)).Prepared();
}
