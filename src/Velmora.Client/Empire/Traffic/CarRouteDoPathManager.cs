using Velmora.Art;

namespace Velmora.Empire;

/// <summary>One route and, while it is driven, the car on it.</summary>
public sealed class CarRouteDoPathManager : Node
{
    private const double LEAST_SECONDS = 6.5;
    private const double MOST_SECONDS = 9;
    private const double FADE_SECONDS = 0.6;
    private const double SLOW_DOWN = 0.8;

    /// <summary>All cars move in the same frames, and in some of them smoke does, too: the others have nothing to paint.</summary>
    private const double STEP_SECONDS = BuildingParticles.SLOW / 2;

    private readonly CarRoute route;

    private double seconds, share;
    private int step;

    public CarRouteDoPathManager(CarRoute p_route)
    {
        route = p_route;
        (Width, Height, IsActive, IsTouchable) = (1, 1, false, false);
    }

    /// <summary>Told when the car is gone.</summary>
    public required Action Finished { get; init; }

    /// <summary>The number of its kind; 0 while the route is free.</summary>
    public int Car { get; private set; }

    public bool IsDriving => Car > 0;

    public void Drive(int p_car)
    {
        (Car, IsActive, Opacity, share) = (p_car, true, 0, 0);
        seconds = LEAST_SECONDS + (MOST_SECONDS - LEAST_SECONDS) * Stage.Device.Chance.NextDouble();
        Reach(0);
    }

    protected override void OnFrame()
    {
        if (!Stage.IsTimeFor(STEP_SECONDS))
        {
            return;
        }

        share += STEP_SECONDS / seconds * (route.TurnsAfter(step) ? SLOW_DOWN : 1);
        if (share >= 1)
        {
            (Car, IsActive) = (0, false);
            Finished();
            return;
        }

        Position = route.Path.At(share);
        if ((int)(share * route.Steps) is var reached && reached > step)
        {
            Reach(reached);
        }

        // It comes out of the dark and leaves into it.
        var light = STEP_SECONDS / FADE_SECONDS;
        Opacity = Math.Clamp(Opacity + (step < route.Steps - 1 ? light : -light), 0, 1);
    }

    /// <summary>It turns with the road.</summary>
    private void Reach(int p_step)
    {
        step = p_step;
        Position = route.Path.At(share);
        Order = -Y;
        Look = new PictureLook(Catalogue.Find($"car_{Car}_{route.ViewFrom(step)}"), BoxWidth: 1, BoxHeight: 1);
    }
}
