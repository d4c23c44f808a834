using static Velmora.E_ItemType;

namespace Velmora;

/// <summary>What things do for whoever uses them, and what is said of them.</summary>
public static class ItemEffects
{
    extension(E_ItemType p_type)
    {
        /// <summary>The points of defence that a pack gives back to bosses or weapons; 0 for all else.</summary>
        public int RepairedPoints => p_type switch
        {
            item_hospital_pack_s => 1_000,
            item_hospital_pack_m => 2_500,
            item_hospital_pack_l => 10_000,
            item_hospital_pack_xl => 25_000,
            item_weapon_pack_s => 300,
            item_weapon_pack_m => 1_000,
            item_weapon_pack_l => 3_500,
            item_weapon_pack_xl => 10_000,
            _ => 0,
        };

        /// <summary>For how many hours a contract brings a builder; 0 for all else.</summary>
        public int ContractHours => p_type switch
        {
            item_builder_contract_12h => 12,
            item_builder_contract_2d => 2 * 24,
            item_builder_contract_7d => 7 * 24,
            _ => 0,
        };
    }
}
