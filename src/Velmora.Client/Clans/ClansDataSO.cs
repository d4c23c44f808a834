namespace Velmora.Data;

/// <summary>What is known of clans: those that can be joined, the one that is looked at, and the player's own.</summary>
public sealed class ClansDataSO
{
    public static readonly Signal OnClanListDataSet = new();
    public static readonly Signal OnClanProfileDataSet = new();
    public static readonly Signal OnClanOverviewDataSet = new();
    public static readonly Signal OnClanSettingsGetDataSet = new();

    public IReadOnlyList<ClanJoinListData> clansJoinList = [];

    /// <summary>Whose profile the profile screen asks for. Whoever opens it says it before.</summary>
    public string cachedProfileClanName = "";

    public readonly ClanProfileData clanProfileViewData = new();
    public readonly ClanOverviewData clanOverviewData = new();

    /// <summary>The one that the player has come into just now.</summary>
    public string clanJoinedName = "";

    /// <summary>What the question whether to leave says.</summary>
    public string cachedLeaveClanDialogMesage = "";

    public ClanSettingsData cachedClanCreateData = new();
    public ClanSettingsData cachedClanSettingsData = new();

    /// <summary>A number that there isn't shows the plain pattern.</summary>
    public static Look GetClanPattern(int p_pattern) =>
        Pictures.Icon($"clan_pattern_{(p_pattern is > 0 and <= ClanRules.PATTERNS ? p_pattern : 0)}");

    /// <summary>Nothing for 0, and for a number that there isn't.</summary>
    public static Look? GetClanSymbol(int p_symbol) =>
        p_symbol is > 0 and <= ClanRules.SYMBOLS ? Pictures.Icon($"clan_symbol_{p_symbol}") : null;

    internal void SetClansListData(JSONNode p_reply)
    {
        clansJoinList = [.. p_reply["clans"].Select(clan => new ClanJoinListData(clan))];
        OnClanListDataSet.Raise();
    }

    internal void SetClansProfileData(JSONNode p_reply)
    {
        clanProfileViewData.Read(p_reply);
        OnClanProfileDataSet.Raise();
    }

    /// <summary>It also tells what the player is in it by now.</summary>
    internal void SetClanOverviewData(JSONNode p_reply)
    {
        clanOverviewData.Read(p_reply);
        if (clanOverviewData.membersDataList.FirstOrDefault(member => member.username == SharedData.username) is { } self)
        {
            SharedData.playerData.selfPlayerData.clan.role = self.role;
        }

        OnClanOverviewDataSet.Raise();
    }

    internal void SetClanSettingsData(JSONNode p_reply)
    {
        cachedClanSettingsData = new()
        {
            name = p_reply["clan"],
            description = p_reply["description"],
            featuredMessage = p_reply["featured"],
            pattern = p_reply["emblem_pattern"],
            symbol = p_reply["emblem_symbol"],
            clanType = WireWords.Read<E_ClanType>(p_reply["clan_type"]),
            requiredTrophies = p_reply["req_trophies"],
            languageISOCode = p_reply["language"],
        };
        OnClanSettingsGetDataSet.Raise();
    }
}
