namespace Velmora.Server.Core;

/// <summary>Who has registered lately, and from where: no address can fill the world with players.</summary>
public sealed class Newcomers : IDocument<Newcomers>
{
    private const int MostAnHour = 10;

    private static readonly TimeSpan Hour = TimeSpan.FromHours(1);

    public static DocumentKind<Newcomers> Kind { get; } = new("newcomers", StoredForms.Default.Newcomers);

    public List<Newcomer> Latest { get; set; } = [];

    /// <summary>Refuses if too many have come from there. Without an account the game can't go on.</summary>
    public void Add(string address, DateTime now)
    {
        Latest.RemoveAll(newcomer => newcomer.Time <= now - Hour);
        if (Latest.Count(newcomer => newcomer.Address == address) >= MostAnHour)
        {
            throw Refusal.OfEverything("too_many_registrations");
        }

        Latest.Add(new Newcomer(address, now));
    }
}

public sealed record Newcomer(string Address, DateTime Time);
