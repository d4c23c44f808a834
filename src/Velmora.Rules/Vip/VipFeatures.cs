namespace Velmora;

/// <summary>What one has from a VIP level on, or hasn't.</summary>
public static class VipFeatures
{
    public static readonly IReadOnlyDictionary<E_BenefitType, int> Levels = new Dictionary<E_BenefitType, int>
    {
        [E_BenefitType.unlocks_auto_battle] = 4,
        [E_BenefitType.unlocks_second_builder] = 7,
        [E_BenefitType.golden_vip_frame] = 8,
        [E_BenefitType.guaranteed_no_ads] = 10,
    };

    extension(E_BenefitType p_feature)
    {
        public bool IsFor(int p_vipLevel) => p_vipLevel >= Levels[p_feature];
    }
}
