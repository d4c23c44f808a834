namespace Velmora.Managers;

/// <summary>A clan in the table of a league.</summary>
public sealed class ClanEventRankCellview : Node
{
    private readonly RankingRow row;
    private readonly PlaceMark place;
    private readonly ClanEmblem emblem;
    private readonly Label clanNameLabel, clanMedalsLabel;
    private readonly PointsLabel clanPointsLabel;
    private readonly ClanLeagueRewardView reward;
    private readonly TweenButton points;

    public ClanEventRankCellview()
    {
        (Left, Right, Height) = (0, 0, 236);
        Children =
        [
            row = new RankingRow(
                ClanJoinInfoCellview.ShowProfile,
                place = new PlaceMark(p_width: 74) { Left = 26 },
                emblem = new ClanEmblem(p_width: 108) { Left = 116 },
                clanNameLabel = new Label("", Letters.Name)
                {
                    Left = 244, Right = 330, Top = 18, Align = Align.Left, IsPlain = true, Shrinks = true,
                },
                new Image(Pictures.Icon("medal")) { Left = 244, Width = 42, Top = 72 },
                clanMedalsLabel = new Label("", Letters.Number with { Size = 32 }) { Left = 294, Top = 72 },
                points = new TweenButton
                {
                    Name = "points",
                    Right = 30,
                    Width = 290,
                    Top = 16,
                    Height = 84,
                    Tapped = () => TooltipManager.Instance.ShowTooltip(
                        LocalizationManager.GetMarkedValue("clan_event_rank_points_tooltip"), points!, p_width: 600),
                    Children = [clanPointsLabel = new PointsLabel(p_size: 40) { Left = 0, Right = 0, Align = Align.Right }],
                },
                reward = new ClanLeagueRewardView { Right = 24, Bottom = 10 }),
        ];
    }

    /// <param name="p_clan">Whose row it is.</param>
    /// <param name="p_place">From 1 on.</param>
    public void SetData(ClanInLeagueData p_clan, int p_place)
    {
        row.SetData(p_clan.clanName, p_clan.IsOwn);
        clanNameLabel.Text = p_clan.clanName;
        place.Place = p_place;
        emblem.Show(p_clan.clanPattern, p_clan.clanSymbol);
        clanMedalsLabel.Text = $"x{Notation.SpacedNumber(p_clan.clanMedals)}";
        clanPointsLabel.Points = p_clan.points;
        reward.SetData(p_clan.leagueReward);
    }
}

/// <summary>The clans of a league, the best first.</summary>
public sealed class ClanEventRankList : ScrollArea
{
    private const int TEAMS = 5;

    private readonly ClanEventRankCellview[] rows = [.. Enumerable.Range(0, TEAMS).Select(_ => new ClanEventRankCellview())];

    public ClanEventRankList() => Children = [new Column { Left = 0, Right = 0, Top = 0, Children = rows }];

    public void SetData(IReadOnlyList<ClanInLeagueData> p_clans)
    {
        foreach (var (i, row) in rows.Index())
        {
            row.IsActive = i < p_clans.Count;
            if (row.IsActive)
            {
                row.SetData(p_clans[i], i + 1);
            }
        }
    }
}
