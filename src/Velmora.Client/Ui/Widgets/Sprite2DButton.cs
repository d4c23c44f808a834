namespace Utility.GraphicalUtilities;

/// <summary>A round button on the map: it grows under the finger.</summary>
public class Sprite2DButton : Pressable
{
    private const double PRESSED_SCALE = 1.2;
    private const double SECONDS = 0.2;

    private Motion? tween;

    protected override bool Covers(double p_x, double p_y) =>
        Math.Pow(p_x / Width - 0.5, 2) + Math.Pow(p_y / Height - 0.5, 2) <= 0.25;

    protected override void OnPointerDown(Touch p_touch)
    {
        base.OnPointerDown(p_touch);
        AnimateScale(PRESSED_SCALE);
    }

    protected override void OnPointerUp(Touch p_touch)
    {
        base.OnPointerUp(p_touch);
        AnimateScale(1);
    }

    private void AnimateScale(double p_scale)
    {
        tween?.Stop();
        tween = ScaleTo(p_scale, SECONDS);
    }
}
