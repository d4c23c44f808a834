using System.Security.Cryptography;
using System.Text;

namespace Velmora.Server.Services;

/// <summary>
/// The letters about a player's account, and the code in the latest one. Codes are short, so both wrong guesses and letters
/// are counted: after too many nothing goes on until an hour has passed.
/// </summary>
public sealed class Correspondence : IDocument<Correspondence>
{
    private const int Digits = 4;
    private const int MostLetters = 5;
    private const int MostFailures = 5;

    private static readonly TimeSpan Hour = TimeSpan.FromHours(1);

    /// <summary>After it was right once: whoever has lost the reply asks again.</summary>
    private static readonly TimeSpan Rest = TimeSpan.FromMinutes(1);

    public static DocumentKind<Correspondence> Kind { get; } = new("correspondence", StoredForms.Default.Correspondence);

    /// <summary>When the hour began in which letters and failures are counted.</summary>
    public DateTime Since { get; set; }
    public int Letters { get; set; }
    public int Failures { get; set; }

    /// <summary>To whom the code was sent.</summary>
    public string Email { get; set; } = "";

    /// <summary>Hashed.</summary>
    public string Code { get; set; } = "";
    public DateTime Expires { get; set; }

    /// <summary>Counts one more letter, unless there were too many.</summary>
    public bool TryWrite(DateTime now)
    {
        CountAnew(now);
        if (Letters >= MostLetters || Failures >= MostFailures)
        {
            return false;
        }

        Letters++;
        return true;
    }

    /// <returns>The new code. The one before is worth nothing from now on.</returns>
    public string NewCode(string email, DateTime now)
    {
        var code = RandomNumberGenerator.GetString("0123456789", Digits);
        (Email, Code, Expires) = (email, Hash(email, code), now + Hour);
        return code;
    }

    /// <returns>What is wrong, in the words of the wire; null if nothing is.</returns>
    public string? ProblemWith(string email, string code, DateTime now)
    {
        CountAnew(now);
        if (Failures >= MostFailures)
        {
            return "too_many_failures";
        }

        if (now < Expires && email.Equals(Email, StringComparison.OrdinalIgnoreCase) && Hash(Email, code) == Code)
        {
            return null;
        }

        Failures++;
        return Failures >= MostFailures ? "too_many_failures" : "invalid_code";
    }

    public void HasServed(DateTime now) => Expires = Expires < now + Rest ? Expires : now + Rest;

    /// <summary>If the hour is over. A code can outlive it, so guesses are counted in the next one, too.</summary>
    private void CountAnew(DateTime now)
    {
        if (now >= Since + Hour)
        {
            (Since, Letters, Failures) = (now, 0, 0);
        }
    }

    private static string Hash(string email, string code) =>
        Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes($"{email} {code}")));
}
