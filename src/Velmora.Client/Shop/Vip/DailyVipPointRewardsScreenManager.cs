namespace Velmora.Managers;

/// <summary>Today's VIP points, and why it pays to come again tomorrow.</summary>
public sealed partial class DailyVipPointRewardsScreenManager : BaseScreenManager
{
    private const double ROW_SECONDS = 0.5;
    private const double BETWEEN_ROWS = 0.15;

    private readonly AnimatedCharacterManager animatedMascotManager;
    private readonly CountedRow todaysPoints, consecutiveDays, nextPoints;
    private readonly Button thanksButton;
    private readonly RoutineHandle intro = new(), thanks = new();

    private int collectedPoints;

    /// <param name="p_points">Those that the player has just collected.</param>
    public void SetScreenData(int p_points)
    {
        collectedPoints = p_points;
        ScreensManager.Instance.ShowScreen(E_ScreenName.DailyVipPointRewards);
    }

    public override void Leave() => Run(C_Thank(), thanks, IfRunning.Keep);

    public override void Confirm() => Leave();

    protected override void OnShown()
    {
        animatedMascotManager.ShowMascot(true);
        Run(C_Count(), intro, IfRunning.Replace);
    }

    protected override void OnHidden()
    {
        intro.Stop();
        animatedMascotManager.ShowMascot(false);
    }

    private async Routine C_Count()
    {
        var days = SharedData.vipInfo.ConsecutiveLoginDays;
        (todaysPoints.Opacity, consecutiveDays.Opacity, nextPoints.Opacity, thanksButton.Opacity) = (0, 0, 0, 0);
        await Wait.Seconds(0.4);
        await C_ShowRow(todaysPoints, collectedPoints, ROW_SECONDS);
        await C_ShowRow(consecutiveDays, days, ROW_SECONDS / 2);
        await C_ShowRow(nextPoints, VipPoints.OfDay(days + 1), ROW_SECONDS);
        thanksButton.FadeTo(1, ROW_SECONDS);
    }

    private async Routine C_ShowRow(CountedRow p_row, int p_value, double p_seconds)
    {
        p_row.Value = 0;
        p_row.FadeTo(1, ROW_SECONDS);
        p_row.MoveXFrom(-150, ROW_SECONDS);
        await Wait.Seconds(BETWEEN_ROWS);
        Animate(0, p_value, p_seconds, value => p_row.Value = (int)value, Ease.Linear).Then(p_row.Pulse);
        await Wait.Seconds(p_seconds);
    }

    /// <summary>The points fly to where they count. They were the player's before.</summary>
    private async Routine C_Thank()
    {
        var canvas = MasterCanvasManager.Instance;
        canvas.floatingTextOne.ShowFloatingText(
            LocalizationManager.GetKeyValue("vip_points_added", ("{num}", Notation.SpacedNumber(collectedPoints))));
        canvas.dynamicFlyingItems.ShowFlyingIconUI(
            Pictures.Icon("vip_points"), p_quantity: 3, todaysPoints, ScreensManager.Instance.Screen<VipScreenManager>().vipIconTarget);
        await Wait.Seconds(1);
        if (ScreensManager.Instance.CurrentScreen == this)
        {
            ScreensManager.Instance.CloseCurrentScreen();
        }
    }

    /// <summary>A line with a number that counts up.</summary>
    private sealed class CountedRow : Node
    {
        private readonly Label number;
        private readonly Image icon;

        public CountedRow(string p_key, string p_icon)
        {
            (Left, Right, Height) = (0, 0, 120);
            Children =
            [
                new ListRow(),
                new Row
                {
                    Left = 36,
                    Right = 36,
                    Gap = 20,
                    Children =
                    [
                        new LocalizeString(p_key, Letters.Message with { Size = 42 }) { Grow = 1, Align = Align.Left, Shrinks = true },
                        number = new Label("", Letters.Title),
                        icon = new Image(Pictures.Icon(p_icon)) { Width = 84 },
                    ],
                },
            ];
        }

        public int Value
        {
            set => number.Text = Notation.SpacedNumber(value);
        }

        public void Pulse() => icon.ScaleTo(1.3, 0.2).BackAndForth(times: 2);
    }
}
