namespace Velmora.Data;

/// <summary>A clan in the list of those that can be joined.</summary>
public sealed record ClanJoinListData(
    string clanName, int clanEmblemPattern, int clanEmblemSymbol, int members, int membersMax, int medals)
{
    internal ClanJoinListData(JSONNode p_clan)
        : this(
            p_clan["clan"], p_clan["emblem_pattern"], p_clan["emblem_symbol"], p_clan["members"], p_clan["members_max"],
            p_clan["medals"]) { }
}

/// <summary>Somebody in a clan.</summary>
/// <param name="position">From 1 on, in the order of the reply.</param>
/// <param name="role">As the server writes it.</param>
public sealed record ClanMemberData(
    int position, string username, string role, int avatar, int background, int trophies, int corvanePower, bool avatarFrame)
{
    public static readonly ClanMemberData Nobody = new(default, 0);

    internal ClanMemberData(JSONNode p_member, int p_position)
        : this(
            p_position, p_member["username"], p_member["role"], p_member["avatar"], p_member["background"], p_member["trophies"],
            p_member["corvane_power"], p_member["avatar_frame"] == 1) { }

    public E_ClanRole clanRole => WireWords.Read<E_ClanRole>(role);

    public string clanRoleName => LocalizationManager.GetKeyValue($"clan_role_{role}");
}

/// <summary>A clan as the player sees it: his own, or one that he looks at.</summary>
public class ClanOverviewData
{
    public string clanName = "";
    public string clanDescription = "";
    public int clanEmblemPattern;
    public int clanEmblemSymbol;
    public E_ClanType clanType;
    public int requiredTrophies;
    public string languageIsoCode = "";
    public IReadOnlyList<ClanMemberData> membersDataList = [];
    public int membersMax;
    public int clanMedals;
    public ClanMemberData leaderData = ClanMemberData.Nobody;

    internal virtual void Read(JSONNode p_clan)
    {
        (clanName, clanDescription) = (p_clan["clan"], p_clan["description"]);
        (clanEmblemPattern, clanEmblemSymbol) = (p_clan["emblem_pattern"], p_clan["emblem_symbol"]);
        clanType = WireWords.Read<E_ClanType>(p_clan["clan_type"]);
        (requiredTrophies, languageIsoCode) = (p_clan["req_trophies"], p_clan["language"]);
        (membersMax, clanMedals) = (p_clan["members_max"], p_clan["medals"]);
        leaderData = new(p_clan["leader"], 0);
        membersDataList = [.. p_clan["members"].Select((member, i) => new ClanMemberData(member, i + 1))];
    }
}

/// <summary>A clan that the player looks at.</summary>
public sealed class ClanProfileData : ClanOverviewData
{
    /// <summary>1 if the server wouldn't let the player in.</summary>
    public int joinBlocked;

    internal override void Read(JSONNode p_clan)
    {
        base.Read(p_clan);
        joinBlocked = p_clan["join_blocked"];
    }
}

/// <summary>What a clan says of itself.</summary>
public sealed record ClanSettingsData
{
    public string name { get; init; } = "";
    public string description { get; init; } = "";
    public string featuredMessage { get; init; } = "";
    public int pattern { get; init; }
    public int symbol { get; init; }
    public E_ClanType clanType { get; init; }
    public int requiredTrophies { get; init; }
    public string languageISOCode { get; init; } = "";
}
