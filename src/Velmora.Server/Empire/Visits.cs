namespace Velmora.Server.Empire;

/// <summary>What a visitor sees of a city.</summary>
internal static class Visits
{
    public static Json Show(Turn turn)
    {
        var city = turn.PlayerNamed(turn.Text("username")).City;
        return new Json
        {
            ["buildings"] =
            [
                .. city.Buildings.Select(building => new Json
                {
                    ["type"] = building.Type,
                    ["level"] = building.Level,
                    ["x"] = building.X,
                    ["y"] = building.Y,
                    ["producing"] = building.Production.IsRunning(turn.Now) ? 1 : 0,
                }),
            ],
            ["areas"] = [.. city.Lots.Select(lot => new Json { ["area"] = lot })],
        };
    }
}
