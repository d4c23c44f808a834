using System.Text.RegularExpressions;

namespace Velmora.Managers;

/// <summary>The talk of the town on one tab, the clan's on the other.</summary>
public sealed partial class ChatScreenManager : BaseScreenManager
{
    private const int MAX_MESSAGE_LENGTH = 150;

    /// <summary>Nobody speaks for longer while all others are silent.</summary>
    private const int MOST_MESSAGES_IN_A_ROW = 3;

    private const string MESSAGES_SENT_KEY = "chat_messages_sent";

    /// <summary>From here on the player reads the newest lines, and wants to go on with them.</summary>
    private const double BOTTOM = 0.9;

    private readonly TabBar tabs;
    private readonly SignButton settingsButton;
    private readonly JoinRequestsDisplayer joinRequestsDisplayer;
    private readonly ChatScroller chatScroller;
    private readonly EmptyListHint emptyChatHint;
    private readonly RequestLoader loader;
    private readonly InputField inputField;
    private readonly Button sendButton;

    /// <summary>What the player has begun to write stays with its chat.</summary>
    private readonly string[] drafts = ["", ""];

    private ChatTab shownTab;
    private bool isKnown;

    /// <summary>How many there were in a row that nobody has answered.</summary>
    private static int MessagesSent
    {
        get => Game.Device.Preferences.Get(MESSAGES_SENT_KEY, 0);
        set => Game.Device.Preferences.Set(MESSAGES_SENT_KEY, value);
    }

    private static SO_Chat Chat => SharedData.chat;

    private static bool IsGlobalUnlocked =>
        BuilderSystem.Instance.GetHighestLevel(E_EmpireBuildingType.headquarter) >= Chat.HQLevelToUnlockChat;

    /// <summary>From the clan's own screens.</summary>
    public static void OpenClanChat()
    {
        Chat.SelectedTab = ChatTab.Clan;
        ScreensManager.Instance.ShowScreen(E_ScreenName.Chat);
    }

    /// <summary>Players can't bring any tags along.</summary>
    public static string DetectAndEraseHTMLTags(string p_text) => HtmlTag().Replace(p_text, "");

    public override void Confirm() => SendChatMessage();

    protected override void OnCreated()
    {
        WhileAlive(GameAPI.onChatOverviewReceived, OnChatOverviewReceived);
        WhileAlive(GameAPI.onGlobalChatReceiveAsyncReceived, message => OnChatReceived(ChatTab.Global, message));
        WhileAlive(GameAPI.onClanChatReceiveAsyncReceived, message => OnChatReceived(ChatTab.Clan, message));
        WhileAlive(GameAPI.onChatBlockAddReceived, RefreshChat);
        WhileAlive(GameAPI.onChatBlockRemoveReceived, RefreshChat);
        WhileAlive(GameAPI.onChatReportReceived, RefreshChat);
        WhileAlive(GameAPI.onPlayerWasAccepted, _ => ShowClanChanges());
        WhileAlive(GameAPI.onPlayerWasRejected, _ => ShowClanChanges());
        WhileAlive(GameAPI.onJoinRequestNotFound, _ => ShowClanChanges());
        WhileAlive(GameAPI.onAssemblyPointHelpConfirmed, _ => ShowClanChanges());
        WhileAlive(GameAPI.onAssemblyPointHelpRequestNotFound, _ => ShowClanChanges());

        WhileAlive(SO_Chat.OnTabSelected, ShowTab);
        WhileAlive(NotificationManager.onExclamationMarkAsyncReceived, _ => ShowBadge());
        WhileAlive(NotificationManager.onNotificationDeleted, _ => ShowBadge());

        // While the line was down others went on talking.
        WhileAlive(GameAPI.OnUserDataReceived, RefreshChat);
    }

    protected override void OnShown()
    {
        (inputField.Text, drafts[0], drafts[1]) = ("", "", "");
        Load();
    }

    /// <summary>What the player was writing is still there.</summary>
    protected override void OnReturned() => Load();

    [GeneratedRegex("<.*?>")]
    private static partial Regex HtmlTag();

    private void Load()
    {
        if (!SharedData.IsPlayerOnClan)
        {
            Chat.SelectedTab = ChatTab.Global;
        }
        else if (!IsGlobalUnlocked)
        {
            Chat.SelectedTab = ChatTab.Clan;
        }

        isKnown = false;
        chatScroller.IsActive = emptyChatHint.IsActive = false;
        inputField.Placeholder = LocalizationManager.GetKeyValue("chat_write_hint");
        ShowTab();
        loader.Start();
    }

    private void ShowTab()
    {
        if (!isScreenOpen)
        {
            return;
        }

        drafts[(int)shownTab] = inputField.Text;
        shownTab = Chat.SelectedTab;
        tabs.Chosen = (int)shownTab;
        ShowBadge();
        inputField.Text = drafts[(int)shownTab];
        UpdateSendButton();
        Stage.Keyboard.GoTo(inputField);
        ShowMessages(p_toBottom: true);
    }

    /// <summary>Who was called here by the clan doesn't have to look for its words.</summary>
    private void ShowBadge() =>
        tabs.ShowBadge((int)ChatTab.Clan, NotificationManager.IsLit(E_NotificationZoneType.chat_clan_received) ? "!" : null);

    private void RefreshChat()
    {
        if (isScreenOpen)
        {
            loader.Start();
        }
    }

    private void OnChatOverviewReceived()
    {
        if (Chat.localChatList.Exists(message => message.type == "regular" && message.username != SharedData.username))
        {
            MessagesSent = 0;
        }

        if (isScreenOpen)
        {
            var isNew = !isKnown;
            isKnown = true;
            ShowMessages(p_toBottom: isNew || IsAtBottom);
        }
    }

    private void SelectTab(ChatTab p_tab)
    {
        var isClosed = p_tab == ChatTab.Clan ? !SharedData.IsPlayerOnClan : !IsGlobalUnlocked && SharedData.IsPlayerOnClan;
        if (isClosed)
        {
            tabs.Chosen = (int)Chat.SelectedTab;
            var message = p_tab == ChatTab.Clan
                ? LocalizationManager.GetKeyValue("not_in_a_clan_tooltip")
                : LocalizationManager.GetKeyValue("chat_locked_message_new", ("{required_level}", Chat.HQLevelToUnlockChat));
            TooltipManager.Instance.ShowTooltip(message, tabs);
            return;
        }

        Chat.SelectedTab = p_tab;
    }

    private bool IsAtBottom => chatScroller.NormalizedPosition >= BOTTOM || chatScroller.IsShort;

    /// <summary>Somebody was let in or turned away, or has been helped.</summary>
    private void ShowClanChanges()
    {
        if (isScreenOpen)
        {
            ShowMessages(IsAtBottom);
        }
    }

    private void ShowJoinRequests()
    {
        var requests = Chat.SelectedTab == ChatTab.Clan ? Chat.JoinRequests : [];
        joinRequestsDisplayer.IsActive = requests.Count > 0;
        chatScroller.Top = LIST_TOP;
        if (requests.Count > 0)
        {
            joinRequestsDisplayer.SetRequest(requests[0], requests.Count);
            chatScroller.Top += joinRequestsDisplayer.Height + 10;
        }
    }

    private void ShowMessages(bool p_toBottom)
    {
        ShowJoinRequests();
        if (!isKnown)
        {
            return;
        }

        if (Chat.SelectedTab == ChatTab.Clan)
        {
            Chat.SaveLastUpdatedChatDate();
            NotificationManager.NotificationHasBeenViewed(E_NotificationZoneType.chat_clan_received);
        }

        chatScroller.IsActive = true;
        chatScroller.Display(Chat.SelectedTab, p_toBottom);
        emptyChatHint.IsActive = Chat.ListOf(Chat.SelectedTab).Count == 0;
    }

    private void OnChatReceived(ChatTab p_tab, ChatMessage p_message)
    {
        if (p_tab == ChatTab.Global && p_message.type == "regular" && p_message.username != SharedData.username)
        {
            MessagesSent = 0;
        }

        if (p_message is { IsNotice: true, message: "clan_join_request" or "clan_updated_featured" })
        {
            // The notice doesn't say all about it.
            RefreshChat();
        }
        else if (isScreenOpen && p_tab == Chat.SelectedTab)
        {
            ShowMessages(IsAtBottom);
        }
    }

    private void UpdateSendButton() => sendButton.IsInteractable = inputField.Text.Trim().Length > 0;

    private void SendChatMessage()
    {
        var text = DetectAndEraseHTMLTags(inputField.Text).Trim();
        if (text.Length == 0)
        {
            inputField.Text = "";
            UpdateSendButton();
            return;
        }

        if (Chat.SelectedTab == ChatTab.Global && !IsGlobalUnlocked)
        {
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.ChatLocked);
            return;
        }

        // What was too much isn't lost: the player can send it as soon as somebody has answered.
        if (Chat.SelectedTab == ChatTab.Global && MessagesSent >= MOST_MESSAGES_IN_A_ROW)
        {
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.ChatFloodRestriction);
            return;
        }

        inputField.Text = "";
        UpdateSendButton();
        Stage.Keyboard.GoTo(inputField);
        var message = WriteDown(text);
        Chat.AddPending(message);
        GameManager.API.ChatSend(message, reply => OnChatSendReceived(message, reply));
        ShowMessages(p_toBottom: true);
    }

    /// <summary>As the others are going to see it.</summary>
    private static ChatMessage WriteDown(string p_text)
    {
        var player = SharedData.playerData.selfPlayerData;
        return new ChatMessage
        {
            section = Chat.SelectedTab == ChatTab.Clan ? "clan" : "global",
            message = p_text,
            username = SharedData.username,
            clan = player.clan.clan,
            role = player.clan.role,
            avatar = player.avatar,
            background = player.background,
            trophies = player.trophies,
            vip = SharedData.privacySettingsData.showVipInfo ? player.vip : -1,
            messageDateTime = SO_Chat.Now,
        };
    }

    private void OnChatSendReceived(ChatMessage p_message, JSONNode p_reply)
    {
        string error = p_reply["error"];
        if (error.Length == 0)
        {
            Chat.ConfirmPending(p_message);
            MessagesSent += p_message.section == "global" ? 1 : 0;
        }
        else
        {
            Chat.RemovePending(p_message);
            SayWhyNot(error, p_reply["ban_time_left"]);
        }

        if (isScreenOpen)
        {
            ShowMessages(IsAtBottom);
        }
    }

    private void SayWhyNot(string p_error, int p_banTimeLeft)
    {
        if (p_error == "flooding")
        {
            ScreensManager.Instance.ShowUnaskedDialog(E_simpleDialogType.ChatFloodRestriction, p_about: this);
        }
        else if (p_error == "banned")
        {
            Chat.banTimeLeft = p_banTimeLeft;
            ScreensManager.Instance.ShowUnaskedDialog(
                p_banTimeLeft > 0 ? E_simpleDialogType.ChatTemporalBan : E_simpleDialogType.ChatLifetimeBan, p_about: this);
        }
    }

    private void DisplaySettingsTooltip() => TooltipManager.Instance.ShowMultiButtonTooltip(
        [
            new TooltipButtonData(
                LocalizationManager.GetKeyValue("blocked_players_upper"),
                () => ScreensManager.Instance.ShowScreen(E_ScreenName.ChatBlockedPlayers)),
        ],
        settingsButton);
}
