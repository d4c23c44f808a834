using Velmora.Empire;

namespace Velmora.Tests;

/// <summary>Cars on the streets of the city.</summary>
public sealed class TrafficTests : IDisposable
{
    private readonly OfflineGame _game = new();

    private static CarRouteDoPathManager[] Driving =>
        [.. EmpireSceneManager.Instance.map.Children.OfType<CarRouteDoPathManager>().Where(route => route.IsDriving)];

    [Fact]
    public void FiveDifferentCarsDriveInSightAlsoIfNobodyTouchesAnything()
    {
        var kinds = new HashSet<int>();
        for (var second = 0; second < 90; second++)
        {
            _game.Driver.Wait(1);
            var cars = Driving.Select(route => route.Car).ToHashSet();
            Assert.Equal(5, cars.Count);
            Assert.Contains(Driving, route => route.Opacity == 1);
            kinds.UnionWith(cars);
        }

        Assert.True(kinds.Count > 5);
    }

    public void Dispose() => _game.Dispose();
}
