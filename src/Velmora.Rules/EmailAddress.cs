using System.Text.RegularExpressions;

namespace Velmora;

/// <summary>What game and server take for one. Whether it exists, only a letter can tell.</summary>
public static partial class EmailAddress
{
    public const int LONGEST = 200;

    public static bool IsValid(string p_text) => p_text.Length <= LONGEST && Pattern().IsMatch(p_text);

    [GeneratedRegex(@"^[\w\-.]+@([\w\-]+\.)+[\w\-]{2,5}\z")]
    private static partial Regex Pattern();
}
