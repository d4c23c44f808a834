using System.Text.RegularExpressions;

namespace Utility.Localization;

/// <summary>The texts of the player's language, by key. They come from the server.</summary>
public static partial class LocalizationManager
{
    public static readonly IReadOnlyList<LanguageItem> languagesList =
    [
        new("en", "English"),
        new("pl", "Polski") { ownLetters = "aą cć eę lł nń oó sś zźż" },
        new("nl", "Nederlands"),
        new("fr", "Français"),
        new("ro", "Română") { ownLetters = "aăâ iî sș tț", afterLargeNumbers = "de " },
        new("de", "Deutsch", isAutoDetected: false),
        new("zh", "简体中文", isAutoDetected: false),
    ];

    /// <summary>Raised when other texts have come.</summary>
    public static readonly Signal OnLanguageDataUpdated = new();

    private const string LANGUAGE_PREFERENCE = "GameLanguageISOCode";
    public const string VALUE_COLOUR = "<color=#90E0F9>";
    public const string COLOUR_END = "</color>";

    public static IReadOnlyDictionary<string, string>? CurrentLanguageData
    {
        get;
        set
        {
            field = value;
            OnLanguageDataUpdated.Raise();
        }
    }

    /// <summary>The language to ask the server for: the player's as last heard, else the device's.</summary>
    public static string LanguageToLoad =>
        Game.Device.Preferences.Get(LANGUAGE_PREFERENCE) is { Length: > 0 } known ? known : GetOSLanguageISOCode();

    private static LanguageItem LanguageLoaded => languagesList.First(language => language.languageIsoCode == LanguageToLoad);

    /// <summary>The text of a key. A key without one shows itself in braces.</summary>
    public static string GetKeyValue(string p_keyName)
    {
        var text = CurrentLanguageData?.GetValueOrDefault(p_keyName);
        var isMissing = string.IsNullOrEmpty(text) || text.Trim().Equals("false", StringComparison.OrdinalIgnoreCase);
        return isMissing ? $"{{{p_keyName}}}" : text!;
    }

    /// <summary>
    /// The text of a key with values in it: <c>GetKeyValue("research_land_requirement", ("{number}", 5))</c>. A value is never searched
    /// for placeholders itself.
    /// </summary>
    public static string GetKeyValue(string p_keyName, params (string Placeholder, object Value)[] p_values) =>
        Placeholder().Replace(
            GetKeyValue(p_keyName),
            match => Array.Find(p_values, value => value.Placeholder == match.Value).Value?.ToString() ?? match.Value);

    /// <summary>The text of a key whose main words stand out in colour.</summary>
    public static string GetMarkedValue(string p_keyName, params (string Placeholder, object Value)[] p_values) =>
        GetKeyValue(
            p_keyName,
            [
                ("{open_color_tag}", VALUE_COLOUR), ("{close_color_tag}", COLOUR_END),
                ("{color_tag_open}", VALUE_COLOUR), ("{color_tag_close}", COLOUR_END),
                ("{color_open}", VALUE_COLOUR), ("{color_close}", COLOUR_END),
                .. p_values,
            ]);

    /// <summary>A value that stands out in the same colour.</summary>
    public static string Marked(object p_value) => $"{VALUE_COLOUR}{p_value}{COLOUR_END}";

    /// <summary>What players wrote, to stand in a text of ours: it can't bring tags along.</summary>
    public static string Plain(string p_playersText) => p_playersText.Replace('<', '‹').Replace('>', '›');

    /// <summary>What to sort names by, with <see cref="StringComparer.Ordinal"/>.</summary>
    public static string SortingKey(string p_name) => LanguageLoaded.SortingKey(p_name);

    /// <summary>A number and what it counts: <c>Count(5, "day", "days")</c>.</summary>
    public static string Count(int p_number, string p_oneKey, string p_manyKey) =>
        LanguageLoaded.Count(p_number, GetKeyValue(p_number == 1 ? p_oneKey : p_manyKey));

    /// <summary>Takes over the language that the server holds for the player, also for the next start.</summary>
    public static void SetPlayerLanguageByISOCode(string p_isoCode)
    {
        if (languagesList.Any(language => language.languageIsoCode == p_isoCode))
        {
            Game.Device.Preferences.Set(LANGUAGE_PREFERENCE, p_isoCode);
        }
    }

    public static string GetOSLanguageISOCode() =>
        languagesList.Any(language => language.isAutoDetected && language.languageIsoCode == Game.Device.Language)
            ? Game.Device.Language
            : "en";

    [GeneratedRegex(@"\{\w+\}")]
    private static partial Regex Placeholder();
}
