namespace Velmora.Data;

/// <summary>A message of the server, in the player's words.</summary>
public sealed class InboxMessageData
{
    /// <summary>What each is about, what it says, and what its button does, if it has one.</summary>
    private static readonly Dictionary<E_InboxMessageType, (string Icon, string Key, string? Button)> kinds = new()
    {
        [E_InboxMessageType.successful_order_gold] = ("gold", "comm_inbox_msg_successful_order_gold_new", null),
        [E_InboxMessageType.successful_order_pack] = ("gift", "comm_inbox_msg_successful_order_pack_new", null),
        [E_InboxMessageType.all_bosses_healed] = ("first_aid_kit", "comm_inbox_msg_all_bosses_healed_new", "button_play_pvp"),
        [E_InboxMessageType.all_weapons_repaired] = ("target", "comm_inbox_msg_all_weapons_repaired_new", "button_play_pvp"),
        [E_InboxMessageType.depot_spawned] = ("chest", "comm_inbox_msg_depot_spawned_new", "button_go_to_crimes_map"),
        [E_InboxMessageType.friend_recruited] = ("heart", "comm_inbox_msg_recruited_friend_new", "claim"),
        [E_InboxMessageType.friend_power_reward] = ("power", "comm_inbox_msg_friend_powered", "claim"),
        [E_InboxMessageType.clan_league_started] = ("medal", "comm_inbox_msg_league_started", "clan_league_upper"),
        [E_InboxMessageType.clan_promoted] = ("clans", "comm_inbox_msg_clan_promoted", null),
        [E_InboxMessageType.clan_demoted] = ("clans", "comm_inbox_msg_clan_demoted", null),
        [E_InboxMessageType.clan_kicked] = ("clans", "comm_inbox_msg_clan_kicked", null),
        [E_InboxMessageType.clan_accepted] = ("clans", "comm_inbox_msg_clan_accepted", "go_to_clans_upper"),
        [E_InboxMessageType.clan_denied] = ("clans", "comm_inbox_msg_clan_denied", "try_another_upper"),
        [E_InboxMessageType.assembly_point_help_received] = ("hammer", "comm_inbox_msg_help_received", null),
        [E_InboxMessageType.vip_unlocked_avatar] = ("crown", "comm_inbox_msg_vip_unlocked_avatar", "change_avatar_upper"),
    };

    /// <summary>What it tells of comes later, in a message of its own.</summary>
    private readonly bool isPromise;

    private InboxMessageData(E_InboxMessageType p_type, JSONNode p_message)
    {
        (inboxMessageType, messageDateTime) = (p_type, SO_Chat.Now.AddSeconds(-p_message["time_ago"]));
        var data = p_message["data"];
        (claimId, claimable) = (data["claim_id"], data["claimable"] == 1);
        location = WireWords.Read<E_CrimeBuildingType>(data["location"]);
        data.Fill(sender);
        isPromise = p_type is E_InboxMessageType.friend_recruited && data["level"] > 0;
        cellviewMsgText = Say(isPromise ? "comm_inbox_msg_recruited_friend_promised" : kinds[p_type].Key, data);
    }

    public E_InboxMessageType inboxMessageType { get; }

    /// <summary>When it was written, by this machine's clock.</summary>
    public DateTime messageDateTime { get; }

    public string cellviewMsgText { get; }

    /// <summary>Who has done the player good; nobody for what just happened.</summary>
    public RecruitedFriend sender { get; } = new();

    /// <summary>Of a depot.</summary>
    public E_CrimeBuildingType location { get; }

    public string claimId { get; }

    /// <summary>It brings something that the player hasn't taken yet.</summary>
    public bool claimable { get; set; }

    public string IconName => kinds[inboxMessageType].Icon;

    public bool IsReward => inboxMessageType is E_InboxMessageType.friend_recruited or E_InboxMessageType.friend_power_reward;

    /// <summary>Nothing for a message that only tells something.</summary>
    public string? ActionButtonKey => isPromise ? null : IsReward && !claimable ? "claimed" : kinds[inboxMessageType].Button;

    /// <summary>Null for what this game has no words for: the server may be newer.</summary>
    public static InboxMessageData? Read(JSONNode p_message)
    {
        var type = WireWords.Read<E_InboxMessageType>(p_message["message"]);
        var isShown = kinds.ContainsKey(type) && p_message["data"].Exists
            && (type != E_InboxMessageType.depot_spawned || SharedData.depotUnlockingBehaviour != 0);
        return isShown ? new(type, p_message) : null;
    }

    private static string Say(string p_key, JSONNode p_data)
    {
        string username = p_data["username"];
        return LocalizationManager.GetMarkedValue(
            p_key,
            ("{username}", Mark(username.Length > 0 ? username : SharedData.username)),
            ("{amount}", Notation.SpacedNumber((int)p_data["amount"])),
            ("{packname}", TextOf(p_data["pack"])),
            ("{depot_building_name}", Mark(TextOf($"{WireWords.Read<E_LootDepotType>(p_data["type"])}_building_name_capital"))),
            ("{num_friends}", Notation.SpacedNumber((int)p_data["num_friends"])),
            ("{gold_amount}", Notation.SpacedNumber((int)p_data["gold"])),
            ("{item_name}", TextOf($"item_{p_data["item_name"]}")),
            ("{item_amount}", Notation.SpacedNumber((int)p_data["item_amount"])),
            ("{clan_role}", Mark(TextOf($"clan_role_{p_data["role"]}"))),
            ("{clan_name}", Mark(p_data["clan"])),
            ("{time_value}", Mark(Notation.ShortDate(p_data["num_time"]))),
            ("{building_name}", Mark(TextOf($"{p_data["building_name"]}_building_name_capital"))),
            ("{level}", Mark(p_data["level"])),
            ("{num}", (string)p_data["level"]));
    }

    private static string TextOf(string p_key) => LocalizationManager.GetKeyValue(p_key);

    private static string Mark(string p_text) => LocalizationManager.Marked(LocalizationManager.Plain(p_text));
}
