using System.Text.RegularExpressions;

namespace Velmora.Server.Social;

/// <summary>What players write for others to read.</summary>
internal static partial class Writing
{
    extension(Turn turn)
    {
        /// <summary>One line with single blanks, in which nothing turns the direction of writing.</summary>
        public string Words(string member, int longest, int shortest = 0) =>
            turn.Read(member, longest, shortest, unwanted: Controls());

        /// <summary>The same, and nothing in it is invisible: names that look alike are the same.</summary>
        public string NewName(string member, int longest, int shortest) =>
            turn.Read(member, longest, shortest, unwanted: Invisible());

        private string Read(string member, int longest, int shortest, Regex unwanted)
        {
            var text = unwanted.Replace(turn.Text(member, 2 * longest), "");
            var words = Blanks().Replace(text, " ").Trim();
            Refuse.Unless(words.Length >= shortest && words.Length <= longest, "bad_" + member);
            return words;
        }
    }

    /// <summary>Also letters that show nothing.</summary>
    [GeneratedRegex(@"[\s\p{Cc}\u115F\u1160\u2800\u3164\uFFA0]+")]
    private static partial Regex Blanks();

    /// <summary>All but what joins letters, or several emoji to one.</summary>
    [GeneratedRegex(@"[\p{Cf}-[\u200C\u200D]]")]
    private static partial Regex Controls();

    /// <summary>Also what chooses between two forms of a sign.</summary>
    [GeneratedRegex(@"[\p{Cf}\u034F\u17B4\u17B5\u180B-\u180F\uFE00-\uFE0F]|\uDB40.")]
    private static partial Regex Invisible();
}
