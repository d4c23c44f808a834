namespace Velmora.Managers;

public sealed partial class ClanLeagueManager
{
    private const int TEAMS = 5;

    /// <summary>From left to right: the best stands in the middle.</summary>
    private static readonly int[] places = [3, 1, 0, 2, 4];

    public ClanLeagueManager()
    {
        participatingObjectsList = [.. Enumerable.Range(0, TEAMS).Select(place => new ClanLeagueParticipatingClan(place))];
        goalButtonsList =
        [
            .. Enumerable.Range(0, DAYS).Select(_ => new ClanLeagueGoalDayButton(day => ChangeGoalListTab(day, p_reset: true))),
        ];
        Children =
        [
            leagueInCoolDownContentObject = new Column
            {
                Gap = 30,
                Children =
                [
                    new Image(Pictures.Icon("medal")) { Height = 260 },
                    new LocalizeString("clan_league_pause", Letters.Message) { Width = 900 },
                    cooldownTimeLabel = new Label("", Letters.Title),
                ],
            },
            leagueActiveContentObject = new Node
            {
                Children =
                [
                    leagueDescriptionLabel = new Label("", Letters.Sentence)
                    {
                        Left = 36, Width = 600, Top = 24, Align = Align.Left, MaxLines = 2,
                    },
                    timeleftLabel = new TimePlate { Left = 680, Top = 48 },
                    new InfoButton("clan_league_info_msg") { Right = 330, Top = 40 },
                    new Button("clan_rankings_upper", Tone.Violet)
                    {
                        Right = 28, Top = 22, Width = 286, Height = 90, Tapped = ViewRankingButton,
                    },
                    new Row
                    {
                        Left = 28,
                        Right = 28,
                        Top = 130,
                        Height = 560,
                        Gap = 3,
                        Children = [.. places.Select(place => participatingObjectsList[place])],
                    },
                    ownRow = new TweenButton
                    {
                        Name = "OwnPlace",
                        Left = 28,
                        Right = 28,
                        Top = 712,
                        Height = 118,
                        animationTargetScale = 0.98,
                        Look = new SkinLook(new Skin.Row(IsChosen: true)),
                        Tapped = OpenLeagueMemberRank,
                        Children =
                        [
                            new Row
                            {
                                Left = 26,
                                Right = 40,
                                Gap = 26,
                                Children =
                                [
                                    new ProfileUIFrameViewManager(p_isSelfPlayersFrame: true, p_width: 96) { IsTouchable = false },
                                    new LocalizeString("clan_league_own_place", Letters.Name)
                                    {
                                        Grow = 1, Align = Align.Left, Shrinks = true,
                                    },
                                    ownPlace = new PlaceMark(p_width: 74),
                                    playerPointsLabel = new PointsLabel { Width = 230 },
                                ],
                            },
                        ],
                    },
                    new Node { Left = 28, Right = 28, Top = 918, Height = 4, Look = new SkinLook(new Skin.TabLine()) },
                    new Row { Left = 28, Right = 28, Top = 846, Height = 74, Gap = 8, Children = goalButtonsList },
                    endsInLabel = new Label("", Letters.Hint with { Size = 30 }) { Top = 930 },
                    new Node
                    {
                        Left = 28,
                        Right = 28,
                        Top = 974,
                        Bottom = 18,
                        Mask = Mask.Box,
                        Children = goalsScrollersList = [.. Enumerable.Range(0, DAYS).Select(_ => new ClanLeagueGoalsScroller())],
                    },
                ],
            },
        ];
    }
}
