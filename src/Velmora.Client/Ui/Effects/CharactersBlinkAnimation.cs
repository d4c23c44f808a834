namespace Velmora;

/// <summary>The closed eyelids of a drawn character. They lie over the open eyes and show for a moment now and then.</summary>
public sealed class CharactersBlinkAnimation : Image
{
    private static readonly double blinkSpeed = 0.1;
    private static readonly double minBlinkWwaitingTime = 1.6;
    private static readonly double maxBlinkWaitingTime = 4.5;

    private readonly RoutineHandle blinkHandle = new();

    private Motion? blinkAnimationTween;

    public CharactersBlinkAnimation(Look p_eyelids)
        : base(p_eyelids) => (Opacity, IsTouchable) = (0, false);

    protected override void OnEnabled()
    {
        blinkAnimationTween ??= FadeTo(1, blinkSpeed, Ease.OutCubic).BackAndForth(times: 2).Prepared();
        Run(C_Blink(), blinkHandle, IfRunning.Replace);
    }

    protected override void OnDisabled() => blinkHandle.Stop();

    private async Routine C_Blink()
    {
        while (true)
        {
            await Wait.Seconds(
                double.Lerp(minBlinkWwaitingTime, maxBlinkWaitingTime, Stage.Device.Chance.NextDouble()));
            blinkAnimationTween?.Restart();
        }
    }
}
