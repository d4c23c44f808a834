namespace Velmora.Engine;

/// <summary>A way through points, which is gone at an even speed.</summary>
public sealed class Route
{
    private const int StepsEach = 16;

    private readonly Point[] _steps;
    private readonly double[] _lengths;
    private readonly int _stepsEach;

    private Route(Point[] steps, int stepsEach)
    {
        (_steps, _stepsEach) = (steps, stepsEach);
        _lengths = new double[steps.Length];
        for (var i = 1; i < steps.Length; i++)
        {
            _lengths[i] = _lengths[i - 1] + (steps[i] - steps[i - 1]).Length;
        }
    }

    public double Length => _lengths[^1];

    /// <summary>Straight from point to point.</summary>
    public static Route Straight(params Point[] points) => new(points, stepsEach: 1);

    /// <summary>Round through all points.</summary>
    public static Route Round(params Point[] points)
    {
        var steps = new List<Point> { points[0] };
        for (var i = 1; i < points.Length; i++)
        {
            var (before, start, end) = (points[Math.Max(i - 2, 0)], points[i - 1], points[i]);
            var after = points[Math.Min(i + 1, points.Length - 1)];
            steps.AddRange(Curve(start, start + (end - before) * (1 / 6.0), end - (after - start) * (1 / 6.0), end));
        }

        return new Route([.. steps], StepsEach);
    }

    /// <summary>The place after this share of the length.</summary>
    public Point At(double share)
    {
        var length = share * Length;
        var next = Math.Clamp(StepAfter(length), 1, _steps.Length - 1);
        var step = _lengths[next] - _lengths[next - 1];
        return step == 0
            ? _steps[next]
            : Point.Between(_steps[next - 1], _steps[next], (length - _lengths[next - 1]) / step);
    }

    /// <summary>How many of its points lie behind, the first one included.</summary>
    internal int PointsPassed(double share) =>
        share >= 1 ? (_steps.Length - 1) / _stepsEach + 1 : (StepAfter(share * Length) - 1) / _stepsEach + 1;

    private static IEnumerable<Point> Curve(Point start, Point leaving, Point arriving, Point end) =>
        Enumerable.Range(1, StepsEach).Select(step =>
        {
            var share = (double)step / StepsEach;
            var rest = 1 - share;
            return start * (rest * rest * rest) + leaving * (3 * rest * rest * share)
                + arriving * (3 * rest * share * share) + end * (share * share * share);
        });

    /// <summary>The first step that lies further than this.</summary>
    private int StepAfter(double length)
    {
        var found = Array.BinarySearch(_lengths, length);
        return found >= 0 ? found + 1 : ~found;
    }
}
