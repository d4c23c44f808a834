using System.Security.Cryptography;
using System.Text;

namespace Velmora.Server.Services;

/// <summary>
/// The letters of the last day, and what was made of them. A code works only where it was asked for, and from one place only
/// few letters are sent to anybody: so strangers use up their own letters and guesses, not the owner's.
/// </summary>
public sealed class Correspondence : IDocument<Correspondence>
{
    // Without those that look alike.
    private const string Signs = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";
    private const int Length = 4;

    // 3 guesses x 110 letters x 30 days / 32^4 codes: the chance to hit one is 0.94 % in a month, and has to stay below 1 %.
    // To keep the owner from his letters, strangers would have to ask in 37 places, every day.
    private const int Guesses = 3;
    private const int MostToOneAddress = 110;
    private const int MostFromThere = 3;

    // Several people can live in one place, and some can't spell.
    private const int MostFromOnePlace = 12;

    private static readonly TimeSpan Day = TimeSpan.FromDays(1);
    private static readonly TimeSpan Hour = TimeSpan.FromHours(1);

    /// <summary>After it was right once: whoever has lost the reply asks again.</summary>
    private static readonly TimeSpan Rest = TimeSpan.FromMinutes(1);

    public static DocumentKind<Correspondence> Kind { get; } = new("correspondence", StoredForms.Default.Correspondence);

    public List<SentLetter> Letters { get; set; } = [];

    /// <param name="to">An e-mail address, or null for the makers of the game.</param>
    /// <param name="from">Where it is asked for: a client's address, or null for this machine.</param>
    /// <param name="now">The time.</param>
    /// <returns>The code for one more letter; null if there were too many.</returns>
    public string? NewCode(string? to, string? from, DateTime now)
    {
        Letters.RemoveAll(letter => letter.Sent <= now - Day);
        var vain = Letters.FindAll(letter => letter.Served is null);
        var toOne = vain.FindAll(letter => string.Equals(letter.To, to, StringComparison.OrdinalIgnoreCase));
        if (vain.Count(letter => letter.From == from) >= MostFromOnePlace
            || toOne.Count(letter => letter.From == from) >= MostFromThere || toOne.Count >= MostToOneAddress)
        {
            return null;
        }

        var code = RandomNumberGenerator.GetString(Signs, Length);
        Letters.Add(new SentLetter(to, from, now, Hash(to, code)));
        return code;
    }

    /// <returns>What is wrong, in the words of the wire; null if nothing is.</returns>
    public string? ProblemWith(string code, string to, string? from, DateTime now)
    {
        var sent = Between(to, from).FindAll(letter => now < (letter.Served + Rest ?? letter.Sent + Hour));
        var open = sent.FindAll(letter => letter.Failures < Guesses);
        if (open.Exists(letter => letter.Code == Hash(to, code)))
        {
            return null;
        }

        open.ForEach(letter => letter.Failures++);
        return sent.Count > 0 && sent.TrueForAll(letter => letter.Failures >= Guesses) ? "too_many_failures" : "invalid_code";
    }

    /// <summary>Whoever asked there can read the letters, so they weren't in vain.</summary>
    public void HaveServed(string to, string? from, DateTime now) => Between(to, from).ForEach(letter => letter.Served ??= now);

    private static string Hash(string? to, string code) =>
        Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes($"{to} {code.ToUpperInvariant()}")));

    private List<SentLetter> Between(string to, string? from) => Letters.FindAll(letter => letter.To == to && letter.From == from);
}

/// <param name="Code">Hashed.</param>
public sealed record SentLetter(string? To, string? From, DateTime Sent, string Code)
{
    public int Failures { get; set; }

    /// <summary>When its code was right, or that of another one that was asked for there.</summary>
    public DateTime? Served { get; set; }
}
