namespace Velmora.Managers;

public sealed partial class DailyVipPointRewardsScreenManager
{
    public DailyVipPointRewardsScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        screenRectangle = new Node
        {
            Width = 1100,
            Height = 1420,
            Children =
            [
                animatedMascotManager = new AnimatedCharacterManager(E_AnimatedCharacter.guyInSuit)
                {
                    Width = 560, Top = 0,
                },
                new Panel
                {
                    Height = 890,
                    Bottom = 0,
                    Children =
                    [
                        new TitleRibbon("daily_vip_rewards_title"),
                        new LocalizeString("daily_vip_rewards_description", Letters.Message) { Left = 60, Right = 60, Top = 86, MaxLines = 2 },
                        new Column
                        {
                            Left = 44,
                            Right = 44,
                            Top = 232,
                            Gap = 18,
                            Children =
                            [
                                todaysPoints = new CountedRow("daily_vip_rewards_today", "vip_points"),
                                consecutiveDays = new CountedRow("daily_vip_rewards_days", "clock"),
                                nextPoints = new CountedRow("daily_vip_rewards_tomorrow", "vip_points"),
                            ],
                        },
                        thanksButton = new Button("crime_successful_thanks") { Width = 460, Bottom = 54, Tapped = Leave },
                    ],
                },
            ],
        };
    }
}
