using Velmora.Art.Quarters.Port;
using Velmora.Server.Tables;

namespace Velmora.Tests;

public sealed class PortPlanTests
{
    /// <summary>The helicopter would land beside them.</summary>
    [Fact]
    public void PlacesAreWhereTheyAreDrawn()
    {
        Assert.Equal(PortQuarter.DepotYards.Select(yard => (yard.X, yard.Y)), PortPlan.Yards);
        var places = new Economy(Path.Combine(AppContext.BaseDirectory, "assets", "economy")).Crimes.Places.Values;
        Assert.Equal(
            PortQuarter.Places.Select(place => (place.Building, place.X, place.Y)).Order(),
            places.Select(place => ($"{place.Type}", place.X, place.Y)).Order());
    }
}
