namespace Velmora.API;

/// <summary>What leaders and officers decide about others.</summary>
public sealed partial class GameAPI
{
    public static readonly Signal onPlayerWasPromoted = new();
    public static readonly Signal onPlayerWasDemoted = new();
    public static readonly Signal onPlayerWasKicked = new();

    /// <summary>The request is done with: the player is in, or somebody has said no.</summary>
    public static readonly Signal<string> onPlayerWasAccepted = new();
    public static readonly Signal<string> onPlayerWasRejected = new();

    /// <summary>Somebody else was quicker, or the player has gone elsewhere.</summary>
    public static readonly Signal<string> onJoinRequestNotFound = new();

    public WssRequest ClanPromote(string p_username) => AskAboutMember("clan_promote", p_username, onPlayerWasPromoted);

    public WssRequest ClanDemote(string p_username) => AskAboutMember("clan_demote", p_username, onPlayerWasDemoted);

    public WssRequest ClanKick(string p_username) => AskAboutMember("clan_kick", p_username, onPlayerWasKicked);

    public WssRequest ClanAccept(string p_username) => AnswerJoinRequest("clan_accept", p_username, onPlayerWasAccepted);

    public WssRequest ClanReject(string p_username) => AnswerJoinRequest("clan_deny", p_username, onPlayerWasRejected);

    private WssRequest AskAboutMember(string p_request, string p_username, Signal p_done) => AskFor(
        p_request,
        reply =>
        {
            SharedData.playerData.SetOthersClanRole(reply["new_role"]);
            if (reply["new_role"] == "")
            {
                SharedData.playerData.otherPlayerData.clan.clan = "";
            }

            p_done.Raise();
        },
        _ => TellAboutClan("clan_not_allowed"),
        ("username", p_username));

    private WssRequest AnswerJoinRequest(string p_request, string p_username, Signal<string> p_done) => AskFor(
        p_request,
        _ =>
        {
            SharedData.chat.RemoveJoinRequest(p_username);
            p_done.Raise(p_username);
        },
        refusal =>
        {
            if (refusal["error"] == "request_not_found")
            {
                SharedData.chat.RemoveJoinRequest(p_username);
                onJoinRequestNotFound.Raise(p_username);
            }

            TellAboutClan((string)refusal["error"] switch
            {
                "clan_is_full" => "clan_join_reject_full_msg",
                "request_not_found" => "join_request_not_found",
                _ => "clan_not_allowed",
            });
        },
        ("username", p_username));
}
