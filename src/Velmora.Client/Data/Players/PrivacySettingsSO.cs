namespace Velmora.Data;

/// <summary>What the player lets others see, and how smoothly the game runs.</summary>
public sealed class PrivacySettingsSO
{
    private const string FPS_PREFERENCE = "fpsMode";

    /// <summary>The VIP level, and with it the golden frame.</summary>
    public bool showVipInfo = true;

    /// <summary>Frames in a second, 30 or 60, on this machine.</summary>
    public int fpsMode
    {
        get => Game.Device.Preferences.Get(FPS_PREFERENCE, 60);
        set => Game.Device.Preferences.Set(FPS_PREFERENCE, value);
    }
}
