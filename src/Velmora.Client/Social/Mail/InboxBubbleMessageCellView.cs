namespace Velmora.Utility.UI;

/// <summary>A message, and the way to where something can be done about it.</summary>
public sealed class InboxBubbleMessageCellView : Node
{
    private const double MARGIN = 6;

    private readonly ListRow background;
    private readonly Row content;
    private readonly Node iconFrame;
    private readonly Image icon;
    private readonly ProfileUIFrameViewManager senderFrame;
    private readonly Label messageLabel;
    private readonly MessageAge timeLabel;
    private readonly Button actionButton;

    private InboxMessageData? message;

    public InboxBubbleMessageCellView() => Children =
    [
        background = new ListRow { Top = MARGIN, Bottom = MARGIN },
        content = new Row
        {
            Left = 0,
            Right = 0,
            Padding = (30, 30),
            Gap = 30,
            Children =
            [
                iconFrame = new Node
                {
                    Width = 120,
                    Height = 120,
                    Look = new SkinLook(new Skin.Well()),
                    Children = [icon = new Image { Width = 84 }],
                },
                senderFrame = new ProfileUIFrameViewManager(p_width: 120) { Name = "sender", Tapped = OpenSender },
                new Column
                {
                    Grow = 1,
                    Gap = 14,
                    Children =
                    [
                        messageLabel = new Label("", Letters.Sentence with { Size = 36 }) { Left = 0, Right = 0, Align = Align.Left },
                        new Row
                        {
                            Left = 0,
                            Right = 0,
                            Children =
                            [
                                timeLabel = new MessageAge { Grow = 1, Align = Align.Left },
                                actionButton = new Button { Width = 420, Height = 92, Asks = Act },
                            ],
                        },
                    ],
                },
            ],
        },
    ];

    protected override bool DependsOnChildren => true;

    public void SetData(InboxMessageData p_data)
    {
        message = p_data;
        background.IsChosen = p_data.claimable;
        (iconFrame.IsActive, senderFrame.IsActive) = (p_data.sender.avatar == 0, p_data.sender.avatar != 0);
        icon.Look = Pictures.Icon(p_data.IconName);
        senderFrame.SetData(p_data.sender.avatar, p_data.sender.background, p_data.sender.avatar_frame);
        messageLabel.Text = p_data.cellviewMsgText;
        timeLabel.Since = p_data.messageDateTime;
        actionButton.IsActive = p_data.ActionButtonKey is not null;
        actionButton.IsInteractable = !p_data.IsReward || p_data.claimable;
        (actionButton.Name, actionButton.Text) = p_data.ActionButtonKey is { } key ? (key, LocalizationManager.GetKeyValue(key)) : ("", "");
    }

    protected override double? ContentHeight(double p_width) => content.WantedHeight(p_width);

    protected override void OnCreated() => WhileEnabled(GameAPI.onFriendsClaimRewardReceived, OnClaimed);

    private void OpenSender() => PlayerProfileScreenManager.Open(message!.sender.username);

    private WssRequest? Act()
    {
        switch (message?.inboxMessageType)
        {
            case E_InboxMessageType.all_bosses_healed or E_InboxMessageType.all_weapons_repaired:
                ScreensManager.Instance.ShowScreen(E_ScreenName.PvpOverview);
                break;
            case E_InboxMessageType.depot_spawned:
                MainMenuManager.Instance.ShowCrimes(message.location);
                break;
            case E_InboxMessageType.friend_recruited:
                return GameManager.API.FriendsClaimReward(message, E_FriendReward.gold);
            case E_InboxMessageType.friend_power_reward:
                return GameManager.API.FriendsClaimReward(message, E_FriendReward.power);
            case E_InboxMessageType.clan_league_started:
                OpenClan(ClansOverviewLeagueScreenManager.ShowScreenLeagueTab);
                break;
            case E_InboxMessageType.clan_accepted or E_InboxMessageType.clan_denied:
                OpenClan(ClansOverviewLeagueScreenManager.ShowScreenOverviewTab);
                break;
            case E_InboxMessageType.vip_unlocked_avatar:
                ScreensManager.Instance.ShowScreen(E_ScreenName.ChangeAvatar);
                break;
        }

        return null;
    }

    /// <summary>The player may have left it since.</summary>
    private static void OpenClan(Action p_showOwn)
    {
        if (SharedData.IsPlayerOnClan)
        {
            p_showOwn();
        }
        else
        {
            ScreensManager.Instance.ShowScreen(E_ScreenName.ClansJoin);
        }
    }

    private void OnClaimed(InboxMessageData p_message)
    {
        if (message == p_message)
        {
            MasterCanvasManager.Instance.flyingGold.ShowFlyingResourcesUI(5, actionButton);
            if (p_message.inboxMessageType == E_InboxMessageType.friend_power_reward)
            {
                // There was more than gold in it.
                MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(
                    LocalizationManager.GetKeyValue("items_and_resources_claimed"), p_showPosition: actionButton);
            }

            SetData(p_message);
        }
    }
}
