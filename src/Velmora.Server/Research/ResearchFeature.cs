namespace Velmora.Server.Research;

internal static class ResearchFeature
{
    public static readonly Feature Feature = new()
    {
        Requests =
        [
            new("research_overview", Laboratory.List),
            new("research_perform", Laboratory.Perform, ResearchPoints, Cash),
            new("research_buy_points", PointsShop.Buy, ResearchPoints, Cash, Gold),
        ],
    };
}
