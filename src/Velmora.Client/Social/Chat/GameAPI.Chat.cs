namespace Velmora.API;

public sealed partial class GameAPI
{
    public static readonly Signal onChatOverviewReceived = new();

    /// <summary>Somebody has written, or something was noted there. The store has it already.</summary>
    public static readonly Signal<ChatMessage> onGlobalChatReceiveAsyncReceived = new();
    public static readonly Signal<ChatMessage> onClanChatReceiveAsyncReceived = new();

    public static readonly Signal onChatBlockAddReceived = new();
    public static readonly Signal onChatBlockRemoveReceived = new();
    public static readonly Signal onChatBlockListReceived = new();
    public static readonly Signal onChatReportReceived = new();

    public WssRequest ChatOverview() => Ask("chat_overview", reply =>
    {
        SharedData.chat.UpdateLocalChatList(reply);
        onChatOverviewReceived.Raise();
    });

    /// <param name="p_message">As the player sees it already.</param>
    /// <param name="p_answered">Gets the reply, also that it was refused.</param>
    public WssRequest ChatSend(ChatMessage p_message, Action<JSONNode> p_answered) =>
        Ask("chat_send", p_answered, ("section", p_message.section), ("message", p_message.message));

    public WssRequest ChatBlockAdd(string p_username) =>
        AskFor("chat_block_add", _ => onChatBlockAddReceived.Raise(), ("username", p_username));

    public WssRequest ChatBlockRemove(string p_username) =>
        AskFor("chat_block_remove", _ => onChatBlockRemoveReceived.Raise(), ("username", p_username));

    public WssRequest ChatBlockList() => Ask("chat_block_list", reply =>
    {
        SharedData.chat.UpdateBlockedPlayers(reply["blocked"]);
        onChatBlockListReceived.Raise();
    });

    public WssRequest ChatReport(string p_chatId) =>
        AskFor("chat_report", _ => onChatReportReceived.Raise(), ("id", p_chatId));

    private static void OnChatReceiveCallback(JSONNode p_push)
    {
        var message = ChatMessage.Read(p_push["chat"]);
        SharedData.chat.AddAsyncMessageToList(message);
        var told = message.section == "clan" ? onClanChatReceiveAsyncReceived : onGlobalChatReceiveAsyncReceived;
        told.Raise(message);
    }
}
