namespace Velmora.Managers;

/// <summary>Notices swipes over all that it contains.</summary>
public sealed class ShowreelHorizontalSwipe : Node
{
    private const double ShortestSwipe = 100;

    public ShowreelHorizontalSwipe() => StopsTouches = true;

    public required IHorizontalSwipeable target { get; init; }

    protected override bool OnBeginDrag(Touch touch) => Math.Abs(touch.Way.X) > Math.Abs(touch.Way.Y);

    protected override void OnEndDrag(Touch touch)
    {
        if (Math.Abs(touch.Way.X) > ShortestSwipe)
        {
            target.SlideShowreel(touch.Way.X < 0 ? 1 : 0);
        }
    }
}
