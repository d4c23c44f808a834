namespace Velmora.Data;

/// <summary>The days of a league that have goals of their own, and the first two together.</summary>
public enum E_ClanLeagueDayType { none, day_1_2, day_1, day_2, day_3 }

/// <summary>So many of something.</summary>
public readonly record struct ClanLeagueSingleRewardData(E_ItemType rewardItemType, int rewardAmount)
{
    internal static IReadOnlyList<ClanLeagueSingleRewardData> Read(JSONNode p_items) =>
        [.. p_items.Members.Select(item => new ClanLeagueSingleRewardData(WireWords.Read<E_ItemType>($"item_{item.Name}"), item.Value))];
}

/// <summary>What a place in the league is worth.</summary>
/// <param name="medals">Below 0 they are lost.</param>
public sealed record ClanLeagueRewardsData(
    E_LeagueChestTier chestTier, int medals, IReadOnlyList<ClanLeagueSingleRewardData> rewardItemList)
{
    internal ClanLeagueRewardsData(JSONNode p_reward)
        : this(
            WireWords.Read<E_LeagueChestTier>(p_reward["chest"]),
            p_reward["medals"],
            ClanLeagueSingleRewardData.Read(p_reward["items"])) { }
}

/// <summary>A clan in the table of a league.</summary>
public sealed record ClanInLeagueData(
    string clanName, int clanPattern, int clanSymbol, int clanMedals, int points, ClanLeagueRewardsData leagueReward)
{
    internal ClanInLeagueData(JSONNode p_clan)
        : this(
            p_clan["clan"],
            p_clan["emblem_pattern"],
            p_clan["emblem_symbol"],
            p_clan["medals"],
            p_clan["score"],
            new(p_clan["rewards"])) { }

    public bool IsOwn => clanName == SharedData.playerData.selfPlayerData.clan.clan;
}

/// <summary>What all places of a division are worth, the first one first.</summary>
/// <param name="leagueMedals">With more than this a clan plays there.</param>
public sealed record ClanLeagueRewardsPerLeagueData(
    E_ClanLeagueType leagueType, int leagueMedals, IReadOnlyList<ClanLeagueRewardsData> leagueLevelRewardsList)
{
    internal ClanLeagueRewardsPerLeagueData(JSONNode p_division)
        : this(
            WireWords.Read<E_ClanLeagueType>(p_division["league"]),
            p_division["medals"],
            [.. p_division["rewards"].Select(reward => new ClanLeagueRewardsData(reward))]) { }
}

/// <summary>What a member has done for the clan.</summary>
/// <param name="clanRole">As the player reads it.</param>
public sealed record ClanLeagueMemberRankData(
    int rankPosition, string username, string clanRole, int avatar, int background, int trophies, int points, bool avatar_frame)
{
    internal ClanLeagueMemberRankData(JSONNode p_member, int p_position)
        : this(
            p_position,
            p_member["username"],
            LocalizationManager.GetKeyValue($"clan_role_{(p_member["role"].Exists ? p_member["role"] : "left")}"),
            p_member["avatar"],
            p_member["background"],
            p_member["trophies"],
            p_member["score"],
            p_member["avatar_frame"] == 1) { }

    internal static IReadOnlyList<ClanLeagueMemberRankData> Read(JSONNode p_members) =>
        [.. p_members.Select((member, i) => new ClanLeagueMemberRankData(member, i + 1))];
}

/// <summary>Something that the members do for the league.</summary>
/// <param name="userLimit">How often it counts for the player; with 0 it is for the clan alone.</param>
/// <param name="points">For each time.</param>
public sealed record ClanLeagueGoal(
    E_ClanLeagueGoalType goalType,
    int userCount,
    int userLimit,
    int userPoints,
    int clanCount,
    int clanLimit,
    int clanPoints,
    int points)
{
    internal ClanLeagueGoal(JSONNode p_goal)
        : this(
            WireWords.Read<E_ClanLeagueGoalType>(p_goal["goal"]),
            p_goal["user_count"],
            p_goal["user_limit"],
            p_goal["user_score"],
            p_goal["clan_count"],
            p_goal["clan_limit"],
            p_goal["clan_score"],
            p_goal["points"]) { }

    public string goalDescription => LocalizationManager.GetKeyValue($"clan_goal_{goalType}");

    public bool IsComplete => clanCount == clanLimit;
}

/// <summary>The goals of a day.</summary>
public sealed class ClanLeagueDayGoal
{
    public readonly E_ClanLeagueDayType dayType;
    public readonly string dayTextName;
    public readonly DateTimeTimer startsInDateTimeTimer = new();
    public readonly DateTimeTimer timeLeftDateTimeTimer = new();
    public readonly IReadOnlyList<ClanLeagueGoal> goalList;

    internal ClanLeagueDayGoal(string p_day, JSONNode p_goals)
    {
        dayType = WireWords.Read<E_ClanLeagueDayType>($"day_{p_day}");
        dayTextName = LocalizationManager.GetKeyValue("day_upper_value", ("{value}", p_day));
        startsInDateTimeTimer.SetTimerValue = p_goals["starts_in"];
        timeLeftDateTimeTimer.SetTimerValue = p_goals["time_left"];
        goalList = [.. p_goals["goals"].Select(goal => new ClanLeagueGoal(goal))];
    }

    public bool HasStarted => startsInDateTimeTimer.AccurateTimeLeft < 1;

    public bool IsRunning => HasStarted && timeLeftDateTimeTimer.AccurateTimeLeft > 0;
}

/// <summary>How the own clan came out.</summary>
public sealed class ClanLeagueResultData
{
    public readonly int position;
    public readonly string clanName = "";
    public readonly int emblemPattern;
    public readonly int emblemSymbol;
    public readonly int clanCurrentMedals;
    public readonly int earnedMedals;
    public readonly E_LeagueChestTier rewardChestTier;
    public readonly IReadOnlyList<ClanLeagueSingleRewardData> itemsRewardList = [];
    public readonly IReadOnlyList<SimpleItemData> chestRewardItemsList = [];

    public ClanLeagueResultData() { }

    /// <summary>The player gets everything that it names.</summary>
    internal ClanLeagueResultData(JSONNode p_reply)
    {
        (position, clanName) = (p_reply["position"], p_reply["clan"]);
        (emblemPattern, emblemSymbol) = (p_reply["emblem_pattern"], p_reply["emblem_symbol"]);
        (clanCurrentMedals, earnedMedals) = (p_reply["new_medals"], p_reply["reward"]["medals"]);
        rewardChestTier = WireWords.Read<E_LeagueChestTier>(p_reply["reward"]["chest"]);
        itemsRewardList = ClanLeagueSingleRewardData.Read(p_reply["reward"]["items"]);
        foreach (var item in itemsRewardList)
        {
            SharedData.resourcesData.ModifyConsumablesValue(item.rewardItemType, item.rewardAmount, false);
        }

        chestRewardItemsList = ItemDataParser.ParseJsonList(p_reply["content"], p_updateLocalData: true, p_blockMainResourcesUpdate: true);
    }

    public int clanOldMedals => clanCurrentMedals - earnedMedals;
}
