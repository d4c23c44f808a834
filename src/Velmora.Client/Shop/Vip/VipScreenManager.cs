namespace Velmora.Managers;

/// <summary>
/// The VIP programme: the way to the next level, what waits today, and what any level gives. The points grow in sight of the player,
/// so they wait as long as something lies over the screen.
/// </summary>
public sealed partial class VipScreenManager : BaseScreenManager
{
    /// <summary>Where the points fly that the player gets.</summary>
    public readonly FlyingTarget vipIconTarget;

    private readonly VipPointsBar pointsBar;
    private readonly Image levelBadge;
    private readonly Label todaysPointText, consecutiveLoginDaysText, benefitsTitleText;
    private readonly Button buyPointsButton;
    private readonly SignButton leftButton, rightButton;
    private readonly BenefitsScroller benefitsScroller;
    private readonly VipFreeChest vipFreeChest;
    private readonly VipGoldChest vipGoldChest;

    private int levelDisplayed;

    private static VipInfoSO VipInfo => SharedData.vipInfo;

    private static ScreensManager Screens => ScreensManager.Instance;

    public override bool GoesOnOverPauses => true;

    protected override void OnCreated()
    {
        WhileAlive(GameAPI.onVipInfoReceived, UpdateScreenInfo);
        WhileAlive(ScreensManager.OnScreenUncovered, FollowPoints);
        WhileEnabled(GameManager.OnTimersUpdate, ShowDays);
    }

    protected override void OnShown()
    {
        GameManager.API.TillOverview();
        pointsBar.Empty();
        UpdateScreenInfo();
    }

    private static string Blue(int p_value) => $"<b><color=#88d4ed>{Notation.SpacedNumber(p_value)}</color></b>";

    private static WssRequest PointsCollect() =>
        GameManager.API.VIPPointsCollect(Screens.Screen<DailyVipPointRewardsScreenManager>().SetScreenData);

    private void UpdateScreenInfo()
    {
        if (!isScreenOpen)
        {
            return;
        }

        levelBadge.Look = Pictures.Icon($"vip_{VipInfo.Level}");
        buyPointsButton.IsInteractable = VipInfo.TargetPoints > 0;
        ShowDays();
        DisplayLevelInformation(VipInfo.Level);
        FollowPoints();
    }

    /// <summary>The next day may begin while the player looks.</summary>
    private void ShowDays()
    {
        var days = VipInfo.ConsecutiveLoginDays;
        todaysPointText.Text = LocalizationManager.GetKeyValue("vip_todays_points", ("{num}", Blue(VipPoints.OfDay(days))));
        consecutiveLoginDaysText.Text = LocalizationManager.GetKeyValue("vip_consecutive_logins_days", ("{num}", Blue(days)));
    }

    private void FollowPoints()
    {
        if (isScreenOpen && Screens.CurrentScreen == this)
        {
            pointsBar.FollowPoints(OpenLevelUp);
        }
    }

    private void OpenLevelUp()
    {
        if (Screens.CurrentScreen == this)
        {
            Screens.ShowScreen(E_ScreenName.VipLevelUp);
        }
    }

    private void DisplayLevelInformation(int p_level)
    {
        levelDisplayed = p_level;
        benefitsTitleText.Text = LocalizationManager.GetKeyValue("vip_level_benefits", ("{num}", p_level));
        (leftButton.IsInteractable, rightButton.IsInteractable) = (p_level > 0, p_level < SharedData.vipData.LastLevel);
        benefitsScroller.Display(p_level);
        vipFreeChest.DisplayChestInfo(p_level);
        vipGoldChest.DisplayChestInfo(p_level);
    }
}
