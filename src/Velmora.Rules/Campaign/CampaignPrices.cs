namespace Velmora;

/// <summary>What it takes to go on in the campaign, in gold and in time.</summary>
public static class CampaignPrices
{
    /// <summary>All energy at once.</summary>
    public const int REFILL_ENERGY = 100;

    /// <summary>Back into a lost fight, with a team that is whole again.</summary>
    public const int STAGE_ATTACK_AGAIN = 75;

    /// <summary>Until a point of energy has come back by itself.</summary>
    public const int SECONDS_PER_ENERGY = 600;
}
