namespace Velmora.Managers;

/// <summary>The last that was said in the clan. A tap leads to the rest.</summary>
public sealed class ClanChatPreview : TweenButton
{
    private readonly Node goToChat;
    private readonly MessagePreviewContainer messagePreviewContainer;
    private readonly Badge badge;

    public ClanChatPreview()
    {
        (Name, Height, animationTargetScale) = ("ClanChat", 116, 0.98);
        Look = new SkinLook(new Skin.Well());
        Tapped = ChatScreenManager.OpenClanChat;
        Children =
        [
            new Image(Pictures.Icon("chat")) { Left = 20, Width = 66 },
            messagePreviewContainer = new MessagePreviewContainer { Left = 104, Right = 20 },
            goToChat = new LocalizeString("clan_chat_upper", Letters.Name) { Left = 104, Align = Align.Left },
            badge = new Badge { Anchor = (1, 1), X = -18, Y = -6 },
        ];
    }

    protected override void OnCreated()
    {
        WhileEnabled(GameAPI.onChatOverviewReceived, () => Display());
        WhileEnabled(GameAPI.onClanChatReceiveAsyncReceived, AsyncMessageReceived);
        WhileEnabled(NotificationManager.onExclamationMarkAsyncReceived, _ => ShowBadge());
        WhileEnabled(NotificationManager.onNotificationDeleted, _ => ShowBadge());
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        ShowBadge();
        Display();
        GameManager.API.ChatOverview();
    }

    private void ShowBadge() => badge.Text = NotificationManager.IsLit(E_NotificationZoneType.chat_clan_received) ? "!" : "";

    private void AsyncMessageReceived(ChatMessage p_message) => Display(p_message);

    private void Display(ChatMessage? p_new = null)
    {
        goToChat.IsActive = SharedData.chat.previewClanChat.Count == 0;
        messagePreviewContainer.Display(SharedData.chat.previewClanChat, p_new);
    }
}
