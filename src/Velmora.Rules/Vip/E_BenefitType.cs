namespace Velmora.Managers;

/// <summary>What VIP levels give, by the names of their texts. The first six have another value at each level.</summary>
public enum E_BenefitType
{
    helicopter_speed, campaign_energy, building_recovery_speed, headquarter_cash, simple_house_cash, simple_villa_cash,
    unlocks_auto_battle, unlocks_second_builder, golden_vip_frame, guaranteed_no_ads, storehouses_can_be_upgraded,
}
