using Velmora.Art.Rooms;

namespace Velmora.Managers;

public sealed partial class BossCenterScreenManager
{
    public BossCenterScreenManager()
        : base(E_ScreenType.FullScreen, E_ScreenAnimationType.FadeInFadeOut, p_span: 2)
    {
        screenRectangle = new Node
        {
            Children =
            [
                .. Room(BackRoom.View, "boss_center_title", new ResourceCounter(E_ResourceType.Gold, "gold") { Shop = E_ScreenName.ShopGoldTab }),
                loaderObject = new RequestLoader
                {
                    Ask = () => GameManager.API.BossCenterScreen(),
                    IsKnown = () => SharedData.bossCenterDatabase.bossCenterDataLoaded,
                },
                scrollRect = new ScrollArea
                {
                    Left = 20,
                    Right = 20,
                    Top = 500,
                    Bottom = 0,
                    Children =
                    [
                        new Column
                        {
                            Left = 8,
                            Right = 8,
                            Top = 0,
                            Gap = 34,
                            Padding = new Sides(0, 96, 0, 40),
                            Children =
                            [
                                bossOfTheMonthButton = new TweenButton
                                {
                                    Name = "boss_of_the_month",
                                    Left = 0,
                                    Right = 0,
                                    Height = 390,
                                    animationTargetScale = 0.98,
                                    Tapped = () => ScreensManager.Instance.ShowScreen(E_ScreenName.BossOfTheMonth),
                                    Children =
                                    [
                                        new LocalizeString("boss_of_the_month", Letters.Name with { Colour = Palette.PaleGold }) { Left = 48, Top = 34 },
                                        bossNameLabel = new Label("", Letters.Title with { Size = 104 }) { Left = 46, Top = 84, MaxWidth = 560, Shrinks = true },
                                        starsList = new StarRow { Left = 46, Top = 214, Width = 320, Height = 60 },
                                        new Row
                                        {
                                            Left = 48,
                                            Bottom = 44,
                                            Gap = 18,
                                            Children =
                                            [
                                                new LocalizeString("boss_of_the_month_only", Letters.Sentence with { Size = 34 }),
                                                botmExpireTimeLabel = new TimePlate(),
                                            ],
                                        },
                                    ],
                                },
                                new Grid(1)
                                {
                                    Left = 0,
                                    Right = 0,
                                    ColumnWidth = 1100,
                                    Gap = 34,
                                    IsLastLineCentred = true,
                                    Children = pools =
                                    [
                                        new RecruitBanner(E_BossRecruitType.world_recruit),
                                        new RecruitBanner(E_BossRecruitType.legendary),
                                        new RecruitBanner(E_BossRecruitType.daily),
                                        new RecruitBanner(E_BossRecruitType.general),
                                    ],
                                },
                            ],
                        },
                    ],
                },
            ],
        };
    }
}
