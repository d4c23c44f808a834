namespace Velmora.Engine;

/// <summary>Where a line may end: after spaces but those of 2 500, after hyphens, and between Chinese characters.</summary>
internal static class LineBreaks
{
    private const string NeverFirst = "，。、！？：；）》」』】〉…—·％,.!?:;)]}%";
    private const string NeverLast = "（《「『【〈([{";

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
            return place > 1 && char.IsLetter(text[place - 2]) && char.IsLetter(after);
        }

        return after != ' '
            && (StandsAlone(before) || StandsAlone(after))
            && !NeverFirst.Contains(after)
            && !NeverLast.Contains(before);
    }

    private static bool StandsAlone(char letter) =>
        letter is (>= '\u2e80' and < '\ua000') or (>= '\uff00' and < '\uffef') || char.IsSurrogate(letter);
}
