namespace Velmora.Ui;

/// <summary>What a place in the weekly league is worth: a chest, research points or nothing.</summary>
public sealed class LeagueRewardView : TweenButton
{
    private readonly Image _picture;
    private readonly Label _amount;

    private int _tier;

    public LeagueRewardView()
    {
        (Width, Height) = (112, 120);
        Tapped = () => TooltipManager.Instance.ShowTooltip(
            LocalizationManager.GetMarkedValue(
                _tier > 0 ? "weekly_league_chest_tooltip" : "weekly_league_points_tooltip", ("{num}", _tier)),
            this,
            p_width: 600);
        Children =
        [
            _picture = new Image { Width = 92, Y = 10 },
            _amount = new Label("", Letters.SmallNumber with { Edge = Palette.Ink, EdgeWidth = 6 }) { Bottom = 0 },
        ];
    }

    public void SetData(LeagueItemReward reward)
    {
        _tier = reward.Tier;
        (IsVisible, IsTouchable) = (_tier > 0 || reward.research_points > 0, _tier > 0 || reward.research_points > 0);
        _picture.Look = Pictures.Icon(_tier > 0 ? reward.ChestPicture : "research_points");
        _amount.Text = _tier > 0
            ? LocalizationManager.GetKeyValue("weekly_league_tier", ("{tier_num}", _tier))
            : Notation.SpacedNumber(reward.research_points);
    }
}
