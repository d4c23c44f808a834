namespace Velmora;

/// <summary>How many points there are for coming and for gold.</summary>
public static class VipPoints
{
    private const int FIRST_DAY = 20;
    private const int MORE_EACH_DAY = 20;
    private const int MAX_DAILY_POINTS = 200;

    public static readonly IReadOnlyList<(int Points, int Gold)> Packs = [(100, 50), (1000, 500), (5000, 2500)];

    /// <param name="p_streak">The days in a row before that one.</param>
    public static int OfDay(int p_streak) => Math.Min(MAX_DAILY_POINTS, FIRST_DAY + MORE_EACH_DAY * p_streak);
}
