namespace Velmora;

/// <summary>In which division of the league a clan plays.</summary>
public static class ClanDivisions
{
    private static readonly int[] bases = [0, 0, 60, 130, 210, 300, 400, 520, 660, 820, 1000, 1200, 1420, 1660, 1920, 2220, 2560];

    /// <summary>With more medals than this a clan is in it.</summary>
    public static int BaseMedalsOf(E_ClanLeagueType p_division) => bases[(int)p_division];

    public static E_ClanLeagueType Of(int p_medals) =>
        (E_ClanLeagueType)Math.Max(1, Array.FindLastIndex(bases, medals => medals < p_medals));

    /// <summary>Whose colours it has.</summary>
    public static E_LeagueType MetalOf(E_ClanLeagueType p_division) => WireWords.Read<E_LeagueType>($"{p_division}".Split('_')[0]);
}
