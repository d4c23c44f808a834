namespace Utility.GraphicalUtilities;

/// <summary>A round button on the map: it grows under the finger.</summary>
public class Sprite2DButton : Pressable
{
    private const double PressedScale = 1.2;
    private const double Seconds = 0.2;

    private Motion? _tween;

    protected override bool Covers(double x, double y) =>
        Math.Pow(x / Width - 0.5, 2) + Math.Pow(y / Height - 0.5, 2) <= 0.25;

    protected override void OnPointerDown(Touch touch)
    {
        base.OnPointerDown(touch);
        AnimateScale(PressedScale);
    }

    protected override void OnPointerUp(Touch touch)
    {
        base.OnPointerUp(touch);
        AnimateScale(1);
    }

    private void AnimateScale(double scale)
    {
        _tween?.Stop();
        _tween = ScaleTo(scale, Seconds);
    }
}
