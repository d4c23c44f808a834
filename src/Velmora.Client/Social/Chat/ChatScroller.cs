namespace Velmora.Managers;

/// <summary>The lines of a conversation. Each is measured once.</summary>
public sealed class ChatScroller : CellList
{
    private readonly ChatBubbleUserMessage userMeasure = new();
    private readonly ChatBubbleSystemMessage noticeMeasure = new();
    private readonly JoinRequestRejectedMessage rejectionMeasure = new();
    private readonly FeaturedMessage featuredMeasure = new();

    private ChatTab tab;

    /// <summary>A copy, so that the screen and the store can differ for a moment.</summary>
    private List<ChatMessage> messages = [];

    /// <summary>Whether all of it is in sight.</summary>
    public bool IsShort => ContentLength <= Length;

    /// <summary>Goes to the newest line, or stays with what the player reads, also when older ones have gone.</summary>
    public void Display(ChatTab p_tab, bool p_toBottom)
    {
        var gone = tab == p_tab ? messages.TakeWhile(message => !SharedData.chat.ListOf(p_tab).Contains(message)).Sum(HeightOf) : 0;
        (tab, messages) = (p_tab, [.. SharedData.chat.ListOf(p_tab)]);
        if (p_toBottom)
        {
            Reload(1);
        }
        else
        {
            Refresh();
            Offset = Math.Max(0, Offset - gone);
        }
    }

    protected override int GetNumberOfCells() => messages.Count;

    protected override double GetCellViewSize(int p_row) => HeightOf(messages[p_row]);

    protected override Node GetCellView(int p_row)
    {
        var message = messages[p_row];
        if (message.type == "assembly_request")
        {
            var call = GetCell<RequestHelpCellView>();
            call.SetData(new RequestHelpData(message));
            return call;
        }

        if (IsRejection(message))
        {
            var rejection = GetCell<JoinRequestRejectedMessage>();
            rejection.SetData(message);
            return rejection;
        }

        if (IsFeatured(message))
        {
            var featured = GetCell<FeaturedMessage>();
            featured.SetData(message);
            return featured;
        }

        if (message.IsNotice)
        {
            var notice = GetCell<ChatBubbleSystemMessage>();
            notice.SetData(message);
            return notice;
        }

        var bubble = GetCell<ChatBubbleUserMessage>();
        bubble.SetData(message, tab);
        return bubble;
    }

    private double HeightOf(ChatMessage p_message)
    {
        if (p_message.chatBubbleHeight == 0)
        {
            p_message.chatBubbleHeight = Measure(p_message);
        }

        return p_message.chatBubbleHeight;
    }

    private static bool IsRejection(ChatMessage p_message) => p_message is { IsNotice: true, message: "clan_denied" };

    private static bool IsFeatured(ChatMessage p_message) => p_message is { IsNotice: true, message: "clan_rules" };

    private double Measure(ChatMessage p_message)
    {
        if (p_message.type == "assembly_request")
        {
            return RequestHelpCellView.HEIGHT;
        }

        Node measure;
        if (IsRejection(p_message))
        {
            rejectionMeasure.SetData(p_message);
            measure = rejectionMeasure;
        }
        else if (IsFeatured(p_message))
        {
            featuredMeasure.SetData(p_message);
            measure = featuredMeasure;
        }
        else if (p_message.IsNotice)
        {
            noticeMeasure.SetData(p_message);
            measure = noticeMeasure;
        }
        else
        {
            userMeasure.SetData(p_message, tab);
            measure = userMeasure;
        }

        return Math.Ceiling(measure.WantedHeight(Width) ?? 0);
    }
}
