namespace Velmora.Data;

/// <summary>What the server has said about the golden machine.</summary>
public sealed class GoldMachineData
{
    /// <summary>So many spins fill the bonus chest.</summary>
    public const int MAX_BAR_POINTS = 10;

    /// <summary>It waits at <see cref="MAX_BAR_POINTS"/> until it is opened.</summary>
    public int bonusChestCounter;

    /// <summary>The player has improved the machine, so it has no blanks any more.</summary>
    public bool researchExtraOnGoldMachinePrepare;

    public bool canSkipAd;

    /// <summary>What the last spin has brought; nothing as long as the server hasn't said so.</summary>
    public int? GoldMachinePrizeValue;

    public bool IsChestFull => bonusChestCounter >= MAX_BAR_POINTS;
}
