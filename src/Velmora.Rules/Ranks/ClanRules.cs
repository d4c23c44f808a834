namespace Velmora;

/// <summary>What holds for every clan. The forms in the game and the server keep to the same limits.</summary>
public static class ClanRules
{
    /// <summary>In gold.</summary>
    public const int FOUNDING_COST = 50;

    public const int MOST_MEMBERS = 50;

    /// <summary>Of names and descriptions, in characters.</summary>
    public const int LEAST_CHARACTERS = 3;

    public const int MOST_CHARACTERS_OF_NAME = 20;
    public const int MOST_CHARACTERS_OF_TEXT = 120;

    /// <summary>Emblems are numbered from 1. Without a symbol it is 0; a pattern there always is.</summary>
    public const int PATTERNS = 16;
    public const int SYMBOLS = 16;

    /// <summary>How many trophies a clan can ask for.</summary>
    public static readonly int[] RequiredTrophies = [0, 200, 400, 600, 900, 1200, 1500, 1800, 2100, 2400, 2700, 3000];

    /// <summary>In which a clan can say that it speaks.</summary>
    public static readonly string[] Languages = ["en", "fr", "nl", "pl", "ro"];
}
