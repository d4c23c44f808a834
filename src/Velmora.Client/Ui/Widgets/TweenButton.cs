namespace Velmora.Tweens;

/// <summary>What every button does: it gives way under the finger, is heard, and tells the guidance about its click.</summary>
public class TweenButton : Pressable
{
    /// <summary>A button for which the guidance may wait was clicked.</summary>
    public static readonly Signal<E_GotoButtonName> onButtonWasClicked = new();

    private const double ANIMATION_SECONDS = 0.05;

    private Motion? tween;

    public double animationTargetScale { get; init; } = 0.9;

    /// <summary>After a click it rests for <see cref="disableTimeAfterClick"/>, so that nobody pays twice.</summary>
    public bool disableAfterClick { get; init; }

    public double disableTimeAfterClick { get; init; }

    public E_GotoButtonName gotoButtonName { get; init; }

    public bool mustTriggerEvent { get; init; }

    /// <summary>Whether the back key presses it, too.</summary>
    public bool IsWayOut { get; init; }

    /// <summary>What is heard; a button whose action has a sound of its own says nothing.</summary>
    public string tapSound { get; init; } = "ButtonTap";

    /// <summary>Shows a press without a click.</summary>
    protected void SimulateClickAnimation()
    {
        tween?.Stop();
        Scale = 1;
        tween = ScaleTo(animationTargetScale, ANIMATION_SECONDS).BackAndForth(times: 2);
    }

    protected override void OnEnabled() => Scale = 1;

    protected override void OnDisabled()
    {
        base.OnDisabled();
        tween?.Stop();
        Scale = 1;
    }

    protected override void OnPointerDown(Touch p_touch)
    {
        base.OnPointerDown(p_touch);
        if (IsInteractable)
        {
            AnimateScale(animationTargetScale);
        }
    }

    protected override void OnPointerUp(Touch p_touch)
    {
        base.OnPointerUp(p_touch);
        AnimateScale(1);
    }

    protected override void OnPointerClick(Touch p_touch)
    {
        var wasInteractable = IsInteractable;
        if (wasInteractable && tapSound.Length > 0)
        {
            AudioManager.PlaySound(tapSound);
        }

        base.OnPointerClick(p_touch);
        if (disableAfterClick)
        {
            if (!wasInteractable)
            {
                return;
            }

            IsResting = true;
            After(disableTimeAfterClick, () => IsResting = false);
        }

        if (mustTriggerEvent)
        {
            onButtonWasClicked.Raise(gotoButtonName);
        }
    }

    private void AnimateScale(double p_scale)
    {
        tween?.Stop();
        tween = ScaleTo(p_scale, ANIMATION_SECONDS);
    }
}
