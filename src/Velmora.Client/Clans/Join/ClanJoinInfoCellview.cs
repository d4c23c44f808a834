namespace Velmora;

/// <summary>A clan that can be joined.</summary>
public sealed class ClanJoinInfoCellview : Node, ICell<ClanJoinListData>
{
    private readonly ClanEmblem emblem;
    private readonly Label clanNameLabel, membersLabel, medalsLabel;
    private readonly Button viewButton;
    private readonly TweenButton medalIcon;

    private string clanName = "";

    public ClanJoinInfoCellview() => Children =
    [
        new ListRow { Top = 5, Bottom = 5 },
        new Row
        {
            Left = 26,
            Right = 26,
            Gap = 20,
            Children =
            [
                emblem = new ClanEmblem(p_width: 116),
                new Column
                {
                    Grow = 1,
                    Gap = 6,
                    Children =
                    [
                        clanNameLabel = new WrittenLabel(Letters.Name),
                        new Row
                        {
                            Left = 0,
                            Gap = 12,
                            Children =
                            [
                                new Image(Pictures.Icon("hat")) { Width = 44 },
                                membersLabel = new Label("", Letters.Number with { Size = 32 }) { Width = 130, Align = Align.Left },
                                medalIcon = new TweenButton
                                {
                                    Width = 44,
                                    Height = 44,
                                    Look = Pictures.Icon("medal"),
                                    Tapped = MedalIconPressed,
                                },
                                medalsLabel = new Label("", Letters.Number with { Size = 32 }) { Width = 130, Align = Align.Left },
                            ],
                        },
                    ],
                },
                viewButton = new Button("clan_view", Tone.Blue) { Width = 240, Height = 96, Tapped = ViewClanProfilePressed },
            ],
        },
    ];

    /// <summary>Opens the profile of any clan.</summary>
    public static void ShowProfile(string p_clan)
    {
        SharedData.clansData.cachedProfileClanName = p_clan;
        ScreensManager.Instance.ShowScreen(E_ScreenName.ClanProfile);
    }

    public void SetData(ClanJoinListData p_clan)
    {
        viewButton.Name = $"view {p_clan.clanName}";
        (clanName, clanNameLabel.Text) = (p_clan.clanName, p_clan.clanName);
        emblem.Show(p_clan.clanEmblemPattern, p_clan.clanEmblemSymbol);
        membersLabel.Text = $"{p_clan.members} / {p_clan.membersMax}";
        medalsLabel.Text = $"x{Notation.SpacedNumber(p_clan.medals)}";
    }

    private void ViewClanProfilePressed() => ShowProfile(clanName);

    private void MedalIconPressed() =>
        TooltipManager.Instance.ShowTooltip(LocalizationManager.GetMarkedValue("clan_medal_tooltip"), medalIcon, p_width: 600);
}
