namespace Velmora.Managers;

/// <summary>How likely each kind of boss is: the very numbers by which they are drawn.</summary>
public sealed class BossRecruitChanceRateScreenManager : BaseScreenManager
{
    private readonly Column rows;

    private E_BossRecruitType pool;

    public BossRecruitChanceRateScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        screenRectangle = new FittedPanel
        {
            Width = 960,
            Children =
            [
                new Column
                {
                    Left = 0,
                    Right = 0,
                    Padding = new Sides(60, 120, 60, 60),
                    Gap = 24,
                    Children =
                    [
                        new LocalizeString("boss_recruit_chances_message", Letters.Sentence) { Width = 800 },
                        rows = new Column { Left = 0, Right = 0, Gap = 12 },
                    ],
                },
                new TitleRibbon("boss_recruit_chances"),
                new CloseButton(),
            ],
        };
    }

    public static void Open(E_BossRecruitType p_pool)
    {
        ScreensManager.Instance.Screen<BossRecruitChanceRateScreenManager>().pool = p_pool;
        ScreensManager.Instance.ShowScreen(p_pool switch
        {
            E_BossRecruitType.legendary => E_ScreenName.LegendaryRecruitChanceRates,
            E_BossRecruitType.world_recruit => E_ScreenName.WorldRecruitEventChanceRates,
            _ => E_ScreenName.BossRecruitChanceRate,
        });
    }

    protected override void OnShown() => rows.Refill(SharedData.bossCenterDatabase.ChancesOf(pool).Select(chance =>
        new ValueRow(chance.Key) { Left = 0, Right = 0, Text = FormattableString.Invariant($"{chance.Chance:F1}%") }));
}
