namespace Velmora.Managers;

/// <summary>
/// While the game is put away, the desktop tells the player what has become ready. All of it is known before: it is planned when
/// the game goes, and forgotten when the player comes back.
/// </summary>
public sealed class PushNotificationsManager : Node
{
    private static IEnumerable<BaseBuilding> Buildings => BuilderSystem.Instance?.buildingDataList.Values ?? Enumerable.Empty<BaseBuilding>();

    private static int HelicopterTimeLeft =>
        CrimesManager.Instance?.Helicopter.TravelTimeLeft ?? SharedData.helicopterTimer.AccurateTimeLeft;

    protected override void OnCreated()
    {
        WhileAlive(GameManager.OnBeforeSoftClose, Plan);
        WhileAlive(Stage.PauseChanged, Forget);
    }

    private void Forget(bool p_isPaused)
    {
        if (!p_isPaused)
        {
            Stage.Device.ForgetNotifications();
        }
    }

    private void Plan()
    {
        var wanted = SharedData.pushNotificationsSettings;
        if (!wanted.PushNotifications)
        {
            return;
        }

        (bool IsWanted, string Key, int SecondsLeft)[] all =
        [
            .. Buildings.Where(building => building.IsUpgrading)
                .Select(building => (wanted.UpgradeCompleted, "push_text_upgrade", building.UpgradeTime)),
            .. Buildings.Where(building => building.buildingType is E_EmpireBuildingType.library)
                .Select(building => (wanted.CollectBooks, "push_text_books", building.ProduceTime)),
            (wanted.SpinGoldMachine, "push_text_gold_machine", SharedData.goldMachineCountdownTimer.AccurateTimeLeft),
            (wanted.SpinWheelOfFortune, "push_text_wheel", SharedData.casinoData.wheelFreeSpinTimer.AccurateTimeLeft),
            (wanted.HelicopterArrived, "push_text_helicopter", HelicopterTimeLeft),
        ];
        foreach (var (isWanted, key, secondsLeft) in all)
        {
            if (isWanted && secondsLeft > 0)
            {
                Stage.Device.NotifyLater(TimeSpan.FromSeconds(secondsLeft), LocalizationManager.GetKeyValue(key));
            }
        }
    }
}
