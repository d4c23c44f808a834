namespace Velmora.Ui;

/// <summary>What a place in the league brings: a chest with something beside it, and medals.</summary>
public sealed class ClanLeagueRewardView : Row
{
    private const int MOST_ITEMS = 3;

    private readonly TweenButton chest, medals;
    private readonly Label tier, nothing;
    private readonly MedalsLabel medalsLabel;
    private readonly List<(TweenButton Slot, Image Icon, Label Amount)> items = [];

    private int chestTier;

    public ClanLeagueRewardView()
    {
        Gap = 10;
        for (var i = 0; i < MOST_ITEMS; i++)
        {
            var icon = new Image { Width = 58, Y = 8 };
            var amount = new Label("", Letters.SmallNumber with { Edge = Palette.Ink, EdgeWidth = 6 }) { Bottom = 0 };
            items.Add((new TweenButton { Width = 76, Height = 90, Children = [icon, amount] }, icon, amount));
        }

        Children =
        [
            chest = new TweenButton
            {
                Width = 96,
                Height = 90,
                Tapped = () => Explain("clan_event_rank_chest_tooltip", chest!, ("{num}", chestTier)),
                Children =
                [
                    new Image(Pictures.Icon(RewardSource.ClanChest.picture)) { Width = 84 },
                    tier = new Label("", Letters.SmallNumber with { Edge = Palette.Ink, EdgeWidth = 6 }) { Bottom = 0 },
                ],
            },
            .. items.Select(item => item.Slot),
            nothing = new LocalizeString("clan_league_no_reward", Letters.Hint with { Size = 28 }) { Width = 180, MaxLines = 2 },
            medals = new TweenButton
            {
                Width = 150,
                Height = 90,
                Tapped = () => Explain("clan_event_rank_medals_tooltip", medals!),
                Children =
                [
                    new Image(Pictures.Icon("medal")) { Left = 0, Width = 52 },
                    medalsLabel = new MedalsLabel { Left = 60, Right = 0, Align = Align.Left },
                ],
            },
        ];
    }

    /// <summary>A chest without anything beside it counts as none.</summary>
    public void SetData(ClanLeagueRewardsData p_reward)
    {
        var hasReward = p_reward.rewardItemList.Count > 0;
        (chest.IsActive, nothing.IsActive) = (hasReward, !hasReward);
        (chestTier, tier.Text) = ((int)p_reward.chestTier, $"{p_reward.chestTier}");
        medalsLabel.Medals = p_reward.medals;
        foreach (var (i, (slot, icon, amount)) in items.Index())
        {
            slot.IsActive = i < p_reward.rewardItemList.Count;
            if (slot.IsActive)
            {
                var item = p_reward.rewardItemList[i];
                (icon.Look, amount.Text) = (GameLocalDatabase.GetItemSprite(item.rewardItemType), $"+{item.rewardAmount}");
                slot.Tapped = () => TooltipManager.Instance.ShowTooltip(
                    LocalizationManager.GetItemDescription(item.rewardItemType, p_highlightMainValue: true), slot, p_width: 600);
            }
        }
    }

    private static void Explain(string p_key, Node p_what, params (string, object)[] p_values) =>
        TooltipManager.Instance.ShowTooltip(LocalizationManager.GetMarkedValue(p_key, p_values), p_what, p_width: 600);
}
