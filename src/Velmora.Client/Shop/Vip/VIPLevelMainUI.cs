namespace Velmora.Managers;

/// <summary>The way to the VIP programme, with the player's level.</summary>
public sealed class VIPLevelMainUI() : HudShortcut("crown", E_ScreenName.Vip, E_NotificationZoneType.vip)
{
    protected override string TimerText => $"{LocalizationManager.GetKeyValue("vip_upper")} {SharedData.vipInfo.Level}";
}
