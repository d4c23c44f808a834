namespace Velmora.Data;

/// <summary>What the player wants to hear of while the game is closed. The server keeps it.</summary>
public sealed class PushNotificationsSettingsSO
{
    public bool PushNotifications { get; private set; }

    public bool UpgradeCompleted { get; private set; }

    public bool CollectBooks { get; private set; }

    public bool SpinGoldMachine { get; private set; }

    public bool SpinWheelOfFortune { get; private set; }

    public bool HelicopterArrived { get; private set; }

    /// <summary>By which the notification service knows this player, as the server has it.</summary>
    public string Token { get; private set; } = "";

    /// <param name="p_settings">User data or settings: both name the switches alike.</param>
    public void SetInitialSettings(JSONNode p_settings)
    {
        PushNotifications = p_settings["push_notifications"];
        UpgradeCompleted = p_settings["push_upgrade_completed"];
        CollectBooks = p_settings["push_collect_books"];
        SpinGoldMachine = p_settings["push_gold_machine"];
        SpinWheelOfFortune = p_settings["push_wheel_of_fortune"];
        HelicopterArrived = p_settings["push_helicopter_arrival"];
        Token = p_settings["push_token"];
    }

    public void SetPushNotifications(bool p_state) => PushNotifications = p_state;

    public void SwitchUpgradeCompleted() => UpgradeCompleted = !UpgradeCompleted;

    public void SwitchCollectBooks() => CollectBooks = !CollectBooks;

    public void SwitchPushGoldMachine() => SpinGoldMachine = !SpinGoldMachine;

    public void SwitchSpinWheelOfFortune() => SpinWheelOfFortune = !SpinWheelOfFortune;

    public void SwitchHelicopterArrival() => HelicopterArrived = !HelicopterArrived;

    public void SetPushToken(string p_token) => Token = p_token;
}
