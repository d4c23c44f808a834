namespace Velmora.Server.Residents;

internal static class ResidentsFeature
{
    public static readonly Feature Feature = new()
    {
        Requests = [new(Life.LookIn, Life.GoOn) { By = Asker.Clock }],
        Begin = Life.Begin,
    };
}
