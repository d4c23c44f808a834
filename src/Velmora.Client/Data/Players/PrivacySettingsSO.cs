namespace Velmora.Data;

/// <summary>What the player lets others see.</summary>
public sealed class PrivacySettingsSO
{
    /// <summary>The VIP level, and with it the golden frame.</summary>
    public bool showVipInfo = true;
}
