namespace Velmora.API.VIP;

/// <summary>What the server tells of the player's VIP status. How much more cash buildings bring, and how much
/// sooner bosses and weapons are whole again, is in per cent.</summary>
public sealed class API_VipInfoResponse
{
    public int level;

    /// <summary>How much energy the player can have; -1 until the server has said it.</summary>
    public int campaign_energy = -1;
    public int building_recovery_speed;
    public int headquarter_cash;
    public int simple_house_cash;
    public int simple_villa_cash;
}
