namespace Velmora.Data;

/// <summary>What a notice is about. Each kind has some of it.</summary>
public sealed class SystemMessageData
{
    public string username = "";
    public string username2 = "";
    public string opponent = "";
    public string building = "";
    public int level;
    public int rarity;
    public string clan_type = "";
    public int num;
    public string message = "";
    public int avatar;
    public int background;
    public bool avatar_frame;
    public int trophies;
    public string clan_name = "";
    public int clan_position;
    public List<ClanLeagueFinishedBestPlayer> best_players = [];
}

public sealed class ClanLeagueFinishedBestPlayer
{
    public int position;
    public string username = "";
    public int score;
}
