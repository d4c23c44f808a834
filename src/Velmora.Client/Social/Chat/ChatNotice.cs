using static Utility.Localization.LocalizationManager;

namespace Velmora.Data;

/// <summary>The words for what the server notes in the chats.</summary>
public static class ChatNotice
{
    private const string GREEN_FORMAT = "<color=#3fdc8a>{0}</color>";
    private const string RED_FORMAT = "<color=#ff4a5f>{0}</color>";
    private const string BOLD_FORMAT = "<font=\"Roboto-Black SDF\">{0}</font>";

    private static readonly string[] globalKinds =
    [
        "chat_rules", "opened_pvp_chest", "building_upgrade", "successful_crime", "succesful_pvp", "opened_job_chest", "boss_recruit",
    ];

    private static readonly string[] clanKinds =
    [
        "clan_help_request", "clan_league_finished", "clan_demoted", "clan_updated_name", "clan_updated_type",
        "clan_updated_description", "clan_league_started", "clan_joined", "clan_updated_featured", "clan_join_request",
        "clan_left", "clan_denied", "clan_promoted", "clan_updated_language", "clan_updated_req_trophies", "clan_rules",
        "clan_kicked", "clan_updated_emblem",
    ];

    public static bool IsKnown(ChatMessage p_notice) =>
        (p_notice.section == "clan" ? clanKinds : globalKinds).Contains(p_notice.message);

    /// <summary>In the conversation.</summary>
    public static string InBubble(ChatMessage p_notice) => p_notice.message switch
    {
        "chat_rules" => Marked(Say(p_notice, Marked)),
        "clan_joined" => string.Format(GREEN_FORMAT, Say(p_notice, name => name)),
        "clan_left" or "clan_kicked" or "clan_denied" => string.Format(RED_FORMAT, Say(p_notice, name => name)),
        "clan_league_finished" => Say(p_notice, Marked) + BestPlayers(p_notice.data),
        _ => Say(p_notice, Marked),
    };

    /// <summary>In one line. A clan's begins with what it is about.</summary>
    public static string InPreview(ChatMessage p_notice)
    {
        var text = Say(p_notice, BoldBlue);
        return p_notice switch
        {
            { type: "assembly_request" } or { message: "clan_help_request" } => Headed("help_request", GREEN_FORMAT),
            { message: "clan_join_request" } => Headed("join_requests", GREEN_FORMAT),
            { message: "clan_denied" } => Headed("reject_request_capital", RED_FORMAT),
            { message: "clan_rules" } => string.Format(GREEN_FORMAT, string.Format(BOLD_FORMAT, text)),
            { message: "chat_rules" } => BoldBlue(text),
            { section: "clan" } => Headed("system", GREEN_FORMAT),
            _ => $"<i>{text}</i>",
        };

        string Headed(string p_key, string p_colour) =>
            $"{string.Format(p_colour, string.Format(BOLD_FORMAT, $"[ {GetKeyValue(p_key)} ]"))} {text}";
    }

    /// <summary>Somebody's name, as it stands before what he says.</summary>
    public static string BoldBlue(string p_text) => Marked(string.Format(BOLD_FORMAT, p_text));

    private static string Say(ChatMessage p_notice, Func<string, string> p_highlight)
    {
        var (kind, data) = (p_notice.message, p_notice.data);
        var isHelpRequest = p_notice.type == "assembly_request";
        var key = kind switch
        {
            _ when isHelpRequest => "chat_clan_help_request",
            "clan_rules" => "",
            "chat_rules" => kind,
            "clan_join_request" => "join_requests_wants_to_join",
            "clan_denied" => "join_request_rejected",
            _ => $"chat_{kind}",
        };
        var actor = Name(isHelpRequest ? p_notice.username : data.username);
        var clanType = data.clan_type is "invite" ? "invite_only_capital" : data.clan_type is "open" ? "open_capital" : null;
        return key.Length == 0 ? Plain(data.message) : GetMarkedValue(
            key,
            ("{username}", actor),
            ("{username1}", actor),
            ("{username2}", Name(kind == "succesful_pvp" ? data.opponent : data.username2)),
            ("{building_name}", p_highlight(GetKeyValue($"{data.building}_building_name_capital"))),
            ("{num}", p_highlight(Notation.SpacedNumber(kind == "building_upgrade" ? data.level : data.num))),
            ("{rarity}", p_highlight($"{data.rarity}")),
            ("{type}", clanType is null ? "" : p_highlight(GetKeyValue(clanType))),
            ("{clan_name}", Name(data.clan_name)),
            ("{position}", p_highlight(Notation.SpacedNumber(data.clan_position))));

        string Name(string p_name) => p_highlight(Plain(p_name));
    }

    private static string BestPlayers(SystemMessageData p_data)
    {
        var players = p_data.best_players.Select(player =>
            $"<b>{Marked($"#{player.position} {Plain(player.username)}")}</b> "
            + $"({Notation.SpacedNumber(player.score)} {GetKeyValue(player.score == 1 ? "point" : "points")})");
        return p_data.best_players.Count == 0 ? "" : " " + GetKeyValue(
            "chat_clan_league_finished_best_players", ("{best_players_list}", string.Join(", ", players)));
    }
}
