using static Velmora.E_ItemType;

namespace Velmora;

/// <summary>Items that have much in common. Those of a range stand side by side in the enumeration.</summary>
public static class ItemGroups
{
    extension(E_ItemType p_type)
    {
        /// <summary>Where crimes yield it; none for what no crime yields.</summary>
        public E_CrimeBuildingType CrimeBuilding => p_type switch
        {
            >= item_swiss_watch and <= item_pink_diamond_ring => E_CrimeBuildingType.jewelry,
            >= item_smartphone and <= item_8k_television => E_CrimeBuildingType.electronic_shop,
            >= item_6_pack_beer and <= item_sparkling_diamonds => E_CrimeBuildingType.liquor_shop,
            >= item_sport_shoes and <= item_gold_grains => E_CrimeBuildingType.pawn_shop,
            >= item_kio_forte and <= item_lamblini_venetio => E_CrimeBuildingType.car_dealer,
            _ => E_CrimeBuildingType.none,
        };

        public bool IsCrimeLoot => p_type.CrimeBuilding is not E_CrimeBuildingType.none;

        /// <summary>It has a total of its own instead of lying in the bag.</summary>
        public bool IsMainValue =>
            p_type is (>= item_cash and <= item_steel) or item_research_points or item_casino_chips or item_boss_coins;

        /// <summary>The player has some of it and uses it up. Shields run at once.</summary>
        public bool IsConsumable => p_type is not item_unknown && !p_type.IsCrimeLoot && !p_type.IsMainValue && !p_type.IsShield;

        public bool IsShield => p_type is >= item_shield_3h and <= item_shield_7d;

        public bool IsHospitalPack => p_type is >= item_hospital_pack_s and <= item_hospital_pack_xl;

        public bool IsWeaponPack => p_type is >= item_weapon_pack_s and <= item_weapon_pack_xl;

        /// <summary>Boosters are made of it.</summary>
        public bool IsProductionMaterial => p_type is >= item_aluminium_plate and <= item_wire;

        public bool IsBook => p_type is >= item_book_uncommon and <= item_book_legendary;

        public bool IsBuilderContract => p_type is >= item_builder_contract_12h and <= item_builder_contract_7d;

        /// <summary>Bosses train with it.</summary>
        public bool IsTrainingMaterial => p_type is >= item_meat and <= item_target;
    }
}
