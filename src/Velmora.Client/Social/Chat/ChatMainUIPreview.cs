namespace Velmora.Managers;

/// <summary>What is being said, at the foot of the city, for whoever wants to read it there.</summary>
public sealed class ChatMainUIPreview : Row
{
    private const string LOCAL_CHAT_MAIN_UI_ENABLED_KEY = "chat_main_ui_enabled";

    private readonly TweenButton chatPreviewContainer;
    private readonly Image tabIcon;
    private readonly MessagePreviewContainer messagePreviewContainer;

    public ChatMainUIPreview()
    {
        (Left, Height, Gap) = (20, 112, 14);
        Children =
        [
            new SignButton("chat", Tone.Violet) { Name = "ChatPreviewSwitch", Width = 72, Height = 72, Tapped = PressChatMainUIButtonEnabler },
            chatPreviewContainer = new TweenButton
            {
                Name = "ChatPreview",
                Grow = 1,
                Height = 112,
                animationTargetScale = 0.98,
                Look = new SkinLook(new Skin.Well()),
                Opacity = 0.9,
                Tapped = OpenChatScreen,
                Children =
                [
                    tabIcon = new Image { Left = 20, Width = 66 },
                    messagePreviewContainer = new MessagePreviewContainer { Left = 104, Right = 20 },
                ],
            },
        ];
    }

    private static bool IsSwitchedOn
    {
        get => Game.Device.Preferences.Get(LOCAL_CHAT_MAIN_UI_ENABLED_KEY, 0) == 1;
        set => Game.Device.Preferences.Set(LOCAL_CHAT_MAIN_UI_ENABLED_KEY, value ? 1 : 0);
    }

    /// <summary>Whoever has no clan, or one that says nothing, hears the town.</summary>
    private static ChatTab Tab =>
        SharedData.chat.SelectedTab == ChatTab.Clan && SharedData.IsPlayerOnClan && SharedData.chat.previewClanChat.Count > 0
            ? ChatTab.Clan
            : ChatTab.Global;

    protected override void OnCreated()
    {
        WhileAlive(GameAPI.onChatOverviewReceived, () => DisplayPreviewMessages());
        WhileAlive(GameAPI.onGlobalChatReceiveAsyncReceived, message => ShiftNewMessage(ChatTab.Global, message));
        WhileAlive(GameAPI.onClanChatReceiveAsyncReceived, message => ShiftNewMessage(ChatTab.Clan, message));
        WhileAlive(GameAPI.onPlayerHasLeft, () => DisplayPreviewMessages());
        WhileAlive(SO_Chat.OnTabSelected, () => DisplayPreviewMessages());
        WhileAlive(GameAPI.OnUserDataReceived, AskForMessages);

        // Elsewhere that place is taken.
        WhileAlive(GameSceneManager.onGameSceneChanged, _ => IsActive = SharedData.currentScene == E_GameScenes.EmpireMap);
    }

    protected override void OnStarted()
    {
        DisplayPreviewMessages();
        AskForMessages();
    }

    private static void AskForMessages()
    {
        if (IsSwitchedOn)
        {
            GameManager.API.ChatOverview();
        }
    }

    /// <summary>Who has switched it once can always do so.</summary>
    private void PressChatMainUIButtonEnabler()
    {
        var isLocked = BuilderSystem.Instance.GetHighestLevel(E_EmpireBuildingType.headquarter) < SharedData.chat.HQLevelToUnlockChat;
        if (isLocked && !Game.Device.Preferences.Has(LOCAL_CHAT_MAIN_UI_ENABLED_KEY))
        {
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.ChatLocked);
            return;
        }

        IsSwitchedOn = !IsSwitchedOn;
        DisplayPreviewMessages();
        AskForMessages();
    }

    /// <summary>Where the talk goes on that shows here.</summary>
    private static void OpenChatScreen()
    {
        SharedData.chat.SelectedTab = Tab;
        ScreensManager.Instance.ShowScreen(E_ScreenName.Chat);
    }

    private void ShiftNewMessage(ChatTab p_tab, ChatMessage p_message)
    {
        if (p_tab == Tab)
        {
            DisplayPreviewMessages(p_message);
        }
    }

    private void DisplayPreviewMessages(ChatMessage? p_new = null)
    {
        var all = Tab == ChatTab.Clan ? SharedData.chat.previewClanChat : SharedData.chat.localChatList;
        var messages = all.Where(message => message is not { IsNotice: true, message: "chat_rules" }).ToList();
        chatPreviewContainer.IsActive = IsSwitchedOn && messages.Count > 0;
        tabIcon.Look = Pictures.Icon(Tab == ChatTab.Clan ? "clans" : "empire");
        messagePreviewContainer.Display(messages, p_new);
    }
}
