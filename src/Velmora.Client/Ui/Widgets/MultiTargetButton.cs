namespace Velmora;

/// <summary>The pictures and texts that change with the state of a button.</summary>
public sealed record MultiTargetButtonGraphics(IReadOnlyList<Node> targetImageList, IReadOnlyList<Label> targetTextList);

/// <summary>A button made of several pictures and texts, all of which darken and fade with its state.</summary>
public class MultiTargetButton : TweenButton
{
    private const double FadeSeconds = 0.1;
    private const double DisabledTextOpacity = 0.6;

    private static readonly State Normal = new(Brightness: 1, Opacity: 1);
    private static readonly State Pressed = new(Brightness: 0.78, Opacity: 1);
    private static readonly State Disabled = new(Brightness: 0.78, Opacity: 0.5);

    private State _shown = Normal;
    private Motion? _fade;

    public required MultiTargetButtonGraphics _targetGraphics { get; init; }

    protected override void OnStarted() => DoStateTransition(instant: true);

    protected override void ShowState()
    {
        if (IsEnabled)
        {
            DoStateTransition(instant: false);
        }
    }

    private void DoStateTransition(bool instant)
    {
        var (start, end) = (_shown, !IsInteractable ? Disabled : IsPressed ? Pressed : Normal);
        _fade?.Stop();
        _fade = Animate(0, 1, instant ? 0 : FadeSeconds, share => Show(State.Between(start, end, share)), Ease.Linear);
        foreach (var text in _targetGraphics.targetTextList)
        {
            text.FadeTo(IsInteractable ? 1 : DisabledTextOpacity, FadeSeconds);
        }
    }

    private void Show(State p_state)
    {
        _shown = p_state;
        var grey = (byte)Math.Round(p_state.Brightness * 255);
        foreach (var image in _targetGraphics.targetImageList)
        {
            image.Tint = grey == byte.MaxValue ? null : Tint.Colour(new SKColor(grey, grey, grey));
            image.Opacity = p_state.Opacity;
        }
    }

    private readonly record struct State(double Brightness, double Opacity)
    {
        public static State Between(State start, State end, double share) => new(
            double.Lerp(start.Brightness, end.Brightness, share),
            double.Lerp(start.Opacity, end.Opacity, share));
    }
}
