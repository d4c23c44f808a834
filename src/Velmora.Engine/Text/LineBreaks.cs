namespace Velmora.Engine;

/// <summary>Where a line may end: after spaces but not in 2 500, after hyphens but not in e-mail, between Chinese characters.</summary>
internal static class LineBreaks
{
    private const string NeverFirst = "，。、！？：；）》」』】〉…—·％,.!?:;)]}%";
    private const string NeverLast = "（《「『【〈([{";

    /// <summary>The letters of a word that can stand before a hyphen at the end of a line.</summary>
    private const int LeastPart = 3;

    /// <param name="text">All of it.</param>
    /// <param name="place">Behind the last letter of the line, where the first one of the next would stand.</param>
    public static bool IsAllowed(ReadOnlySpan<char> text, int place)
    {
        if (place <= 0 || place >= text.Length)
        {
            return false;
        }

        var (before, after) = (text[place - 1], text[place]);
        if (before is ' ' or '\u200b')
        {
            return after != ' ' && !(place > 1 && char.IsAsciiDigit(text[place - 2]) && char.IsAsciiDigit(after));
        }

        if (before == '-')
        {
            var first = place - 1 - LeastPart;
            return first >= 0 && char.IsLetter(after) && AreLetters(text.Slice(first, LeastPart));
        }

        return after != ' '
            && (StandsAlone(before) || StandsAlone(after))
            && !NeverFirst.Contains(after)
            && !NeverLast.Contains(before);
    }

    private static bool AreLetters(ReadOnlySpan<char> text)
    {
        foreach (var letter in text)
        {
            if (!char.IsLetter(letter))
            {
                return false;
            }
        }

        return true;
    }

    private static bool StandsAlone(char letter) =>
        letter is (>= '\u2e80' and < '\ua000') or (>= '\uff00' and < '\uffef') || char.IsSurrogate(letter);
}
