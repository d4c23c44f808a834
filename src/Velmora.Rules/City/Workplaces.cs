namespace Velmora;

/// <summary>The places for other players' gangsters in a building.</summary>
public static class Workplaces
{
    public const int COUNT = 4;

    /// <summary>What a friend needs to be sent there.</summary>
    public const int LEAST_CORVANE_POWER = 50_000;

    /// <summary>The place above it in the same column, if there is one. Nobody works there under an empty chair.</summary>
    public static int? Above(int p_place) => p_place % 2 == 0 ? p_place - 1 : null;
}
