namespace Velmora.Server.Guidance;

internal static class GuidanceFeature
{
    public static readonly Feature Feature = new() { Watch = Deeds.Count };
}
