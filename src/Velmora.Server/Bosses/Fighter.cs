namespace Velmora.Server.Bosses;

/// <summary>A boss or a weapon that somebody owns.</summary>
public sealed class Fighter
{
    public int Level { get; set; } = 1;

    /// <summary>Since this level was reached.</summary>
    public int Experience { get; set; }

    /// <summary>More of the same, to be merged.</summary>
    public int Duplicates { get; set; }

    /// <summary>The share of the defence that fights have cost and nobody has restored yet.</summary>
    public double Wound { get; set; }

    /// <param name="health">What it takes, in per cent.</param>
    public bool IsFit(int health) => (1 - Wound) * 100 >= health;
}
