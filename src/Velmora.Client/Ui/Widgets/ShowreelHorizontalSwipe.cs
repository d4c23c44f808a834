namespace Velmora.Managers;

/// <summary>Notices swipes over all that it contains.</summary>
public sealed class ShowreelHorizontalSwipe : Node
{
    private const double SHORTEST_SWIPE = 100;

    public ShowreelHorizontalSwipe() => StopsTouches = true;

    public required IHorizontalSwipeable target { get; init; }

    protected override bool OnBeginDrag(Touch p_touch) => Math.Abs(p_touch.Way.X) > Math.Abs(p_touch.Way.Y);

    protected override void OnEndDrag(Touch p_touch)
    {
        if (Math.Abs(p_touch.Way.X) > SHORTEST_SWIPE)
        {
            target.SlideShowreel(p_touch.Way.X < 0 ? 1 : 0);
        }
    }
}
