namespace Velmora.Data;

/// <summary>The player's VIP level and what it gives.</summary>
public sealed class VipInfoSO
{
    private JSONNode info;

    public int Level => info["level"];

    /// <summary>How many per cent more cash a kind of building brings; 0 for those that have nothing to do with it.</summary>
    public int CashBonus(E_EmpireBuildingType p_type) => info[$"{p_type}_cash"];

    public void SetInfo(JSONNode p_push) => info = p_push;
}
