namespace Velmora.Utility.UI;

/// <summary>Flags are letters of the machine's own font.</summary>
public static class CountryFlag
{
    private const int REGIONAL_A = 0x1f1e6;

    /// <param name="p_country">Its two letters.</param>
    /// <returns>Nothing if the machine has no flags.</returns>
    public static string Of(string p_country) => Font.HasFlags && p_country.Length == 2 && p_country.All(char.IsAsciiLetterUpper)
        ? string.Concat(p_country.Select(letter => char.ConvertFromUtf32(REGIONAL_A + letter - 'A')))
        : "";
}
