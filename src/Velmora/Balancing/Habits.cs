namespace Velmora.Balancing;

/// <param name="Hours">At which of them the player looks in.</param>
/// <param name="Length">How long the player stays.</param>
/// <param name="Thinks">How long before each move in a fight, in seconds.</param>
/// <param name="GoldForBosses">How much a day goes into recruiting.</param>
/// <param name="Places">In the weekly league, usually.</param>
internal sealed record Habits(
    string Name,
    int[] Hours,
    TimeSpan Length,
    double Thinks = 1,
    int GoldForBosses = 0,
    (int Best, int Worst) Places = default)
{
    public static readonly Habits Newcomer = new("Newcomer", Hours: [8], TimeSpan.FromHours(1));

    public static readonly Habits Eager = new(
        "Eager", Hours: [8, 10, 12, 14, 16, 18, 20, 22], TimeSpan.FromMinutes(10), Thinks: 1, GoldForBosses: 15, Places: (3, 9));

    public static readonly Habits Casual = new(
        "Casual", Hours: [8, 20], TimeSpan.FromMinutes(5), Thinks: 1.5, GoldForBosses: 4, Places: (9, 14));
}
