namespace Velmora.Data;

/// <summary>A player as others see them, in the words of the "player_profile" reply.</summary>
public sealed class PlayerProfileData
{
    public string username = "";
    public ClanData clan = new();
    public int avatar;
    public int background;
    public string country = "";
    public int last_seen;
    public int trophies;
    public E_LeagueType currentLeague;
    public List<StrongestBossData> strongest_bosses = [];
    public int vip;
    public int corvane_power;
    public int crimes_completed;
    public int jobs_completed;
    public int trophies_record;
    public int headquarter;
    public int pvp_wins;
    public int pvp_streak;
    public int unique_bosses;
    public int unique_weapons;
    public int depots_looted;
    public int researches_completed;
    public int respect;
    public int quests_completed;
    public List<CampaignProgress> campaign_progress = [];
    public int clan_leagues_won;
    public int pvp_current;
}
