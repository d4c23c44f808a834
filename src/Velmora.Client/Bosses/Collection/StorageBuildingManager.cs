namespace Velmora.Managers;

/// <summary>The boss mansion or the weapon storage. It calls when somebody or something new has come.</summary>
public sealed class StorageBuildingManager(BaseBuilding p_building) : BaseBuildingManager(p_building)
{
    private bool IsMansion => buildingData.buildingType == E_EmpireBuildingType.boss_mansion;

    private SO_Collection Collection => IsMansion ? SharedData.bossesCollectionData : SharedData.weaponsCollectionData;

    protected override BuildingOffer? Offer =>
        base.Offer ?? (SharedData.isMainTutorialCompleted && buildingData.BuildingLevel > 0 && Collection.NewItems.Count > 0
            ? new(Pictures.Icon(IsMansion ? "hat" : "duel"), Palette.Violet, OpenCollection) { Name = "new_items" }
            : null);

    protected override void ListenToMore() => WhileAlive(ScreensManager.OnMapShown, ShowState);

    private void OpenCollection()
    {
        BuilderSystem.OnBuildingDeselected.Raise();
        ScreensManager.Instance.ShowScreen(IsMansion ? E_ScreenName.BossCollection : E_ScreenName.WeaponCollection);
    }
}
