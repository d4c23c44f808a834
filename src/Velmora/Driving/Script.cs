using System.Text.RegularExpressions;

namespace Velmora.Driving;

/// <summary>A text with a step a line, such as <c>tap Settings</c> or <c>until "Username" 5</c>.</summary>
internal static partial class Script
{
    /// <summary>Plays the lines from <paramref name="start"/> on. Returns the line at which to go on after a restart.</summary>
    public static int? Run(Driver game, string script, int start = 0)
    {
        var lines = script.Split('\n');
        var isFirst = true;
        for (var i = start; i < lines.Length; i++)
        {
            var words = WordsOf(lines[i]);
            try
            {
                if (words.Length > 0)
                {
                    if (words[0] is "start" or "newcomer" && !isFirst)
                    {
                        throw new StepFailed("It only counts as the first step.");
                    }

                    isFirst = false;
                    ScriptStep.Run(game, words[0], new StepWords(words[1..]));
                }
            }
            catch (Restart)
            {
                return i + 1;
            }
            catch (Exception problem)
            {
                var what = problem is StepFailed ? problem.Message : problem.ToString();
                throw new StepFailed($"Line {i + 1}, {lines[i].Trim()}: {what}");
            }
        }

        return null;
    }

    /// <summary>The first step from a line on, if it is one that begins on the loading screen.</summary>
    public static string[]? FindStart(string script, int firstLine) =>
        script.Split('\n').Skip(firstLine).Select(WordsOf).FirstOrDefault(words => words.Length > 0) is ["start", ..] start
            ? start
            : null;

    /// <summary>Whether its player is to be shown around first.</summary>
    public static bool IsOfNewcomer(string script) =>
        script.Split('\n').Select(WordsOf).FirstOrDefault(words => words.Length > 0) is ["newcomer"];

    /// <summary>Several words in quotes are one, also as in name="Ann Lee"; what follows a # outside of them is a comment.</summary>
    private static string[] WordsOf(string line) =>
    [
        .. Word().Matches(line).Select(match => match.Value).TakeWhile(word => word[0] != '#')
            .Select(word => word.Replace("\"", "")),
    ];

    [GeneratedRegex("#.*|(\"[^\"]*\"|[^\\s\"])+")]
    private static partial Regex Word();
}
