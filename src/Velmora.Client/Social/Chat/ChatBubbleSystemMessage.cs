namespace Velmora.Utility.UI;

/// <summary>Something that has happened. A tap shows whose doing it was.</summary>
public sealed class ChatBubbleSystemMessage : TweenButton
{
    private readonly Row content;
    private readonly Label messageLabel;
    private readonly MessageAge timeLabel;

    private ChatMessage message = new();

    public ChatBubbleSystemMessage()
    {
        (Name, animationTargetScale, Tapped) = ("notice", 0.98, MessageWasClicked);
        Children =
        [
            content = new Row
            {
                Left = 40,
                Right = 24,
                Padding = (0, 22),
                Gap = 24,
                Children =
                [
                    messageLabel = new Label("", Letters.Sentence) { Grow = 1, Align = Align.Left },
                    timeLabel = new MessageAge(),
                ],
            },
        ];
    }

    protected override bool DependsOnChildren => true;

    public void SetData(ChatMessage p_chatMessage)
    {
        message = p_chatMessage;
        messageLabel.Text = p_chatMessage.IsNotice ? ChatNotice.InBubble(p_chatMessage) : ChatNotice.InPreview(p_chatMessage);
        timeLabel.IsActive = p_chatMessage.message != "chat_rules";
        timeLabel.Since = p_chatMessage.messageDateTime;
    }

    protected override double? ContentHeight(double p_width) => content.WantedHeight(p_width);

    private void MessageWasClicked()
    {
        var username = message.IsNotice ? message.data.username : message.username;
        if (username.Length > 0)
        {
            PlayerProfileScreenManager.Open(username);
        }
    }
}
