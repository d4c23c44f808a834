namespace Velmora.Managers;

/// <summary>What the player wants to hear of while the game is closed: one switch for all, and one for each kind.</summary>
public sealed class PushSection : Column
{
    private const double FOLDING_SECONDS = 0.15;

    private readonly SettingsSwitch general, upgradeCompleted, collectBooks;
    private readonly SettingsSwitch spinGoldMachine, spinWheelOfFortune, helicopterArrived;
    private readonly Node hideableSwitchesPanel;

    public PushSection()
    {
        (Left, Right, Gap) = (0, 0, 14);
        Children =
        [
            general = new SettingsSwitch("settings_push", "slot_bell", UpdateGeneralPushNotificationsSetting),
            hideableSwitchesPanel = new Column
            {
                Left = 40,
                Right = 0,
                Gap = 14,
                Children =
                [
                    upgradeCompleted = new SettingsSwitch(
                        "settings_push_upgrade", "hammer", Kind("push_upgrade_completed", push => push.SwitchUpgradeCompleted())),
                    collectBooks = new SettingsSwitch(
                        "settings_push_books", "book_epic", Kind("push_collect_books", push => push.SwitchCollectBooks())),
                    spinGoldMachine = new SettingsSwitch(
                        "settings_push_gold_machine", "machine", Kind("push_gold_machine", push => push.SwitchPushGoldMachine())),
                    spinWheelOfFortune = new SettingsSwitch(
                        "settings_push_wheel", "wheel", Kind("push_wheel_of_fortune", push => push.SwitchSpinWheelOfFortune())),
                    helicopterArrived = new SettingsSwitch(
                        "settings_push_helicopter", "copter", Kind("push_helicopter_arrival", push => push.SwitchHelicopterArrival())),
                ],
            },
        ];
    }

    private static PushNotificationsSettingsSO Store => SharedData.pushNotificationsSettings;

    public void InitPushNotificationsSettings()
    {
        var isOn = Store.PushNotifications && Stage.Device.CanNotify;
        general.IsOn = isOn;
        upgradeCompleted.IsOn = Store.UpgradeCompleted;
        collectBooks.IsOn = Store.CollectBooks;
        spinGoldMachine.IsOn = Store.SpinGoldMachine;
        spinWheelOfFortune.IsOn = Store.SpinWheelOfFortune;
        helicopterArrived.IsOn = Store.HelicopterArrived;
        (hideableSwitchesPanel.IsActive, hideableSwitchesPanel.Opacity) = (isOn, 1);
    }

    private static Action<bool> Kind(string p_setting, Action<PushNotificationsSettingsSO> p_switch) => state =>
    {
        p_switch(Store);
        GameManager.API.UpdateSettings(p_setting, state);
    };

    private void UpdateGeneralPushNotificationsSetting(bool p_state)
    {
        if (p_state && !Stage.Device.CanNotify)
        {
            general.IsOn = false;
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.EnablePushNotificationsOnAppSettings);
            return;
        }

        Store.SetPushNotifications(p_state);
        GameManager.API.UpdateSettings("push_notifications", p_state);
        hideableSwitchesPanel.IsActive = true;
        hideableSwitchesPanel.FadeTo(p_state ? 1 : 0, FOLDING_SECONDS)
            .Then(() => hideableSwitchesPanel.IsActive = Store.PushNotifications);
    }
}
