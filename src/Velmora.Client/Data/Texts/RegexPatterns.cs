namespace Utility;

/// <summary>Regular expressions that several features share.</summary>
public static class RegexPatterns
{
    private const string SYMBOL =
        "(?:[\uD83C-\uD83E][\uDC00-\uDFFF]|[\u203C\u2049\u2122\u2139\u2194-\u21AA\u231A-\u23FF\u25AA-\u25FE\u2600-\u27BF\u2934\u2935"
        + "\u2B05-\u2B55\u3030\u303D\u3297\u3299])(?:\uFE0F|\uD83C[\uDFFB-\uDFFF]|\uDB40[\uDC20-\uDC7F])*";

    /// <summary>One emoji, also one that is put together of several signs, such as a family, a flag or a number in its box.</summary>
    public const string EMOJI_REGEX_PATTERN = "[0-9#*]\uFE0F?\u20E3|" + SYMBOL + "(?:\u200D" + SYMBOL + ")*";
}
