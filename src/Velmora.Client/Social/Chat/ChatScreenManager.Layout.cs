namespace Velmora.Managers;

public sealed partial class ChatScreenManager
{
    private const double LIST_TOP = 176;

    public ChatScreenManager()
        : base(E_ScreenType.BehindFull)
    {
        screenRectangle = new Node
        {
            Look = new Fill(Palette.Night),
            Children =
            [
                new Panel
                {
                    Left = 24,
                    Right = 24,
                    Top = 66,
                    Bottom = 10,
                    Children =
                    [
                        new TitleRibbon("chat_title"),
                        new CloseButton(),
                        tabs = new TabBar("chat_global_tab", "chat_clan_tab")
                        {
                            Left = 36,
                            Right = 240,
                            Top = 84,
                            Changed = tab => SelectTab((ChatTab)tab),
                        },
                        settingsButton = new SignButton("gear", Tone.Violet)
                        {
                            Name = "ChatSettings",
                            Right = 136,
                            Top = 84,
                            Width = 76,
                            Height = 76,
                            Tapped = DisplaySettingsTooltip,
                        },
                        joinRequestsDisplayer = new JoinRequestsDisplayer { Left = 26, Right = 26, Top = LIST_TOP },
                        chatScroller = new ChatScroller { Left = 26, Right = 26, Bottom = 168 },
                        emptyChatHint = new EmptyListHint("chat_empty", "chat"),
                        loader = new RequestLoader { Ask = () => GameManager.API.ChatOverview(), IsKnown = () => isKnown },
                        new Row
                        {
                            Left = 36,
                            Right = 36,
                            Bottom = 40,
                            Gap = 20,
                            Children =
                            [
                                inputField = new InputField
                                {
                                    Name = "ChatInput",
                                    Grow = 1,
                                    MaxLength = MAX_MESSAGE_LENGTH,
                                    Changed = _ => UpdateSendButton(),
                                    Submitted = SendChatMessage,
                                },
                                sendButton = new Button("send_button") { Width = 230, Height = 100, Tapped = SendChatMessage },
                            ],
                        },
                    ],
                },
            ],
        };
    }
}
