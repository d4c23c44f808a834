namespace Velmora;

/// <summary>Spins its parent about the upright axis, as a coin on its edge.</summary>
public sealed class Rotate : Node
{
    private const double DEGREES_PER_SECOND = 100;

    private double angle;

    protected override void OnFrame()
    {
        angle += DEGREES_PER_SECOND * Delta;
        Parent!.ScaleX = Math.Cos(angle * Math.PI / 180);
    }
}
