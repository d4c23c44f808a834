namespace Velmora.Server.Battles;

/// <summary>
/// A fight as it began. It is fought in the player's game; the server keeps what it needs to judge how that says it ended.
/// </summary>
public sealed class Fight
{
    /// <summary>The same series for all kinds of fights.</summary>
    public long Id { get; set; }
    public E_BattleType Type { get; set; }
    public DateTime Began { get; set; }
    public List<Pair> Team { get; set; } = [];
    public List<Rival> Rivals { get; set; } = [];

    /// <summary>How many of each the player may throw.</summary>
    public Dictionary<E_ItemType, int> Boosters { get; set; } = [];
    public Dictionary<E_ItemType, int> Thrown { get; set; } = [];

    /// <summary>What a boss in a tank has at the beginning, from 0 to 1.</summary>
    public float TankLeft { get; set; } = 1;

    /// <summary>Lost ones before this one, against the same rivals: those still have their wounds.</summary>
    public List<Round> Rounds { get; set; } = [];

    /// <summary>Its number if a newcomer is being shown how to fight: then it lasts as long as he likes, and the first one hurts nobody.</summary>
    public int Lesson { get; set; }

    /// <summary>The player's game gives it up a little earlier.</summary>
    public bool IsTooLate(DateTime now) => Lesson == 0 && now >= Began.AddSeconds(BattleLimits.SERVER_TIME_OUT);
}

public sealed record Round(TimeSpan Time, Dictionary<E_ItemType, int> Thrown);

/// <summary>An opposing boss with all that he has, weapon included.</summary>
public readonly record struct Rival(E_BossType Boss, float Attack, float Defence);
