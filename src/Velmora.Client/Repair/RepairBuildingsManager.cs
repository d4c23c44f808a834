namespace Velmora.Managers;

/// <summary>The hospital or the weapon repair shop. It calls the player when somebody waits and nobody is treated.</summary>
public sealed class RepairBuildingsManager(BaseBuilding p_building) : BaseBuildingManager(p_building)
{
    private bool IsHospital => buildingData.buildingType == E_EmpireBuildingType.hospital;

    private bool IsAnybodyWaiting => buildingData is { IsBuildingSleeping: true, BuildingLevel: > 0, IsUpgrading: false };

    /// <summary>Whoever has a building in his hand isn't called.</summary>
    private static bool IsPlayerBusy => BuilderSystem.CurrentBuildingSelected is { buildingManager.IsInTheAir: true };

    protected override BuildingOffer? Reminder => base.Reminder ?? (IsAnybodyWaiting && !IsPlayerBusy
        ? new(Pictures.Icon(IsHospital ? "heart" : "gear"), Palette.Red, OpenRepairScreen) { Name = "repair" }
        : null);

    protected override void ListenToMore()
    {
        WhileAlive(NotificationManager.onExclamationMarkAsyncReceived, zone =>
        {
            if ($"{zone}" == $"{buildingData.buildingType}")
            {
                buildingData.IsBuildingSleeping = true;
            }
        });
        WhileAlive(BuilderSystem.OnBuildingDeselected, ShowState);
        WhileAlive(BuilderSystem.OnSelectedBuildingChanged, () =>
        {
            if (!IsSelected)
            {
                ShowState();
            }
        });
    }

    private void OpenRepairScreen() =>
        ScreensManager.Instance.ShowScreen(IsHospital ? E_ScreenName.RepairHospital : E_ScreenName.RepairWeapon);
}
