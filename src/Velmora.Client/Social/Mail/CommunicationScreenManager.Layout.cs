namespace Velmora.Managers;

public sealed partial class CommunicationScreenManager
{
    public CommunicationScreenManager()
        : base(E_ScreenType.BehindFull)
    {
        screenRectangle = new Node
        {
            Look = new Fill(Palette.Night),
            Children =
            [
                new Panel
                {
                    Left = 24,
                    Right = 24,
                    Top = 66,
                    Bottom = 10,
                    Children =
                    [
                        new TitleRibbon("communication_title"),
                        new CloseButton(),
                        tabs = new TabBar("inbox_tab", "news_tab", "friends_tab")
                        {
                            Left = 36, Right = 136, Top = 84, Changed = ChangeTabScreen,
                        },
                        inboxScroller = new InboxScroller { Left = 26, Right = 26, Top = 176, Bottom = 30 },
                        newsScroller = new NewsScroller { Left = 26, Right = 26, Top = 176, Bottom = 30 },
                        friendsInviteView = new FriendsInviteView { Left = 26, Right = 26, Top = 176, Bottom = 30 },
                        emptyInboxMessageObject = new EmptyListHint("inbox_empty", "mail"),
                        emptyNewsMessageObject = new EmptyListHint("news_empty", "mail"),
                        screenLoader = new RequestLoader
                        {
                            Ask = () => GameManager.API.CommunicationOverview(), IsKnown = () => Communication.IsKnown,
                        },
                    ],
                },
            ],
        };
    }
}
