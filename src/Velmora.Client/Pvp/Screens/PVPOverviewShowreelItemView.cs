namespace Velmora.Managers;

/// <summary>A league on its banner, and from how many trophies on it holds.</summary>
public sealed class PVPOverviewShowreelItemView : Node
{
    private readonly Image leagueItemBackgroundImage, leagueItemIconImage;
    private readonly Label trophysAmountText, leagueText;

    public PVPOverviewShowreelItemView()
    {
        (Width, Height) = (330, 470);
        Children =
        [
            leagueItemBackgroundImage = new Image { Top = 0, Width = 330 },
            leagueItemIconImage = new Image { Top = 52, Width = 190 },
            leagueText = new Label("", Letters.Name with { Edge = Palette.Ink, EdgeWidth = 10 })
            {
                Top = 330, Width = 320, Shrinks = true,
            },
            TrophyRow = new Row
            {
                Top = 392,
                Gap = 8,
                Children = [new Image(Pictures.Icon("trophy")) { Height = 46 }, trophysAmountText = new Label("", Letters.OnMap)],
            },
        ];
    }

    public Node TrophyRow { get; }

    public Node NameLabel => leagueText;

    public E_LeagueType leagueType { get; private set; }

    public void SetItemData(E_LeagueType p_leagueType, int p_trophyAmount)
    {
        leagueType = p_leagueType;
        leagueItemBackgroundImage.Look = Pictures.Icon($"league_banner_{p_leagueType}");
        leagueItemIconImage.Look = Pictures.Icon($"league_weapon_{p_leagueType}");
        leagueText.Text = LocalizationManager.GetKeyValue($"league_{p_leagueType}");
        trophysAmountText.Text = $"{Notation.SpacedNumber(p_trophyAmount)}+";
    }
}
