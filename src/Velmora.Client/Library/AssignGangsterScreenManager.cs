namespace Velmora.Managers;

/// <summary>Who shall sit on a free chair in the library: a friend, or somebody from town for gold.</summary>
public sealed partial class AssignGangsterScreenManager : BaseScreenManager
{
    private readonly AssignGangsterScroller scroller;
    private readonly EmptyListHint youHaveNoFriendsMessage;
    private readonly RequestLoader loaderIcon;
    private readonly Button hireButton;

    private int position;
    private bool isKnown;

    public static string LeastPower => Notation.TrimNumber(Workplaces.LEAST_CORVANE_POWER, E_ValueTrimType.Over10k);

    public static void Open(int p_position)
    {
        ScreensManager.Instance.Screen<AssignGangsterScreenManager>().position = p_position;
        ScreensManager.Instance.ShowScreen(E_ScreenName.AssignGangster, p_playOpenSound: false);
    }

    protected override void OnCreated() => WhileAlive(GameAPI.onFriendsOverviewReceived, UpdateScreenData);

    protected override void OnShown()
    {
        isKnown = scroller.IsActive = youHaveNoFriendsMessage.IsActive = false;
        hireButton.Price = SharedData.friends.HireCost;
        loaderIcon.Start();
    }

    protected override void OnCovered() { }

    protected override void OnReturned() => loaderIcon.Start();

    private void UpdateScreenData()
    {
        if (isScreenOpen)
        {
            var friends = SharedData.friends.OrderFriendsForAssignGangsterScreen();
            isKnown = true;
            (scroller.IsActive, youHaveNoFriendsMessage.IsActive) = (friends.Count > 0, friends.Count == 0);
            scroller.Display(friends);
        }
    }

    private void Choose(RecruitedFriend p_friend)
    {
        SharedData.friends.usernameToAssign = p_friend.username;
        ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.AssignGangsterConfirm, () => GameManager.API.FriendsAssign(
            p_friend.username, position, Finish));
    }

    private WssRequest? Hire() => SharedData.resourcesData.SpendGold(SharedData.friends.HireCost)
        ? GameManager.API.FriendsHire(position, Finish)
        : null;

    private void Finish(string p_username)
    {
        MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(
            LocalizationManager.GetKeyValue("gangster_assigned", ("{player_name}", LocalizationManager.Plain(p_username))));
        if (ScreensManager.Instance.CurrentScreen == this)
        {
            ScreensManager.Instance.CloseCurrentScreen();
        }
    }
}
