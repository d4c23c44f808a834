namespace Velmora.Ui;

/// <summary>What a place in the league brings: a chest with something beside it, and medals.</summary>
public sealed class ClanLeagueRewardView : Row
{
    private const int MOST_ITEMS = 3;

    private readonly TweenButton _chest, _medals;
    private readonly Label _tier, _nothing;
    private readonly MedalsLabel _medalsLabel;
    private readonly List<(TweenButton Slot, Image Icon, Label Amount)> _items = [];

    private int _chestTier;

    public ClanLeagueRewardView()
    {
        Gap = 10;
        for (var i = 0; i < MOST_ITEMS; i++)
        {
            var icon = new Image { Width = 58, Y = 8 };
            var amount = new Label("", Letters.SmallNumber with { Edge = Palette.Ink, EdgeWidth = 6 }) { Bottom = 0 };
            _items.Add((new TweenButton { Width = 76, Height = 90, Children = [icon, amount] }, icon, amount));
        }

        Children =
        [
            _chest = new TweenButton
            {
                Width = 96,
                Height = 90,
                Tapped = () => Explain("clan_event_rank_chest_tooltip", _chest!, ("{num}", _chestTier)),
                Children =
                [
                    new Image(Pictures.Icon(RewardSource.ClanChest.picture)) { Width = 84 },
                    _tier = new Label("", Letters.SmallNumber with { Edge = Palette.Ink, EdgeWidth = 6 }) { Bottom = 0 },
                ],
            },
            .. _items.Select(item => item.Slot),
            _nothing = new LocalizeString("clan_league_no_reward", Letters.Hint with { Size = 28 }) { Width = 180, MaxLines = 2 },
            _medals = new TweenButton
            {
                Width = 150,
                Height = 90,
                Tapped = () => Explain("clan_event_rank_medals_tooltip", _medals!),
                Children =
                [
                    new Image(Pictures.Icon("medal")) { Left = 0, Width = 52 },
                    _medalsLabel = new MedalsLabel { Left = 60, Right = 0, Align = Align.Left },
                ],
            },
        ];
    }

    /// <summary>A chest without anything beside it counts as none.</summary>
    public void SetData(ClanLeagueRewardsData reward)
    {
        var hasReward = reward.rewardItemList.Count > 0;
        (_chest.IsActive, _nothing.IsActive) = (hasReward, !hasReward);
        (_chestTier, _tier.Text) = ((int)reward.chestTier, $"{reward.chestTier}");
        _medalsLabel.Medals = reward.medals;
        foreach (var (i, (slot, icon, amount)) in _items.Index())
        {
            slot.IsActive = i < reward.rewardItemList.Count;
            if (slot.IsActive)
            {
                var item = reward.rewardItemList[i];
                (icon.Look, amount.Text) = (GameLocalDatabase.GetItemSprite(item.rewardItemType), $"+{item.rewardAmount}");
                slot.Tapped = () => TooltipManager.Instance.ShowTooltip(
                    LocalizationManager.GetItemDescription(item.rewardItemType, p_highlightMainValue: true), slot, p_width: 600);
            }
        }
    }

    private static void Explain(string key, Node what, params (string, object)[] values) =>
        TooltipManager.Instance.ShowTooltip(LocalizationManager.GetMarkedValue(key, values), what, p_width: 600);
}
