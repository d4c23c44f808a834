namespace Velmora.Managers;

/// <summary>The player's mail: what has happened meanwhile, the newspaper, and his friends.</summary>
public sealed partial class CommunicationScreenManager : BaseScreenManager
{
    private const int INBOX = 0, NEWS = 1, FRIENDS = 2;

    /// <summary>The screen comes back as it was left, unless something leads to one of its parts.</summary>
    private int cachedTabIndex;

    private readonly TabBar tabs;
    private readonly InboxScroller inboxScroller;
    private readonly NewsScroller newsScroller;
    private readonly FriendsInviteView friendsInviteView;
    private readonly EmptyListHint emptyInboxMessageObject, emptyNewsMessageObject;
    private readonly RequestLoader screenLoader;

    private static SO_CommunicationOverview Communication => SharedData.communicationOverview;

    /// <summary>The newspaper falls into the player's hands if there is anything new in it.</summary>
    public static async Routine C_ShowLatestNews()
    {
        await Wait.Frame;
        if (Communication.DisplayNewsAtStart)
        {
            Open(NEWS);
        }
    }

    /// <summary>From where friends are needed.</summary>
    public static void OpenFriendsTab() => Open(FRIENDS);

    protected override void OnCreated()
    {
        WhileAlive(GameAPI.OnCommunicationOverviewReceived, UpdateCommunicationScreenData);
        WhileAlive(NotificationManager.onExclamationMarkAsyncReceived, OnExclamationMark);
    }

    /// <summary>What is new stands at the top.</summary>
    protected override void OnShown()
    {
        inboxScroller.Offset = newsScroller.Offset = 0;
        OnReturned();
    }

    protected override void OnReturned()
    {
        ChangeTabScreen(cachedTabIndex);
        screenLoader.Start();
    }

    protected override void OnCovered() { }

    private static void Open(int p_tab)
    {
        ScreensManager.Instance.Screen<CommunicationScreenManager>().cachedTabIndex = p_tab;
        ScreensManager.Instance.ShowScreen(E_ScreenName.Communication);
    }

    /// <summary>Somebody has written while the player reads.</summary>
    private void OnExclamationMark(E_NotificationZoneType p_zone)
    {
        if (isScreenOpen && p_zone == E_NotificationZoneType.communication)
        {
            screenLoader.Start();
        }
    }

    private void UpdateCommunicationScreenData()
    {
        if (isScreenOpen)
        {
            ChangeTabScreen(cachedTabIndex);
        }
    }

    private void ChangeTabScreen(int p_tabIndex)
    {
        tabs.Chosen = cachedTabIndex = p_tabIndex;
        if (p_tabIndex == INBOX)
        {
            NotificationManager.NotificationHasBeenViewed(E_NotificationZoneType.communication);
        }
        else if (p_tabIndex == NEWS)
        {
            Communication.LastNewsSeen();
        }

        tabs.ShowBadge(INBOX, NotificationManager.IsLit(E_NotificationZoneType.communication) ? "!" : null);

        // What isn't known yet isn't empty.
        var isKnown = Communication.IsKnown;
        inboxScroller.IsActive = isKnown && p_tabIndex == INBOX;
        newsScroller.IsActive = isKnown && p_tabIndex == NEWS;
        friendsInviteView.IsActive = isKnown && p_tabIndex == FRIENDS;
        emptyInboxMessageObject.IsActive = inboxScroller.IsActive && Communication.inboxDataList.Count == 0;
        emptyNewsMessageObject.IsActive = newsScroller.IsActive && Communication.newsDataList.Count == 0;
        Refresh();
    }

    /// <summary>What isn't seen needn't be measured.</summary>
    private void Refresh()
    {
        if (inboxScroller.IsActive)
        {
            inboxScroller.Refresh();
        }
        else if (newsScroller.IsActive)
        {
            newsScroller.Refresh();
        }
        else
        {
            friendsInviteView.DisplayFriendsInformation();
        }
    }
}
