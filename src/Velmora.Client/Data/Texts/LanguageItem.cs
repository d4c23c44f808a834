namespace Utility.Localization;

/// <summary>A language that the game can be played in.</summary>
/// <param name="languageIsoCode">Two letters, such as "en". The server keeps it for each player.</param>
/// <param name="languageName">As those who speak it call it.</param>
/// <param name="isAutoDetected">Whether a device set to it starts the game in it.</param>
public sealed record LanguageItem(string languageIsoCode, string languageName, bool isAutoDetected = true)
{
    /// <summary>Letters that aren't just an accented other one, each after the one that it follows in the alphabet.</summary>
    public string ownLetters { get; init; } = "";

    /// <summary>Stands between a number from 20 on and what is counted, as in "20 de zile".</summary>
    public string afterLargeNumbers { get; init; } = "";

    /// <summary>So many things, in words: 101 to 119 count like 1 to 19.</summary>
    public string Count(int p_number, string p_things) =>
        $"{p_number} {(p_number > 0 && p_number % 100 is 0 or >= 20 ? afterLargeNumbers : "")}{p_things}";

    /// <summary>Names whose keys are in order stand as readers of this language expect.</summary>
    public string SortingKey(string p_name) => string.Concat(p_name.ToLowerInvariant().Select(Place));

    private string Place(char p_letter)
    {
        var group = Array.Find(ownLetters.Split(' '), group => group.IndexOf(p_letter) > 0);
        return group is null ? $"{Accents.Remove(p_letter)}\0" : $"{group[0]}{(char)group.IndexOf(p_letter)}";
    }
}
