namespace Velmora;

/// <summary>The box of a tooltip, as large as what is in it.</summary>
public sealed class TooltipBalloon : Column
{
    private const double SHOW_TIME = 0.18;

    public TooltipBalloon(Node[] p_content) =>
        (Padding, Gap, StopsTouches, Children) = ((36, 28), 16, true, p_content);

    /// <param name="p_x">From its left edge.</param>
    /// <param name="p_isBelow">Whether it lies below what it explains.</param>
    public void PointAt(double p_x, bool p_isBelow)
    {
        Look = new SkinLook(new Skin.TooltipCard(p_x, p_isBelow));
        Pivot = (Math.Clamp(p_x / Width, 0, 1), p_isBelow ? 1 : 0);
    }

    public void Open() => Together(ScaleFrom(0.6, SHOW_TIME, Ease.OutBack), FadeFrom(0, SHOW_TIME));

    public void Close()
    {
        IsTouchable = false;
        FadeTo(0, seconds: 0.1).Then(Destroy);
    }
}
