using Velmora.Art.CasinoHall;

namespace Velmora.Managers;

/// <summary>Hangs over the wheel. Each stud takes it along a little way before it snaps back.</summary>
public sealed class WheelPointer(FortuneWheelView p_wheel) : Image(new CentredLook(FortuneWheel.Pointer))
{
    private const double REACH = 8;
    private const double FARTHEST = 32;
    private const double SNAP_SPEED = 500;

    protected override void OnFrame()
    {
        var way = p_wheel.Angle % FortuneWheelView.SEGMENT;
        Turn = way < REACH ? -way / REACH * FARTHEST : Math.Min(0, Turn + SNAP_SPEED * Delta);
    }
}
