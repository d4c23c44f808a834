namespace Velmora.Managers;

/// <summary>The hospital or the weapon repair shop. It calls the player when somebody waits and nobody is treated.</summary>
public sealed class RepairBuildingsManager(BaseBuilding p_building) : BaseBuildingManager(p_building)
{
    private bool IsHospital => buildingData.buildingType == E_EmpireBuildingType.hospital;

    protected override bool IsIdle => buildingData is { IsBuildingSleeping: true, BuildingLevel: > 0, IsUpgrading: false };

    protected override BuildingOffer? Reminder => base.Reminder ?? (IsIdle
        ? new(Pictures.Icon(IsHospital ? "heart" : "gear"), Palette.Red, OpenRepairScreen)
        : null);

    protected override void ListenToMore() => WhileAlive(NotificationManager.onExclamationMarkAsyncReceived, zone =>
    {
        if ($"{zone}" == $"{buildingData.buildingType}")
        {
            buildingData.IsBuildingSleeping = true;
        }
    });

    private void OpenRepairScreen() =>
        ScreensManager.Instance.ShowScreen(IsHospital ? E_ScreenName.RepairHospital : E_ScreenName.RepairWeapon);
}
