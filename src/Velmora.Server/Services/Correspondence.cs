using System.Security.Cryptography;
using System.Text;

namespace Velmora.Server.Services;

/// <summary>
/// The letters with codes to an e-mail address, and what was made of them. A code works only where it was asked for, and
/// letters are counted by where they were asked for, too: so strangers use up their own letters and guesses, not the
/// owner's.
/// </summary>
public sealed class Correspondence : IDocument<Correspondence>, INamed
{
    // Of 10,000 codes, 30 letters with 3 guesses each hit one with a chance of 0.9 % in a month. More must not come together.
    private const int Digits = 4;
    private const int Guesses = 3;
    private const int MostFromOnePlace = 5;
    private const int MostFromStrangers = 30 - MostFromOnePlace;

    private static readonly TimeSpan Month = TimeSpan.FromDays(30);
    private static readonly TimeSpan Hour = TimeSpan.FromHours(1);

    /// <summary>After it was right once: whoever has lost the reply asks again.</summary>
    private static readonly TimeSpan Rest = TimeSpan.FromMinutes(1);

    public static DocumentKind<Correspondence> Kind { get; } = new("correspondence", StoredForms.Default.Correspondence)
    {
        // It belonged to a player, and was of use for an hour.
        Steps = [old => old.Clear()],
    };

    /// <summary>The e-mail address. What players write to the makers of the game has none.</summary>
    public string Name { get; set; } = "";

    /// <summary>Of the last month.</summary>
    public List<SentLetter> Letters { get; set; } = [];

    /// <summary>Counts one more letter, unless there were too many.</summary>
    /// <param name="place">Where it is asked for: a client's address, or null for this machine.</param>
    /// <param name="isKnown">The owner plays there. Strangers can't use up the letters that he may need.</param>
    /// <param name="now">The time.</param>
    public bool TryWrite(string? place, bool isKnown, DateTime now)
    {
        Letters.RemoveAll(letter => letter.Sent <= now - Month);
        var vain = Letters.FindAll(letter => !letter.HasServed);
        if (vain.Count(letter => letter.Place == place) >= MostFromOnePlace || (!isKnown && vain.Count >= MostFromStrangers))
        {
            return false;
        }

        Letters.Add(new SentLetter { Place = place, Sent = now });
        return true;
    }

    /// <summary>For the letter that was just counted.</summary>
    public string NewCode(DateTime now)
    {
        var code = RandomNumberGenerator.GetString("0123456789", Digits);
        (Letters[^1].Code, Letters[^1].Expires) = (Hash(code), now + Hour);
        return code;
    }

    /// <returns>What is wrong, in the words of the wire; null if nothing is.</returns>
    public string? ProblemWith(string code, string? place, DateTime now)
    {
        var sent = Letters.FindAll(letter => letter.Place == place && now < letter.Expires);
        var open = sent.FindAll(letter => letter.Failures < Guesses);
        if (open.Exists(letter => letter.Code == Hash(code)))
        {
            return null;
        }

        open.ForEach(letter => letter.Failures++);
        return sent.Count > 0 && sent.TrueForAll(letter => letter.Failures >= Guesses) ? "too_many_failures" : "invalid_code";
    }

    /// <summary>Whoever asked there can read the letters, so they weren't in vain.</summary>
    public void HasServed(string? place, DateTime now)
    {
        foreach (var letter in Letters.Where(letter => letter.Place == place))
        {
            (letter.HasServed, letter.Expires) = (true, letter.Expires < now + Rest ? letter.Expires : now + Rest);
        }
    }

    private string Hash(string code) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes($"{Name.ToUpperInvariant()} {code}")));
}

public sealed class SentLetter
{
    public string? Place { get; set; }
    public DateTime Sent { get; set; }

    /// <summary>Hashed.</summary>
    public string Code { get; set; } = "";
    public DateTime Expires { get; set; }
    public int Failures { get; set; }

    /// <summary>Its code was right, or that of another one that was asked for there.</summary>
    public bool HasServed { get; set; }
}
