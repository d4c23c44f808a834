namespace Velmora.Managers;

/// <summary>Today's VIP points, or how long it is until tomorrow's.</summary>
public sealed class VIpPointsChest : TweenButton
{
    private readonly Image chest;
    private readonly TimePlate remainingTimeText;
    private readonly Badge badge;

    private WssRequest? collection;

    public VIpPointsChest()
    {
        (Name, Width, Height) = ("collect_vip_points", 200, 230);
        Tapped = CollectOnce;
        Children =
        [
            chest = new Image(Pictures.Icon("vip_points")) { Width = 170, Top = 0 },
            remainingTimeText = new TimePlate { Bottom = 0, Scale = 1.2 },
            badge = new Badge { Top = 4, Right = 4, Text = "!" },
        ];
    }

    public required Func<WssRequest> Collect { get; init; }

    private static VipInfoSO VipInfo => SharedData.vipInfo;

    protected override void OnCreated()
    {
        WhileEnabled(GameManager.OnTimersUpdate, SetChestStatus);
        WhileAlive(GameAPI.onVipInfoReceived, SetChestStatus);
    }

    protected override void OnEnabled() => SetChestStatus();

    private void CollectOnce()
    {
        if (collection is null or { IsOver: true })
        {
            collection = Collect();
        }
    }

    private void SetChestStatus()
    {
        var isFull = VipInfo.DailyVIPPointsAvailable;
        (badge.IsActive, IsInteractable, chest.Tint) = (isFull, isFull, isFull ? null : Tint.Grey(0.8));
        remainingTimeText.Text = isFull ? LocalizationManager.GetKeyValue("vip_collect") : Notation.ShortDate(VipInfo.NextDayTimeLeft);
    }
}
