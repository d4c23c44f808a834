namespace Velmora;

/// <summary>The pictures and texts that change with the state of a button.</summary>
public sealed record MultiTargetButtonGraphics(IReadOnlyList<Node> targetImageList, IReadOnlyList<Label> targetTextList);

/// <summary>A button made of several pictures and texts, all of which darken and fade with its state.</summary>
public class MultiTargetButton : TweenButton
{
    private const double FADE_SECONDS = 0.1;
    private const double DISABLED_TEXT_OPACITY = 0.6;

    private static readonly State normal = new(Brightness: 1, Opacity: 1);
    private static readonly State pressed = new(Brightness: 0.78, Opacity: 1);
    private static readonly State disabled = new(Brightness: 0.78, Opacity: 0.5);

    private State shown = normal;
    private Motion? fade;

    public required MultiTargetButtonGraphics _targetGraphics { get; init; }

    protected override void OnStarted() => DoStateTransition(p_instant: true);

    protected override void ShowState()
    {
        if (IsEnabled)
        {
            DoStateTransition(p_instant: false);
        }
    }

    private void DoStateTransition(bool p_instant)
    {
        var (start, end) = (shown, !IsInteractable ? disabled : IsPressed ? pressed : normal);
        fade?.Stop();
        fade = Animate(0, 1, p_instant ? 0 : FADE_SECONDS, share => Show(State.Between(start, end, share)), Ease.Linear);
        foreach (var text in _targetGraphics.targetTextList)
        {
            text.FadeTo(IsInteractable ? 1 : DISABLED_TEXT_OPACITY, FADE_SECONDS);
        }
    }

    private void Show(State p_state)
    {
        shown = p_state;
        var grey = (byte)Math.Round(p_state.Brightness * 255);
        foreach (var image in _targetGraphics.targetImageList)
        {
            image.Tint = grey == byte.MaxValue ? null : Tint.Colour(new SKColor(grey, grey, grey));
            image.Opacity = p_state.Opacity;
        }
    }

    private readonly record struct State(double Brightness, double Opacity)
    {
        public static State Between(State p_start, State p_end, double p_share) => new(
            double.Lerp(p_start.Brightness, p_end.Brightness, p_share),
            double.Lerp(p_start.Opacity, p_end.Opacity, p_share));
    }
}
