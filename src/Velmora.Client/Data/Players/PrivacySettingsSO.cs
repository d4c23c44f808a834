namespace Velmora.Data;

/// <summary>What the player lets others see, and how smoothly the game runs.</summary>
public sealed class PrivacySettingsSO
{
    private const string FPS_PREFERENCE = "fpsMode";

    /// <summary>The VIP level, and with it the golden frame.</summary>
    public bool showVipInfo = true;

    private int serverFpsMode = 60;

    /// <summary>Frames in a second, 30 or 60. What was chosen on this machine counts more than what the server knows.</summary>
    public int fpsMode
    {
        get => Game.Device.Preferences.Get(FPS_PREFERENCE, serverFpsMode);
        set => Game.Device.Preferences.Set(FPS_PREFERENCE, value);
    }

    /// <summary>What the player has chosen on any machine.</summary>
    public void FollowServer(JSONNode p_userData)
    {
        showVipInfo = p_userData["show_my_vip"] == 1;
        serverFpsMode = p_userData["fps_mode"] == 30 ? 30 : 60;
    }
}
