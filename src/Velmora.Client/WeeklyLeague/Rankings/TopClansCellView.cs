namespace Velmora.Managers;

/// <summary>A clan in the ranking of all. A tap shows its profile.</summary>
public sealed class TopClansCellView : Node, ICell<RankingsClanItem>
{
    private readonly RankingRow row;
    private readonly TweenButton medalIcon;
    private readonly PlaceMark position;
    private readonly ClanEmblem emblem;
    private readonly UsernameAndClanDisplayer clanAndLeader;
    private readonly Label members, medals;

    public TopClansCellView() => Children =
    [
        row = new RankingRow(
            ClanJoinInfoCellview.ShowProfile,
            new Row
            {
                Left = 18,
                Right = 26,
                Gap = 16,
                Children =
                [
                    position = new PlaceMark(p_width: 72),
                    emblem = new ClanEmblem(p_width: 100),
                    clanAndLeader = new UsernameAndClanDisplayer { Grow = 1 },
                    members = new Label("", Letters.Number with { Size = 36 }) { Width = 120 },
                    medalIcon = new TweenButton { Width = 46, Height = 46, Look = Pictures.Icon("medal"), Tapped = MedalIconPressed },
                    medals = new Label("", Letters.Number) { Width = 150, Align = Align.Left, Shrinks = true },
                ],
            }),
    ];

    public void SetData(RankingsClanItem p_clan)
    {
        row.SetData(p_clan.clan, p_clan.IsOwn);
        position.Place = p_clan.isSearchResult ? 0 : p_clan.pos;
        emblem.Show(p_clan.emblem_pattern, p_clan.emblem_symbol);
        clanAndLeader.DisplayUsernameAndClan(p_clan.clan, p_clan.leader);
        members.Text = $"{p_clan.members}/{p_clan.members_max}";
        medals.Text = $"x{Notation.SpacedNumber(p_clan.medals)}";
    }

    private void MedalIconPressed() =>
        TooltipManager.Instance.ShowTooltip(LocalizationManager.GetMarkedValue("clan_medal_tooltip"), medalIcon, p_width: 600);
}
