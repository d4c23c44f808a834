namespace Velmora.Data;

/// <summary>The player's own profile and that of the player being looked at.</summary>
public sealed class SO_PlayerData
{
    /// <summary>Whose profile was asked for last; empty for the player's own.</summary>
    public string currentProfileRequested = "";

    public PlayerProfileData selfPlayerData = new();
    public PlayerProfileData otherPlayerData = new();

    /// <summary>What the player can choose from, and what is chosen on the screen for it.</summary>
    public readonly AvatarListResponse avatarListResponse = new();
    public int tmpCachedAvatar;
    public int tmpCachedBackground;

    /// <summary>What the log-in tells about the player; the rest comes when somebody opens the profile.</summary>
    public void SetInitialProfileData(JSONNode p_userData)
    {
        selfPlayerData.avatar = p_userData["avatar"];
        selfPlayerData.background = p_userData["background"];
        selfPlayerData.trophies = p_userData["trophies"];
        selfPlayerData.currentLeague = WireWords.Read<E_LeagueType>(p_userData["league"]);
        selfPlayerData.clan.clan = p_userData["clan"];
        selfPlayerData.clan.role = p_userData["clan_role"];
    }

    /// <summary>A reply names only what has changed.</summary>
    public void UpdateAvatarData(JSONNode p_avatarUpdate)
    {
        selfPlayerData.avatar = Changed(p_avatarUpdate["avatar"], selfPlayerData.avatar);
        selfPlayerData.background = Changed(p_avatarUpdate["background"], selfPlayerData.background);
    }

    /// <summary>Of the player's own, a reply names only what has changed.</summary>
    public void UpdatePlayerProfile(JSONNode p_profile, bool p_isOwn)
    {
        otherPlayerData = p_isOwn ? otherPlayerData : new PlayerProfileData();
        p_profile.Fill(p_isOwn ? selfPlayerData : otherPlayerData);
    }

    /// <summary>Both are empty without a clan.</summary>
    public void SetOwnClan(string p_clan, string p_role) => (selfPlayerData.clan.clan, selfPlayerData.clan.role) = (p_clan, p_role);

    public void SetOthersClanRole(string p_role) => otherPlayerData.clan.role = p_role;

    private static int Changed(int p_new, int p_old) => p_new == 0 ? p_old : p_new;
}
