using Velmora.API.VIP;

namespace Velmora.Data;

/// <summary>The player's VIP level and what it gives.</summary>
public sealed class VipInfoSO
{
    public readonly API_VipInfoResponse vipInfoResponse = new();

    /// <summary>How much the player can have; -1 if that isn't known yet.</summary>
    public int CampaignEnergy => vipInfoResponse.campaign_energy;

    /// <summary>How many per cent more cash a kind of building brings; 0 for those that have nothing to do with it.</summary>
    public int CashBonus(E_EmpireBuildingType p_type) => p_type switch
    {
        E_EmpireBuildingType.headquarter => vipInfoResponse.headquarter_cash,
        E_EmpireBuildingType.simple_house => vipInfoResponse.simple_house_cash,
        E_EmpireBuildingType.simple_villa => vipInfoResponse.simple_villa_cash,
        _ => 0,
    };
}
