namespace Velmora.Managers;

public sealed partial class ClansJoinCreateScreenManager
{
    public ClansJoinCreateScreenManager()
        : base(E_ScreenType.BehindUI)
    {
        screenRectangle = new Panel
        {
            Left = 24,
            Right = 24,
            Children =
            [
                new TitleRibbon("main_menu_clans"),
                new CloseButton(),
                tabs = new TabBar("clans_tab_join", "clans_tab_create") { Left = 36, Right = 130, Top = 84, Changed = ChangeTabScreen },
                joinPanel = new Node
                {
                    Left = 30,
                    Right = 30,
                    Top = 182,
                    Bottom = 24,
                    Children =
                    [
                        new Row
                        {
                            Left = 0,
                            Right = 0,
                            Top = 0,
                            Gap = 16,
                            Children =
                            [
                                searchInput = new InputField { Grow = 1, MaxLength = 40, Submitted = SearchButton },
                                new Button("search_upper", Tone.Blue) { Width = 260, Height = 100, Tapped = SearchButton },
                            ],
                        },
                        clansScroller = new ClanJoinScroller { Top = 118 },
                        loader = new Loader(),
                        noClansText = new EmptyListHint("clans_none_found", "clans"),
                    ],
                },
                createPanel = new Node
                {
                    Left = 30,
                    Right = 30,
                    Top = 182,
                    Bottom = 24,
                    Children =
                    [
                        formScroll = new ScrollArea { Bottom = 140, Children = [form = new ClanForm { HasFeaturedMessage = false }] },
                        new Button("clan_create_upper", Tone.Gold)
                        {
                            Width = 640,
                            Bottom = 6,
                            Price = ClanRules.FOUNDING_COST,
                            Asks = CreateClanButton,
                        },
                    ],
                },
            ],
        };
    }
}
