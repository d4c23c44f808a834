using System.Globalization;

namespace Velmora.Data;

/// <summary>What is known of both chats, the oldest lines first.</summary>
public sealed class SO_Chat
{
    /// <summary>The player reads the other chat now.</summary>
    public static readonly Signal OnTabSelected = new();

    private const int MOST_MESSAGES = 30;
    private const int MOST_PREVIEWS = 2;

    /// <summary>Ages come in whole seconds.</summary>
    private const int CLOCK_SLACK = 2;

    private const string SELECTED_TAB_KEY = "selected_tab";
    private const string LAST_TIME_CHAT_HAS_BEEN_SEEN = "last_time_chat_has_been_seen";
    private const string LAST_LEAGUE_STARTED_SEEN = "last_league_started_seen";

    /// <summary>What clan members have asked for. It isn't part of the conversation.</summary>
    private static readonly string[] announcements = ["clan_join_request", "clan_help_request"];

    public readonly List<ChatMessage> localChatList = [];
    public readonly List<ChatMessage> localClanChatList = [];

    /// <summary>The last of the clan's lines, for where there is little room. Calls for help and for admission are among them.</summary>
    public readonly List<ChatMessage> previewClanChat = [];

    public static DateTime Now => Game.Device.Clock.GetUtcNow().UtcDateTime;

    public List<JoinRequest> JoinRequests { get; private set; } = [];

    public List<ChatBlockItem> BlockedPlayers { get; private set; } = [];

    /// <summary>The level of the headquarters from which on the street talks with the player.</summary>
    public int HQLevelToUnlockChat { get; set; }

    // What dialogs are about.
    public string playerToUnblock { get; set; } = "";

    /// <summary>In seconds.</summary>
    public int banTimeLeft { get; set; }

    public ChatTab SelectedTab
    {
        get => Game.Device.Preferences.Get(SELECTED_TAB_KEY) == nameof(ChatTab.Clan) ? ChatTab.Clan : ChatTab.Global;
        set
        {
            if (value != SelectedTab)
            {
                Game.Device.Preferences.Set(SELECTED_TAB_KEY, $"{value}");
                OnTabSelected.Raise();
            }
        }
    }

    public List<ChatMessage> ListOf(ChatTab p_tab) => p_tab == ChatTab.Clan ? localClanChatList : localChatList;

    /// <summary>Takes over both conversations. What is on its way to the server stays.</summary>
    public void UpdateLocalChatList(JSONNode p_overview)
    {
        Renew(localChatList, Read(p_overview["global"]));
        var clan = Read(p_overview["clan"]);
        previewClanChat.Clear();
        previewClanChat.AddRange(clan.Where((message, i) => IsForPreview(message, clan.ElementAtOrDefault(i + 1))));
        Renew(localClanChatList, clan.Where(message => !IsAnnouncement(message)));
        JoinRequests = ReadAll<JoinRequest>(p_overview["clan_join_requests"]);
    }

    /// <summary>Somebody has just said something.</summary>
    public void AddAsyncMessageToList(ChatMessage p_message)
    {
        if (!IsKnown(p_message))
        {
            return;
        }

        if (p_message is { IsNotice: true, message: "clan_joined" or "clan_denied" })
        {
            // Another officer may have answered him.
            RemoveJoinRequest(p_message.data.username);
        }

        if (p_message.section == "global")
        {
            AddTo(localChatList, p_message);
        }
        else if (p_message.section == "clan")
        {
            if (!IsAnnouncement(p_message))
            {
                AddTo(localClanChatList, p_message);
            }

            if (p_message.type != "assembly_request")
            {
                previewClanChat.Add(p_message);
                previewClanChat.RemoveRange(0, Math.Max(0, previewClanChat.Count - MOST_PREVIEWS));
                LightBadges(p_message);
            }
        }
    }

    /// <summary>Shows the player's own words at once.</summary>
    public void AddPending(ChatMessage p_message) => ListOf(p_message).Add(p_message);

    /// <summary>The server has them. If it has shown them already, they needn't stand here twice.</summary>
    public void ConfirmPending(ChatMessage p_message)
    {
        p_message.hasBeenSent = true;
        p_message.trophies = SharedData.playerData.selfPlayerData.trophies;
        var isShown = ListOf(p_message).Exists(message =>
            message.id.Length > 0 && message.username == SharedData.username && message.message == p_message.message
            && message.messageDateTime > p_message.messageDateTime.AddSeconds(-CLOCK_SLACK));
        if (isShown)
        {
            RemovePending(p_message);
        }
    }

    /// <summary>The server didn't take them.</summary>
    public void RemovePending(ChatMessage p_message) => ListOf(p_message).Remove(p_message);

    public void UpdateBlockedPlayers(JSONNode p_blocked) => BlockedPlayers = ReadAll<ChatBlockItem>(p_blocked);

    public void SaveLastUpdatedChatDate() => Keep(LAST_TIME_CHAT_HAS_BEEN_SEEN);

    public void SetLastLeagueStartedSeen() => Keep(LAST_LEAGUE_STARTED_SEEN);

    /// <summary>Somebody was quick enough, or it isn't needed any more.</summary>
    public void RemoveHelpRequest(int p_requestId)
    {
        if (localClanChatList.Find(message => message.type == "assembly_request" && message.request_id == p_requestId) is { } request)
        {
            localClanChatList.Remove(request);
            RemoveAnnouncement("clan_help_request", request.username);
        }
    }

    public void RemoveJoinRequest(string p_username)
    {
        JoinRequests.RemoveAll(request => request.username == p_username);
        RemoveAnnouncement("clan_join_request", p_username);
    }

    public void PlayerLeftClan()
    {
        SelectedTab = ChatTab.Global;
        localClanChatList.Clear();
        previewClanChat.Clear();
        JoinRequests.Clear();
    }

    private static List<T> ReadAll<T>(JSONNode p_list)
        where T : new() => [.. p_list.Select(entry =>
        {
            var record = new T();
            entry.Fill(record);
            return record;
        })];

    private static List<ChatMessage> Read(JSONNode p_messages) => [.. p_messages.Select(ChatMessage.Read).Where(IsKnown)];

    /// <summary>A newer server may have notices for which there are no words here.</summary>
    private static bool IsKnown(ChatMessage p_message) => !p_message.IsNotice || ChatNotice.IsKnown(p_message);

    private static bool IsAnnouncement(ChatMessage p_message) =>
        p_message.IsNotice && announcements.Contains(p_message.message);

    /// <summary>There a call for help shows by its announcement, as long as the call is still in the chat: it follows at once.</summary>
    private static bool IsForPreview(ChatMessage p_message, ChatMessage? p_next) => p_message switch
    {
        { type: "assembly_request" } => false,
        { type: "system", message: "clan_help_request" } =>
            p_next is { type: "assembly_request" } && (p_next.username, p_next.time_ago) == (p_message.data.username, p_message.time_ago),
        _ => true,
    };

    private static void Renew(List<ChatMessage> p_list, IEnumerable<ChatMessage> p_messages)
    {
        var pending = p_list.FindAll(message => !message.hasBeenSent);
        p_list.Clear();
        p_list.AddRange([.. p_messages, .. pending]);
    }

    /// <summary>Before the player's own words that are still on their way. If it is one of those, it takes its place.</summary>
    private static void AddTo(List<ChatMessage> p_list, ChatMessage p_message)
    {
        if (p_message.type == "regular" && p_message.username == SharedData.username)
        {
            // What has no number was written here.
            var own = p_list.FindIndex(message => message.id.Length == 0 && message.message == p_message.message && !message.IsNotice);
            if (own >= 0)
            {
                p_list.RemoveAt(own);
            }
        }

        p_list.Insert(p_list.FindLastIndex(message => message.hasBeenSent) + 1, p_message);
        p_list.RemoveRange(0, Math.Max(0, p_list.Count - MOST_MESSAGES));
    }

    private static void LightBadges(ChatMessage p_message)
    {
        var isOwn = p_message.type == "regular" && p_message.username == SharedData.username;
        if (!isOwn && IsNewerThan(LAST_TIME_CHAT_HAS_BEEN_SEEN))
        {
            NotificationManager.EnableExclamationMark(nameof(E_NotificationZoneType.chat_clan_received), "");
        }

        if (p_message.message == "clan_league_started" && p_message.IsNotice && IsNewerThan(LAST_LEAGUE_STARTED_SEEN))
        {
            NotificationManager.EnableExclamationMark(nameof(E_NotificationZoneType.clan_new_league), "");
        }

        bool IsNewerThan(string p_key) =>
            !DateTime.TryParse(Game.Device.Preferences.Get(p_key), CultureInfo.InvariantCulture, out var seen)
            || p_message.messageDateTime > seen;
    }

    private static void Keep(string p_key) =>
        Game.Device.Preferences.Set(p_key, Now.ToString(CultureInfo.InvariantCulture));

    private List<ChatMessage> ListOf(ChatMessage p_message) => ListOf(p_message.section == "clan" ? ChatTab.Clan : ChatTab.Global);

    private void RemoveAnnouncement(string p_kind, string p_username)
    {
        var place = previewClanChat.FindIndex(message =>
            message.IsNotice && message.message == p_kind && message.data.username == p_username);
        if (place >= 0)
        {
            previewClanChat.RemoveAt(place);
        }
    }
}
