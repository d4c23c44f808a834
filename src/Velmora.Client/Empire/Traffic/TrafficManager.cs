namespace Velmora.Empire;

/// <summary>
/// Life on the streets round the player's land: always a few cars, each of a kind of its own on a route of its own.
/// </summary>
public sealed class TrafficManager(Node p_map) : Node
{
    private const int MAX_NUMBER_OF_CARS = 5;
    private const int KINDS_OF_CARS = 14;

    /// <summary>
    /// From crossing to crossing; no two share a lane. The player's first land lies between (0, 0) and (1, 1).
    /// </summary>
    private static readonly (int X, int Y)[][] ways =
    [
        [(1, 0), (0, 0), (-1, 0)],
        [(-1, 0), (0, 0), (0, 1)],
        [(0, 1), (0, 0), (0, -1)],
        [(0, -1), (0, 0), (1, 0)],
        [(0, 1), (1, 1), (1, 0)],
        [(1, 0), (1, 1), (1, 2)],
        [(2, 1), (1, 1), (0, 1)],
        [(1, 2), (1, 1), (2, 1)],
        [(2, 0), (1, 0), (1, -1)],
        [(-1, 1), (0, 1), (0, 2)],
    ];

    private CarRouteDoPathManager[] routeList = [];

    protected override void OnCreated() =>
        routeList = [.. ways.Select(way => p_map.Add(new CarRouteDoPathManager(new CarRoute(way)) { Finished = SpawnCars }))];

    protected override void OnStarted() => SpawnCars();

    private void SpawnCars()
    {
        while (routeList.Count(route => route.IsDriving) < MAX_NUMBER_OF_CARS)
        {
            var cars = Enumerable.Range(1, KINDS_OF_CARS).Except(routeList.Select(route => route.Car));
            Draw(routeList.Where(route => !route.IsDriving)).Drive(Draw(cars));
        }
    }

    private T Draw<T>(IEnumerable<T> p_from)
    {
        var all = p_from.ToArray();
        return all[Stage.Device.Chance.Next(all.Length)];
    }
}
