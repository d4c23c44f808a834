using System.Globalization;

namespace Velmora.Managers;

/// <summary>A league and the chance of each rarity there.</summary>
public sealed class PVP_LeagueRewardCellView : Node
{
    private const int RARITIES = 5;

    private readonly ListRow background;
    private readonly Label[] percentageLabels = [.. Enumerable.Range(0, RARITIES).Select(_ => new Label("", Letters.Number) { Bottom = 12 })];

    public PVP_LeagueRewardCellView(E_LeagueType p_league)
    {
        league = p_league;
        (Left, Right, Height) = (0, 0, 280);
        Children =
        [
            background = new ListRow(),
            new Image(GameLocalDatabase.GetLeaguePanelSprite(league)) { Left = 36, Width = 170 },
            new Column
            {
                Left = 240,
                Right = 30,
                Gap = 18,
                Children =
                [
                    new Row
                    {
                        Left = 0,
                        Right = 10,
                        Gap = 12,
                        Children =
                        [
                            new LocalizeString($"league_{league}", Letters.Name) { Grow = 1, Align = Align.Left },
                            new Image(Pictures.Icon("trophy")) { Height = 48 },
                            new Label($"{Notation.SpacedNumber(PVPOverviewShowreelManager.FirstTrophiesOf(league))}+", Letters.Number),
                        ],
                    },
                    new Row { Left = 0, Right = 0, Gap = 10, Children = [.. percentageLabels.Index().Select(one => Chance(one.Index + 1, one.Item))] },
                ],
            },
        ];
    }

    public E_LeagueType league { get; }

    /// <param name="p_chances">In per cent.</param>
    /// <param name="p_isOwn">The player is in it.</param>
    public void SetData(LeagueRewards p_chances, bool p_isOwn)
    {
        background.IsChosen = p_isOwn;
        double[] chances = [p_chances.common, p_chances.uncommon, p_chances.rare, p_chances.epic, p_chances.legendary];
        foreach (var (label, chance) in percentageLabels.Zip(chances))
        {
            label.Text = string.Create(CultureInfo.InvariantCulture, $"{chance:0.0} %");
        }
    }

    private static Node Chance(int p_rarity, Label p_percentage) => new()
    {
        Grow = 1,
        Height = 120,
        Look = new SkinLook(new Skin.Slot(Skin.ToneColours.OfRarity(p_rarity))),
        Children =
        [
            new LocalizeString($"{(E_RarityType)p_rarity}", Letters.SmallName with { Size = 30 }) { Left = 8, Right = 8, Top = 14, Shrinks = true },
            p_percentage,
        ],
    };
}
