namespace Velmora.Managers;

/// <summary>The last that was said in the clan. A tap leads to the rest.</summary>
public sealed class ClanChatPreview : TweenButton
{
    private const int LINES = 2;

    private readonly Node goToChat;
    private readonly Label[] lines = [.. Enumerable.Range(0, LINES).Select(_ => new Label("", Letters.Sentence with { Size = 32 })
    {
        Left = 0, Right = 0, Align = Align.Left, MaxLines = 1,
    })];

    public ClanChatPreview()
    {
        (Name, Height, animationTargetScale) = ("ClanChat", 116, 0.98);
        Look = new SkinLook(new Skin.Well());
        Tapped = ChatScreenManager.OpenClanChat;
        Children =
        [
            new Image(Pictures.Icon("chat")) { Left = 20, Width = 66 },
            new Column { Left = 104, Right = 20, Gap = 4, Children = lines },
            goToChat = new LocalizeString("clan_chat_upper", Letters.Name) { Left = 104, Align = Align.Left },
        ];
    }

    protected override void OnCreated()
    {
        WhileEnabled(GameAPI.onChatOverviewReceived, DisplayPreviewMessages);
        WhileEnabled(GameAPI.onClanChatReceiveAsyncReceived, AsyncMessageReceived);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        DisplayPreviewMessages();
        GameManager.API.ChatOverview();
    }

    private static string Describe(ChatMessage p_message) => p_message.type == "regular"
        ? $"{ChatNotice.BoldBlue(LocalizationManager.Plain(p_message.username))} {LocalizationManager.Plain(p_message.message)}"
        : ChatNotice.InPreview(p_message);

    private void DisplayPreviewMessages()
    {
        var messages = SharedData.chat.previewClanChat.TakeLast(LINES).ToList();
        goToChat.IsActive = messages.Count == 0;
        foreach (var (i, line) in lines.Index())
        {
            line.IsActive = i < messages.Count;
            line.Text = line.IsActive ? Describe(messages[i]) : "";
        }
    }

    private void AsyncMessageReceived(ChatMessage p_message)
    {
        DisplayPreviewMessages();
        lines[^1].FadeFrom(0, 0.3);
    }
}
