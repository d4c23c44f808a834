namespace Velmora.Managers;

/// <summary>The bosses' mansion or the weapon storage. It calls the player to see who or what has come.</summary>
public sealed class StorageBuildingManager(BaseBuilding p_building) : BaseBuildingManager(p_building)
{
    private bool hasNewItem;

    protected override BuildingOffer? Offer =>
        base.Offer ?? (hasNewItem && buildingData.BuildingLevel > 0
            ? new(Pictures.Icon(IsMansion ? "hat" : "duel"), Palette.Blue, () => ScreensManager.Instance.ShowScreen(Screen)) { Name = "new_items" }
            : null);

    private bool IsMansion => buildingData.buildingType is E_EmpireBuildingType.boss_mansion;

    private E_ScreenName Screen => IsMansion ? E_ScreenName.BossCollection : E_ScreenName.WeaponCollection;

    protected override void ListenToMore()
    {
        hasNewItem = (IsMansion ? SharedData.bossesCollectionData : SharedData.weaponsCollectionData).NewItems.Count > 0;
        WhileAlive(ScreensManager.OnScreenOpened, LookWhetherSeen);
        if (IsMansion)
        {
            WhileAlive(ItemDataParser.onBossLooted, boss => TakeIn(boss.isNewBoss));
        }
        else
        {
            WhileAlive(ItemDataParser.onWeaponLooted, weapon => TakeIn(weapon.isNewWeapon));
        }
    }

    private void TakeIn(bool p_isFirstOfItsKind)
    {
        hasNewItem = true;
        buildingData.ModifyStorageData(p_isFirstOfItsKind);
    }

    private void LookWhetherSeen()
    {
        if (ScreensManager.Instance.currentScreenName == Screen)
        {
            hasNewItem = false;
            ShowState();
        }
    }
}
