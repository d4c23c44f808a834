namespace Velmora.Managers;

/// <summary>One of the clans of a league on its pedestal: the better it stands, the higher.</summary>
public sealed class ClanLeagueParticipatingClan : TweenButton
{
    private const double LABELS_HEIGHT = 96;

    private static readonly double[] heights = [240, 176, 130, 90, 60];

    private readonly int index;
    private readonly ClanEmblem emblem;
    private readonly Node pedestal;
    private readonly Label clanNameLabel, pointsLabel;

    private ClanInLeagueData? cachedClanData;

    /// <param name="p_index">Its place, from 0 on.</param>
    public ClanLeagueParticipatingClan(int p_index)
    {
        (index, Grow, animationTargetScale, Tapped) = (p_index, 1, 0.97, ViewClanProfilePressed);
        var (height, width) = (heights[p_index], p_index == 0 ? 210.0 : 168);
        Children =
        [
            pedestal = new Node { Left = 0, Right = 0, Bottom = LABELS_HEIGHT, Height = height },
            emblem = new ClanEmblem(width) { Bottom = LABELS_HEIGHT + height - 4 },
            new PlaceMark(p_width: 70) { Place = p_index + 1, Bottom = LABELS_HEIGHT + height - 8, X = width * 0.42 },
            clanNameLabel = new Label("", Letters.SmallName) { Left = 6, Right = 6, Bottom = 46, IsPlain = true, Shrinks = true },
            pointsLabel = new Label("", Letters.Number with { Size = 32, Colour = Palette.Lavender })
            {
                Left = 6, Right = 6, Bottom = 4, Shrinks = true,
            },
        ];
    }

    /// <param name="p_clan">Nothing if nobody stands there.</param>
    public void SetData(ClanInLeagueData? p_clan)
    {
        var isOwn = p_clan is { IsOwn: true };
        cachedClanData = p_clan;
        Name = p_clan?.clanName ?? $"place {index + 1}";
        emblem.Show(p_clan?.clanPattern ?? 0, p_clan?.clanSymbol ?? 0);
        emblem.Opacity = p_clan is null ? 0.3 : 1;
        clanNameLabel.Text = p_clan?.clanName ?? LocalizationManager.GetKeyValue("n_a");
        clanNameLabel.Style = clanNameLabel.Style with { Colour = isOwn ? Palette.PaleGold : Palette.White };
        pointsLabel.Text = p_clan is null ? "" : Notation.SpacedNumber(p_clan.points);
        pedestal.Look = new SkinLook(new Skin.Pedestal(isOwn ? Tone.Gold : p_clan is null ? Tone.Grey : Tone.Violet));
    }

    private void ViewClanProfilePressed()
    {
        if (cachedClanData is not null)
        {
            ClanJoinInfoCellview.ShowProfile(cachedClanData.clanName);
        }
    }
}
