namespace Velmora.API;

public sealed partial class GameAPI
{
    /// <summary>The own one or that of whoever was asked about last.</summary>
    public static readonly Signal OnPlayerProfileUpdated = new();
    public static readonly Signal OnAvatarListReceived = new();
    public static readonly Signal OnAvatarUpdated = new();

    /// <param name="p_username">Nobody for the player's own.</param>
    public WssRequest PlayerProfile(string p_username) => AskFor(
        "player_profile",
        reply =>
        {
            SharedData.playerData.UpdatePlayerProfile(reply, p_username.Length == 0);
            OnPlayerProfileUpdated.Raise();
        },
        ("username", p_username.Length == 0 ? null : p_username));

    public WssRequest PlayerProfileAvatarList() => Ask("avatar_list", reply =>
    {
        reply.Fill(SharedData.playerData.avatarListResponse);
        OnAvatarListReceived.Raise();
    });

    /// <summary>What is 0 stays as it is.</summary>
    public WssRequest PlayerProfileAvatarUpdate(int p_avatar, int p_background) => AskFor(
        "avatar_update",
        reply =>
        {
            SharedData.playerData.UpdateAvatarData(reply);
            OnAvatarUpdated.Raise();
        },
        ("avatar", p_avatar == 0 ? null : p_avatar),
        ("background", p_background == 0 ? null : p_background));
}
