namespace Velmora;

/// <summary>What players can call themselves. The settings and the server keep to the same limits.</summary>
public static class NameRules
{
    /// <summary>In gold. The first new name is free.</summary>
    public const int RENAME_PRICE = 500;

    public const int LEAST_CHARACTERS = 3;
    public const int MOST_CHARACTERS = 22;

    public static bool IsValid(string p_name) =>
        p_name.Length is >= LEAST_CHARACTERS and <= MOST_CHARACTERS
        && p_name.All(letter => letter is '_' || char.IsAsciiLetterOrDigit(letter));
}
