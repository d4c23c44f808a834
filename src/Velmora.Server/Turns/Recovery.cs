namespace Velmora.Server.Turns;

/// <summary>What is spent and comes back by itself, one after the other.</summary>
/// <param name="Whole">When all of it is back.</param>
/// <param name="Each">How long one takes.</param>
internal readonly record struct Recovery(DateTime Whole, TimeSpan Each)
{
    public int Missing(DateTime now) => Math.Max(0, (int)Math.Ceiling((Whole - now - Countdown.Slack) / Each));

    public Countdown Next(DateTime now) => new(Whole - Math.Max(0, Missing(now) - 1) * Each);

    /// <returns>When all is back after so many more are spent.</returns>
    public DateTime Spend(int amount, DateTime now) => (Whole > now ? Whole : now) + amount * Each;
}
