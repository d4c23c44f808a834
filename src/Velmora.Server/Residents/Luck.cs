namespace Velmora.Server.Residents;

/// <summary>
/// Chance that needs no memory: the same question has the same answer, tomorrow and after a restart. So the server knows
/// how residents fare without ever having played for them.
/// </summary>
public readonly record struct Luck(ulong Seed)
{
    /// <summary>From 0 to 1.</summary>
    public double Share => (Mix(Seed) >> 11) * (1.0 / (1UL << 53));

    /// <summary>Luck in something of its own.</summary>
    public Luck In(long what) => new(Mix(Seed ^ Mix((ulong)what + 0x9E3779B97F4A7C15)));

    public Luck In(string what) => In(what.Aggregate(17L, (sum, letter) => (sum * 31) + letter));

    public double Between(double least, double most) => least + (most - least) * Share;

    public T Of<T>(IReadOnlyList<T> choices) => choices[(int)(Share * choices.Count)];

    private static ulong Mix(ulong x)
    {
        x = (x ^ (x >> 30)) * 0xBF58476D1CE4E5B9;
        x = (x ^ (x >> 27)) * 0x94D049BB133111EB;
        return x ^ (x >> 31);
    }
}
