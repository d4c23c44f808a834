namespace Velmora.Managers;

public sealed partial class ClanProfileScreenManager
{
    public ClanProfileScreenManager()
        : base(E_ScreenType.BehindUI)
    {
        screenRectangle = new Panel
        {
            Left = 24,
            Right = 24,
            Children =
            [
                clanNameLabel = new TitleRibbon { IsPlain = true },
                new CloseButton(),
                loader = new Loader(),
                content = new Column
                {
                    Left = 30,
                    Right = 30,
                    Top = 84,
                    Gap = 16,
                    Children =
                    [
                        new Row
                        {
                            Left = 0,
                            Right = 100,
                            Gap = 26,
                            Children =
                            [
                                emblem = new ClanEmblem(p_width: 210),
                                clanDescriptionLabel = new Label("", Letters.Sentence with { Size = 32 })
                                {
                                    Grow = 1, Align = Align.Left, IsPlain = true, MaxLines = 5,
                                },
                            ],
                        },
                        facts = new ClanFacts(),
                    ],
                },
                clanMembersScroller = new ClanMembersScroller { Left = 30, Right = 30, Top = 530, Bottom = 24 },
                joinButton = new Button { Width = 620, Bottom = 24, Asks = JoinButton },
            ],
        };
    }
}
