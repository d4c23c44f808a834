namespace Velmora.Art.Quarters.Desert;

/// <summary>
/// One area of the city of games with its ten stages. Its picture has its origin in the area's back corner; areas further down
/// the map stand in front.
/// </summary>
public sealed class CityArea
{
    /// <summary>A side.</summary>
    internal const double Cells = 7;

    /// <summary>In cells from the back corner, along the promenade; the last one is the boss's.</summary>
    private static readonly Point[] Stages =
    [
        (0.95, 6.25), (2.65, 6.25), (4.35, 6.25), (6.15, 6.15), (6.25, 4.45),
        (6.25, 2.75), (6.2, 1.05), (4.85, 2.2), (4.75, 3.85), (3, 4.75),
    ];

    internal CityArea(int number, int column, int row, SKColor paving, Action<Site> attraction)
    {
        Number = number;
        Corner = (column * GamblersCity.Step, row * GamblersCity.Step, 0);
        View = new Picture($"city_area_{number}", painter => AreaGround.Draw(new Site(painter), number, paving, attraction));
    }

    public int Number { get; }

    public Picture View { get; }

    /// <summary>Its back corner on the map.</summary>
    public Spot Corner { get; }

    /// <summary>The middle of its ground on the map.</summary>
    public Point Middle => At(Cells / 2, Cells / 2);

    /// <summary>The corners of its ground on the map: what can be tapped.</summary>
    public Point[] Outline => [At(0, 0), At(Cells, 0), At(Cells, Cells), At(0, Cells)];

    /// <summary>Where the marker of a stage stands on the map, from the first to the tenth, the boss's.</summary>
    public Point StageAt(int stage) => At(Stages[stage - 1].X, Stages[stage - 1].Y);

    /// <summary>The dots of the way to a stage from the one before it.</summary>
    public IEnumerable<Point> PathTo(int stage)
    {
        if (stage == 1)
        {
            return [];
        }

        var (start, end) = (StageAt(stage - 1), StageAt(stage));
        return new[] { 0.36, 0.5, 0.64 }.Select(share => start + ((end.X - start.X) * share, (end.Y - start.Y) * share));
    }

    private Point At(double x, double y) => new Spot(Corner.X + x, Corner.Y + y);
}
