namespace Velmora.Managers;

public sealed partial class CampaignMainUI
{
    public CampaignMainUI()
    {
        Children =
        [
            new Row
            {
                Left = 214,
                Right = 20,
                Top = 20,
                Height = 58,
                Gap = 32,
                Children =
                [
                    Explained("campaign_energy_tooltip", campaignEnergyCounterText = new Counter("energy")),
                    Explained("item_description_boss_coins", bossCoinsCounter = new Counter("boss_coins")),
                    new Node
                    {
                        Grow = 1,
                        Children = [new ResourceCounter(E_ResourceType.Gold, "gold") { Shop = E_ScreenName.ShopGoldTab }],
                    },
                ],
            },
            campaignEnergyNextReplenishTimerText = new TimePlate { Left = 330, Top = 84 },
            backButton = new RoundButton("back") { Left = 42, Top = 226, Tapped = OnBackButtonPressed.Raise },
            areaTitle = new TitleRibbon { Top = 188, Width = 640 },
            completionRewardContainer = new Panel
            {
                Name = "area reward",
                Bottom = 222,
                Width = 640,
                Height = 144,
                Tapped = () => DisplayTooltip("area_completion_reward_message", completionRewardContainer!),
                Children =
                [
                    rewardIcon = new Image { Left = 30, Width = 106 },
                    new Column
                    {
                        Left = 164,
                        Right = 24,
                        Children =
                        [
                            new LocalizeString("area_completion_reward", Letters.Heading) { Left = 0, Align = Align.Left },
                            rewardText = new Label("", Letters.Sentence) { Left = 0, Align = Align.Left },
                        ],
                    },
                ],
            },
        ];
    }

    /// <summary>A counter that explains itself when it is tapped.</summary>
    internal static TweenButton Explained(string p_key, Counter p_counter) => new()
    {
        Name = p_key, Grow = 1, animationTargetScale = 0.96, Tapped = () => DisplayTooltip(p_key, p_counter), Children = [p_counter],
    };
}
