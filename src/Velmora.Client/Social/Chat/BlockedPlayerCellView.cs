namespace Velmora.Utility.UI;

public sealed class BlockedPlayerCellView : Node, ICell<ChatBlockItem>
{
    private readonly ProfileUIFrameViewManager profileUIFrame;
    private readonly Label usernameLabel;

    private string username = "";

    public BlockedPlayerCellView() => Children =
    [
        new ListRow { Top = 6, Bottom = 6 },
        new Row
        {
            Left = 30,
            Right = 30,
            Gap = 30,
            Children =
            [
                profileUIFrame = new ProfileUIFrameViewManager(p_width: 120)
                {
                    Name = "blocked_player", Tapped = () => PlayerProfileScreenManager.Open(username),
                },
                usernameLabel = new Label("", Letters.Name) { Grow = 1, Align = Align.Left, IsPlain = true, Shrinks = true },
                new Button("unblock_upper") { Width = 280, Height = 96, Tapped = UnblockButton },
            ],
        },
    ];

    public void SetData(ChatBlockItem p_item)
    {
        username = usernameLabel.Text = p_item.username;
        profileUIFrame.SetData(p_item.avatar, p_item.background, p_useGoldenFrame: false);
    }

    private void UnblockButton()
    {
        var forgiven = SharedData.chat.playerToUnblock = username;
        ScreensManager.Instance.ShowSimpleDialog(
            E_simpleDialogType.ChatUnblock, () => GameManager.API.ChatBlockRemove(forgiven));
    }
}
