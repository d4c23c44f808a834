namespace Velmora;

/// <summary>A light band that slides across its parent, again and again. The parent's mask keeps it inside.</summary>
public sealed class ShineEffect : Node
{
    private const double USUAL_FINAL_POSITION = 260;
    private const double STEP_SECONDS = 2;

    private Motion? sequence;

    public ShineEffect()
    {
        (Width, Opacity, IsTouchable) = (120, 0, false);
        Look = new SkinLook(new Skin.Shine());
    }

    /// <summary>Starts it, or starts it again.</summary>
    public void Init(double p_finalAnchorPos = USUAL_FINAL_POSITION)
    {
        sequence ??= Together(
            MoveXTo(p_finalAnchorPos, 2 * STEP_SECONDS, Ease.InOutQuad),
            InOrder(FadeTo(0.5, STEP_SECONDS, Ease.InOutQuad), FadeTo(0, STEP_SECONDS, Ease.InOutQuad)))
            .Repeated();
        sequence.Restart();
    }

    public void StopSequence() => sequence?.Rewind();
}
