namespace Velmora.Empire;

/// <summary>A way through the streets, on the right side of each, in steps of a few cells.</summary>
public sealed class CarRoute
{
    private const int PERIOD = CityPlan.BLOCK_SIZE + CityPlan.STREET_WIDTH;
    private const int STEPS_EACH = 5;
    private const double LANE = 0.32;

    private readonly List<(double X, double Y)> places = [];
    private readonly List<string> views = [];

    /// <param name="p_crossings">Those where it begins, may turn and ends.</param>
    public CarRoute((int X, int Y)[] p_crossings)
    {
        for (var i = 1; i < p_crossings.Length; i++)
        {
            var (start, end) = (PlaceOf(p_crossings, i - 1), PlaceOf(p_crossings, i));
            for (var step = 0; step < STEPS_EACH; step++)
            {
                var share = (double)step / STEPS_EACH;
                places.Add((start.X + (end.X - start.X) * share, start.Y + (end.Y - start.Y) * share));
                views.Add(ViewOf(DirectionOf(p_crossings, i)));
            }
        }

        places.Add(PlaceOf(p_crossings, p_crossings.Length - 1));
        Path = Route.Straight([.. places.Select(place => CityGrid.Place(place.X, place.Y))]);
    }

    public Route Path { get; }

    public int Steps => views.Count;

    /// <summary>From which side one sees the car from this step on.</summary>
    public string ViewFrom(int p_step) => views[p_step];

    public bool TurnsAfter(int p_step) => p_step < Steps - 1 && views[p_step + 1] != views[p_step];

    /// <summary>In the middle of its lane, also where it turns from one street into another.</summary>
    private static (double X, double Y) PlaceOf((int X, int Y)[] p_crossings, int p_index)
    {
        var arriving = DirectionOf(p_crossings, Math.Max(1, p_index));
        var leaving = DirectionOf(p_crossings, Math.Min(p_crossings.Length - 1, p_index + 1));
        var sideways = arriving.X == 0 ? arriving.Y : leaving.Y;
        var downwards = arriving.X == 0 ? leaving.X : arriving.X;
        var street = -(CityPlan.BLOCK_SIZE + CityPlan.STREET_WIDTH) / 2.0;
        var (x, y) = p_crossings[p_index];
        return (street + x * PERIOD - sideways * LANE, street + y * PERIOD + downwards * LANE);
    }

    private static (int X, int Y) DirectionOf((int X, int Y)[] p_crossings, int p_index) => (
        Math.Sign(p_crossings[p_index].X - p_crossings[p_index - 1].X),
        Math.Sign(p_crossings[p_index].Y - p_crossings[p_index - 1].Y));

    private static string ViewOf((int X, int Y) p_direction) => p_direction switch
    {
        (> 0, _) => "bottom_right",
        (< 0, _) => "top_left",
        (_, > 0) => "bottom_left",
        _ => "top_right",
    };
}
