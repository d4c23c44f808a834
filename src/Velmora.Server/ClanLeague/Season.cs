namespace Velmora.Server.ClanLeague;

/// <summary>The league that runs, or the last one.</summary>
public sealed class Season : IDocument<Season>
{
    public static DocumentKind<Season> Kind { get; } = new("clan_season", StoredForms.Default.Season);

    public DateTime Begins { get; set; }
    public DateTime Ends { get; set; }

    /// <summary>Whose clans are still without a result.</summary>
    public List<long> Contests { get; set; } = [];
}
