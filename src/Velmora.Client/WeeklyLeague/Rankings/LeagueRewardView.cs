namespace Velmora.Ui;

/// <summary>What a place in the weekly league is worth: a chest, research points or nothing.</summary>
public sealed class LeagueRewardView : TweenButton
{
    private readonly Image picture;
    private readonly Label amount;

    private int tier;

    public LeagueRewardView()
    {
        (Width, Height) = (112, 120);
        Tapped = () => TooltipManager.Instance.ShowTooltip(
            LocalizationManager.GetMarkedValue(
                tier > 0 ? "weekly_league_chest_tooltip" : "weekly_league_points_tooltip", ("{num}", tier)),
            this,
            p_width: 600);
        Children =
        [
            picture = new Image { Width = 92, Y = 10 },
            amount = new Label("", Letters.SmallNumber with { Edge = Palette.Ink, EdgeWidth = 6 }) { Bottom = 0 },
        ];
    }

    public void SetData(LeagueItemReward p_reward)
    {
        tier = p_reward.Tier;
        (IsVisible, IsTouchable) = (tier > 0 || p_reward.research_points > 0, tier > 0 || p_reward.research_points > 0);
        picture.Look = Pictures.Icon(tier > 0 ? p_reward.ChestPicture : "research_points");
        amount.Text = tier > 0
            ? LocalizationManager.GetKeyValue("weekly_league_tier", ("{tier_num}", tier))
            : Notation.SpacedNumber(p_reward.research_points);
    }
}
