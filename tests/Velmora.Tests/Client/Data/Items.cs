using Velmora.Data;

namespace Velmora.Tests;

public sealed class Items : GameState
{
    [Fact]
    public void RewardsAreListedAndReachTheWallet()
    {
        Listen(ItemDataParser.onProductionMaterialLooted, "production");
        Listen(ItemDataParser.onTrainingMaterialLooted, "training");
        SharedData.resourcesData.ResetConsumablesValues();
        SharedData.resourcesData.ModifyGoldLive(100);
        var rewards = JSONNode.Parse(
            """
            [
              {"type":"resources","item":"gold","amount":50},
              {"type":"Resources","item":"gold","amount":1000},
              {"type":"crime_loot","item":"swiss_watch","amount":1,"rarity":2},
              {"type":"production_materials","item":"tape","amount":"3"},
              {"type":"production_materials","item":"wire","amount":1},
              {"type":"training_materials","item":"meat","amount":1},
              {"type":"boss","name":"nicholas","color":"red","rarity":3,"max_attack":120,"max_defence":80,"new_boss":1},
              {"type":"weapon","name":"no such thing"}
            ]
            """);

        var items = ItemDataParser.ParseJsonList(rewards, p_updateLocalData: true);
        Assert.Equal(7, items.Count);
        Assert.Equal(150, SharedData.resourcesData.Gold);
        Assert.Equal(3, SharedData.resourcesData.GetItemAmount(E_ItemType.item_tape));
        Assert.Equal(["production", "training"], Heard);
        var boss = Assert.IsType<ItemBossData>(items[5]);
        Assert.Equal(
            (E_BossType.boss_nicholas, E_AttributeColor.red, 120, true),
            (boss.bossType, boss.attributeType, boss.bossMaxAttack, boss.isNewBoss));
        Assert.Equal(["nicholas"], SharedData.bossesCollectionData.NewItems);
        Assert.Equal(E_WeaponType.weapon_unknown, Assert.IsType<ItemWeaponData>(items[6]).weaponType);

        ItemDataParser.ParseJsonList(rewards, p_updateLocalData: false);
        Assert.Equal(150, SharedData.resourcesData.Gold);
    }

    [Fact]
    public void TheBagHoldsWhatTheServerCountedAndNothingElse()
    {
        var resources = SharedData.resourcesData;
        resources.ModifyCashLive(7);
        resources.SetConsumablesValue(E_ItemType.item_med_kit, 9);
        SharedData.inventoryDatabase.UpdateInventoryData(JSONNode.Parse(
            """
            {
              "crime_loot": [{"item":"tequila","amount":2,"rarity":1}],
              "resources": [{"item":"grenade","amount":4,"rarity":1}, {"item":"cash","amount":5}],
              "training_materials": [{"item":"target","amount":6,"rarity":1}]
            }
            """));
        Assert.Equal(E_ItemType.item_tequila, Assert.Single(SharedData.inventoryDatabase.crimesItemsList).itemType);
        Assert.Equal(3, SharedData.inventoryDatabase.resourcesItemsList.Count);
        Assert.Equal(
            (0, 4, 6, 7),
            (resources.GetItemAmount(E_ItemType.item_med_kit),
                resources.GetItemAmount(E_ItemType.item_grenade),
                resources.GetItemAmount(E_ItemType.item_target),
                resources.Cash));
    }

    [Fact]
    public void FacesAreForSaleUntilThePlayerHasAll()
    {
        var faces = new AvatarListResponse { avatar = [.. Enum.GetValues<E_ProfileAvatar>().Select(one => (int)one)], background = [1] };
        Assert.True(faces.IsAnyForSale);
        faces.background = [.. Enum.GetValues<E_ProfileBackground>().Select(one => (int)one)];
        Assert.False(faces.IsAnyForSale);
    }

    [Fact]
    public void ResearchIsKnownByWhatItAdds()
    {
        var researches = new ResearchesDatabase();
        researches.SetBuildingResearchInfo(E_EmpireBuildingType.weed_farm, 7);
        Assert.Equal(default, researches.GetBuildingResearchInfo(E_EmpireBuildingType.weed_farm));
        researches.SetBuildingResearchInfo(E_EmpireBuildingType.weed_farm, 9);
        Assert.Equal(
            new(E_ResearchType.hemp_master_3, 9), researches.GetBuildingResearchInfo(E_EmpireBuildingType.weed_farm));
        researches.SetItemsListResearchInfo(JSONNode.Parse("""{"grenade":{"research_extra":400},"bandages":{}}"""));
        Assert.Equal(new(E_ResearchType.grenade_level_2, 1_200), researches.GetItemResearchInfo(E_ItemType.item_grenade));
        Assert.Equal(new(E_ResearchType.unknown, 20), researches.GetItemResearchInfo(E_ItemType.item_bandages));
    }
}
