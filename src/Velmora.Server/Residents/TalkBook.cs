using System.Text.RegularExpressions;

namespace Velmora.Server.Residents;

/// <summary>
/// What residents can say, by the occasion. The heading of an occasion can name words: who says one of them gets a line
/// of it for an answer. A " / " lies between what two people say, one after the other.
/// </summary>
internal sealed partial class TalkBook
{
    /// <summary>These are never joked about, so they come before all others, the gravest last.</summary>
    private static readonly string[] Grave = ["ask server", "ask real", "ask heavy"];

    private readonly Dictionary<string, (string[] Hears, List<string> Lines)> _parts = [];

    public TalkBook(IEnumerable<string> lines)
    {
        foreach (var line in lines.Where(line => line.Length > 0 && line[0] != '#'))
        {
            if (line[0] == '[')
            {
                var heading = line.Trim('[', ']').Split(" hears: ");
                _parts.Add(heading[0], (heading.Length > 1 ? heading[1].Split(", ") : [], []));
            }
            else
            {
                _parts.Last().Value.Lines.Add(line);
            }
        }
    }

    /// <summary>Deals the lines like cards, so that half of the others come before one comes back.</summary>
    /// <param name="times">How often somebody has spoken of it before.</param>
    public string[] Say(string part, int times, Luck luck)
    {
        var lines = _parts[part].Lines;
        var (round, place) = Math.DivRem(times, lines.Count);
        var (start, end) = place < lines.Count / 2 ? (0, lines.Count / 2) : (lines.Count / 2, lines.Count);
        var half = Enumerable.Range(start, end - start).OrderBy(i => luck.In(round).In(i).Share);
        return lines[half.ElementAt(place - start)].Split(" / ");
    }

    /// <summary>Which part answers this. Null if nobody has to.</summary>
    public string? Answer(string text)
    {
        var heard = $" {NoWord().Replace(text.ToLowerInvariant().Replace('’', '\''), " ")} ";
        var matches =
            from part in _parts
            from word in part.Value.Hears
            where heard.Contains(HasNoGaps(word) ? word : $" {word} ")
            orderby Array.IndexOf(Grave, part.Key) descending, part.Key.StartsWith("ask") descending, word.Length descending
            select part.Key;
        return matches.FirstOrDefault() ?? (text.Contains('?') ? "unknown" : null);
    }

    /// <summary>What the residents' clans say of themselves, and to their members.</summary>
    public (string Description, string Featured) DescribeClan(string name)
    {
        var own = LinesOf("clan_descriptions").FirstOrDefault(line => line.StartsWith(name + ":")) ?? "";
        var featured = LinesOf("clan_featured");
        return (own[Math.Min(own.Length, name.Length + 1)..].Trim(), featured.Count == 0 ? "" : featured[name.Length % featured.Count]);
    }

    public bool Has(string part) => _parts.ContainsKey(part);

    private IReadOnlyList<string> LinesOf(string part) => Has(part) ? _parts[part].Lines : [];

    /// <summary>Chinese is written without blanks between words.</summary>
    private static bool HasNoGaps(string word) => word[0] >= '\u4e00';

    [GeneratedRegex(@"[^\p{L}\p{N}'-]+")]
    private static partial Regex NoWord();
}
