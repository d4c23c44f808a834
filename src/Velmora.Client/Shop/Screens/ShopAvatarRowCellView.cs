namespace Velmora.Managers;

/// <summary>Today's portraits and backgrounds.</summary>
public sealed class ShopAvatarRowCellView : Node
{
    private const int MOST = 2;

    private readonly ShopAvatarItemCellView[] avatarsItemCellViewsList = [.. Enumerable.Range(0, MOST).Select(_ => new ShopAvatarItemCellView())];

    public ShopAvatarRowCellView() => Children =
    [
        new Row { Left = 10, Right = 10, Top = 30, Bottom = 16, Gap = 16, Children = avatarsItemCellViewsList },
    ];

    public void SetData(List<AvatarItemData> p_avatars)
    {
        foreach (var (i, cell) in avatarsItemCellViewsList.Index())
        {
            cell.SetData(p_avatars.ElementAtOrDefault(i));
        }
    }
}

public sealed class ShopAvatarItemCellView : Node
{
    private const double FRAME_SIZE = 300;
    private const double ROOM_FOR_TEXTS = 354;

    private readonly Node itemContainer;
    private readonly Label titleLabel;
    private readonly ProfileUIFrameViewManager frame;
    private readonly TimePlate timeLeftLabel;
    private readonly Button goldButton;

    private AvatarItemData? avatar;

    public ShopAvatarItemCellView()
    {
        Grow = 1;
        Children =
        [
            itemContainer = new Node
            {
                Look = new SkinLook(new Skin.InnerPanel()),
                Children =
                [
                    titleLabel = new Label("", Letters.Name) { Left = 20, Right = 20, Top = 26, Shrinks = true },
                    frame = new ProfileUIFrameViewManager(p_width: FRAME_SIZE) { Y = 64, IsTouchable = false },
                    timeLeftLabel = new TimePlate { Bottom = 168 },
                    goldButton = new Button(p_colour: Tone.Gold) { Left = 30, Right = 30, Bottom = 30, Asks = BuyAvatarItemButton },
                ],
            },
        ];
    }

    public void SetData(AvatarItemData? p_avatar)
    {
        avatar = p_avatar;
        itemContainer.IsActive = p_avatar is not null;
        if (p_avatar is not null)
        {
            var player = SharedData.playerData.selfPlayerData;
            var isPortrait = p_avatar.avatarType == E_AvatarType.avatar;
            titleLabel.Text = LocalizationManager.GetKeyValue(
                "daily_item_for_sale_new", ("{item}", LocalizationManager.GetKeyValue($"{p_avatar.avatarType}")));
            frame.SetData(isPortrait ? p_avatar.id : player.avatar, isPortrait ? player.background : p_avatar.id, p_useGoldenFrame: false);
            (goldButton.Name, goldButton.Price) = ($"buy_{p_avatar.avatarType}", p_avatar.goldCost);
            AvatarTimerUpdateHandle();
        }
    }

    protected override void OnCreated() => WhileAlive(GameManager.OnTimersUpdate, AvatarTimerUpdateHandle);

    /// <summary>Beside a pack there is less room than below it.</summary>
    protected override void PlaceChildren(SKRect p_inside)
    {
        frame.Scale = Math.Min(1, (p_inside.Height - ROOM_FOR_TEXTS) / FRAME_SIZE);
        base.PlaceChildren(p_inside);
    }

    private void AvatarTimerUpdateHandle()
    {
        var left = avatar?.expireTime.AccurateTimeLeft ?? 0;
        timeLeftLabel.Text = left > 0 ? Notation.ShortDate(left) : LocalizationManager.GetKeyValue("expired");
        goldButton.IsActive = left > 0;
    }

    private WssRequest? BuyAvatarItemButton() =>
        avatar is not null && SharedData.resourcesData.CanPayGold(avatar.goldCost) ? GameManager.API.ShopBuyAvatar(avatar.avatarType) : null;
}
