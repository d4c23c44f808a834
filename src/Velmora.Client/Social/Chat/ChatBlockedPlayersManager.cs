namespace Velmora.Managers;

/// <summary>Whom the player doesn't want to hear. Here they can be forgiven.</summary>
public sealed class ChatBlockedPlayersManager : BaseScreenManager
{
    private readonly BlockedPlayersScroller scroller;
    private readonly Node noBlockedPlayersObject;
    private readonly RequestLoader loader;

    public ChatBlockedPlayersManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        screenRectangle = new Panel
        {
            Width = 1100,
            Height = 1400,
            Children =
            [
                new TitleRibbon("blocked_players_title"),
                new CloseButton(),
                scroller = new BlockedPlayersScroller { Left = 30, Right = 30, Top = 130, Bottom = 40 },
                noBlockedPlayersObject = new EmptyListHint("no_blocked_players", "chat"),
                loader = new RequestLoader { Ask = () => GameManager.API.ChatBlockList(), IsKnown = () => scroller!.IsActive },
            ],
        };
    }

    protected override void OnCreated()
    {
        WhileAlive(GameAPI.onChatBlockListReceived, DisplayBlockedPlayers);
        WhileAlive(GameAPI.onChatBlockRemoveReceived, RequestChatBlockList);
    }

    protected override void OnShown()
    {
        scroller.IsActive = noBlockedPlayersObject.IsActive = false;
        scroller.Offset = 0;
        loader.Start();
    }

    protected override void OnCovered() { }

    protected override void OnReturned() => RequestChatBlockList();

    private void RequestChatBlockList()
    {
        if (isScreenOpen)
        {
            loader.Start();
        }
    }

    private void DisplayBlockedPlayers()
    {
        scroller.IsActive = true;
        scroller.Refresh();
        noBlockedPlayersObject.IsActive = SharedData.chat.BlockedPlayers.Count == 0;
    }

    private sealed class BlockedPlayersScroller() : CellList<ChatBlockItem, BlockedPlayerCellView>(size: 170)
    {
        protected override IReadOnlyList<ChatBlockItem> Items => SharedData.chat.BlockedPlayers;
    }
}
