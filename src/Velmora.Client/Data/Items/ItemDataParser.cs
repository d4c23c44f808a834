namespace Velmora.Data;

/// <summary>Reads the one form in which the server sends things, be they won, bought or only shown.</summary>
public static class ItemDataParser
{
    public static readonly Signal onProductionMaterialLooted = new();
    public static readonly Signal onTrainingMaterialLooted = new();

    // For the buildings that keep them.
    public static readonly Signal<ItemBossData> onBossLooted = new();
    public static readonly Signal<ItemWeaponData> onWeaponLooted = new();

    /// <summary>
    /// The things of a list in their order, without those of an unknown kind. Update the local data if the player has
    /// got them; block main values where the same reply also has their new totals.
    /// </summary>
    public static List<SimpleItemData> ParseJsonList(
        JSONNode p_jsonList, bool p_updateLocalData, bool p_blockMainResourcesUpdate = false)
    {
        var items = new List<SimpleItemData>();
        foreach (var node in p_jsonList)
        {
            if (ParseItem(node) is { } item)
            {
                items.Add(item);
                if (p_updateLocalData)
                {
                    UpdateLocalData(item, p_blockMainResourcesUpdate);
                }
            }
        }

        RaiseIfAny(p_jsonList, "production_materials", onProductionMaterialLooted);
        RaiseIfAny(p_jsonList, "training_materials", onTrainingMaterialLooted);
        return items;
    }

    private static SimpleItemData? ParseItem(JSONNode p_node) => (string)p_node["type"] switch
    {
        "resources" => new ItemResourcesData(ItemType(p_node), p_node["amount"], p_node["rarity"]),
        "crime_loot" => new ItemCrimeLootData(ItemType(p_node), p_node["amount"], p_node["rarity"]),
        "production_materials" or "training_materials" =>
            new ItemProductionMaterialData(ItemType(p_node), p_node["amount"], p_node["rarity"]),
        "boss" => ParseBoss(p_node),
        "weapon" => ParseWeapon(p_node),
        _ => null,
    };

    private static E_ItemType ItemType(JSONNode p_node) => WireWords.Read<E_ItemType>($"item_{p_node["item"]}");

    private static ItemBossData ParseBoss(JSONNode p_node)
    {
        var type = WireWords.Read<E_BossType>($"boss_{p_node["name"]}");
        var boss = new ItemBossData
        {
            bossType = type,
            attributeType = WireWords.Read<E_AttributeColor>(p_node["color"]),
            itemName = LocalizationManager.GetKeyValue($"{type}"),
            itemAmount = p_node["amount"],
            itemRarity = p_node["rarity"],
            bossMaxAttack = p_node["max_attack"],
            bossMaxDefense = p_node["max_defence"],
            isNewBoss = p_node["new_boss"] == 1,
        };
        if (boss.isNewBoss)
        {
            SharedData.bossesCollectionData.AddNewItem(p_node["name"]);
        }

        return boss;
    }

    private static ItemWeaponData ParseWeapon(JSONNode p_node)
    {
        var type = WireWords.Read<E_WeaponType>($"weapon_{p_node["name"]}");
        var weapon = new ItemWeaponData
        {
            weaponType = type,
            attributeType = WireWords.Read<E_AttributeColor>(p_node["color"]),
            itemName = LocalizationManager.GetKeyValue($"{type}"),
            itemAmount = p_node["amount"],
            itemRarity = p_node["rarity"],
            weaponMaxAttack = p_node["max_attack"],
            weaponMaxDefense = p_node["max_defence"],
            isNewWeapon = p_node["new_weapon"] == 1,
        };
        if (weapon.isNewWeapon)
        {
            SharedData.weaponsCollectionData.AddNewItem(p_node["name"]);
        }

        return weapon;
    }

    private static void UpdateLocalData(SimpleItemData p_item, bool p_blockMainResourcesUpdate)
    {
        switch (p_item)
        {
            case ItemResourcesData resource:
                SharedData.resourcesData.ModifyConsumablesValue(
                    resource.itemType, resource.itemAmount, p_blockMainResourcesUpdate);
                break;
            case ItemProductionMaterialData material:
                SharedData.resourcesData.ModifyConsumablesValue(material.itemType, material.itemAmount);
                break;
            case ItemBossData boss:
                onBossLooted.Raise(boss);
                break;
            case ItemWeaponData weapon:
                onWeaponLooted.Raise(weapon);
                break;
        }
    }

    private static void RaiseIfAny(JSONNode p_jsonList, string p_type, Signal p_signal)
    {
        if (p_jsonList.Any(node => node["type"] == p_type))
        {
            p_signal.Raise();
        }
    }
}
