namespace Velmora.Managers;

/// <summary>All friends, how powerful each is and where he works.</summary>
public sealed class RecruitedFriendsScreen : BaseScreenManager
{
    private readonly TitleRibbon titleText;
    private readonly RecruitedFriendsScroller recruitedFriendsScroller;
    private readonly EmptyListHint noRecruitedFriendsObject;
    private readonly RequestLoader loadingIcon;

    public RecruitedFriendsScreen()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        screenRectangle = new Panel
        {
            Width = 1100,
            Height = 1500,
            Children =
            [
                titleText = new TitleRibbon(),
                new CloseButton(),
                recruitedFriendsScroller = new RecruitedFriendsScroller { Left = 30, Right = 30, Top = 130, Bottom = 40 },
                noRecruitedFriendsObject = new EmptyListHint("friends_none", "heart"),
                loadingIcon = new RequestLoader
                {
                    Ask = () => GameManager.API.FriendsOverview(), IsKnown = () => recruitedFriendsScroller!.IsActive,
                },
            ],
        };
    }

    protected override void OnCreated() => WhileAlive(GameAPI.onFriendsOverviewReceived, DisplayRecruitedFriends);

    protected override void OnShown()
    {
        titleText.Text = LocalizationManager.GetKeyValue("friends_recruited_friends_title");
        recruitedFriendsScroller.IsActive = noRecruitedFriendsObject.IsActive = false;
        recruitedFriendsScroller.Offset = 0;
        loadingIcon.Start();
    }

    protected override void OnCovered() { }

    protected override void OnReturned() => loadingIcon.Start();

    private void DisplayRecruitedFriends()
    {
        if (isScreenOpen)
        {
            var friends = SharedData.friends.RecruitedFriends.Count;
            titleText.Text = $"{LocalizationManager.GetKeyValue("friends_recruited_friends_title")} ({Notation.SpacedNumber(friends)})";
            (recruitedFriendsScroller.IsActive, noRecruitedFriendsObject.IsActive) = (true, friends == 0);
            recruitedFriendsScroller.Refresh();
        }
    }

    private sealed class RecruitedFriendsScroller() : CellList<RecruitedFriend, RecruitedFriendCellView>(size: 170)
    {
        protected override IReadOnlyList<RecruitedFriend> Items => SharedData.friends.RecruitedFriends;
    }
}
