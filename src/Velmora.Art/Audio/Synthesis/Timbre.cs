namespace Velmora.Art.Audio.Synthesis;

/// <summary>What things are made of, for Voice.Ring.</summary>
public static class Timbre
{
    /// <summary>Tuned, and struck with a soft mallet.</summary>
    public static readonly Mode[] Bar = [(1, 1, 1), (3.98, 0.22, 0.22), (9.9, 0.05, 0.07)];

    /// <summary>The little fork of an electric piano.</summary>
    public static readonly Mode[] Tine =
        [(1, 1, 1), (2, 0.45, 0.5), (3.001, 0.3, 0.35), (4.003, 0.15, 0.25), (7.03, 0.2, 0.08)];

    public static readonly Mode[] Wood = [(1, 1, 1), (2.57, 0.5, 0.6), (4.93, 0.25, 0.4)];

    public static readonly Mode[] Coin =
        [(1, 0.8, 1), (1.73, 1, 0.8), (2.41, 0.7, 0.7), (3.62, 0.4, 0.5), (4.37, 0.25, 0.4)];

    /// <summary>Heavy, soft, warm.</summary>
    public static readonly Mode[] Gold =
        [(1, 1, 1), (2.01, 0.5, 0.8), (2.76, 0.5, 0.6), (5.4, 0.25, 0.4), (8.9, 0.1, 0.2)];

    public static readonly Mode[] Steel =
    [
        (1, 1, 1), (1.007, 0.7, 0.9), (2.76, 0.9, 0.8), (2.79, 0.5, 0.7), (4.2, 0.5, 0.6), (5.4, 0.6, 0.5),
        (8.93, 0.4, 0.35), (13.3, 0.2, 0.2),
    ];

    public static readonly Mode[] Glass = [(1, 1, 1), (2.32, 0.6, 0.7), (4.25, 0.4, 0.5), (6.63, 0.2, 0.3)];

    public static readonly Mode[] Bell =
    [
        (0.5, 0.6, 1), (1, 1, 0.8), (1.19, 0.6, 0.6), (1.5, 0.3, 0.5), (2, 0.7, 0.5), (2.51, 0.3, 0.35),
        (3.01, 0.3, 0.3), (4.1, 0.2, 0.2),
    ];

    /// <summary>Plucked a fifth of the way along.</summary>
    public static readonly Mode[] String = [.. Enumerable.Range(1, 14).Select(OvertoneOfString)];

    public static readonly Mode[] Cymbal = Plate(new Rng(7), count: 36, low: 1, high: 18);

    private static Mode OvertoneOfString(int n) => new(
        n * (1 + n * n * 0.00006),
        Math.Abs(Math.Sin(n * Math.PI * 0.21)) / Math.Pow(n, 0.9),
        1 / (1 + 0.28 * (n - 1)));

    /// <summary>Many unrelated parts between two ratios: plates and cymbals.</summary>
    private static Mode[] Plate(Rng r, int count, double low, double high) =>
    [
        .. Enumerable.Range(0, count).Select(i => new Mode(
            low * Math.Pow(high / low, (i + r.Between(0, 1)) / count),
            r.Between(0.3, 1),
            r.Between(0.5, 1) * (1.1 - 0.7 * i / count))),
    ];
}
