namespace Velmora;

/// <summary>The pictures and texts that change with the state of a button.</summary>
public sealed record MultiTargetButtonGraphics(IReadOnlyList<Node> targetImageList, IReadOnlyList<Label> targetTextList);

/// <summary>A button made of several pictures and texts, all of which darken and fade with its state.</summary>
public abstract class MultiTargetButton : TweenButton
{
    private const double FADE_SECONDS = 0.1;
    private const double DISABLED_TEXT_OPACITY = 0.6;

    private static readonly State normal = new(Brightness: 1, Opacity: 1);
    private static readonly State pressed = new(Brightness: 0.78, Opacity: 1);
    private static readonly State disabled = new(Brightness: 0.78, Opacity: 0.5);

    private State shown = normal;
    private State target = normal;
    private Motion? fade;

    protected MultiTargetButtonGraphics _targetGraphics { get; init; } = new([], []);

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
        var state = !IsInteractable ? disabled : IsPressed ? pressed : normal;
        if (state == target)
        {
            return;
        }

        var start = shown;
        target = state;
        fade?.Stop();
        fade = Animate(0, 1, p_instant ? 0 : FADE_SECONDS, share => Show(State.Between(start, state, share)), Ease.Linear);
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

        foreach (var text in _targetGraphics.targetTextList)
        {
            text.Opacity = double.Lerp(DISABLED_TEXT_OPACITY, 1, (p_state.Opacity - disabled.Opacity) / (1 - disabled.Opacity));
        }
    }

    private readonly record struct State(double Brightness, double Opacity)
    {
        public static State Between(State p_start, State p_end, double p_share) => new(
            double.Lerp(p_start.Brightness, p_end.Brightness, p_share),
            double.Lerp(p_start.Opacity, p_end.Opacity, p_share));
    }
}
