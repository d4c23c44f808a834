using Velmora.Empire;

namespace Velmora.Data;

/// <summary>
/// Who builds. One builder is always there, one more from a VIP level on, and one while a contract runs: he takes a job
/// that he can finish in time. Who is busy follows from the buildings, so there is nothing to keep.
/// </summary>
public sealed class BuilderManagementSO
{
    private const int VIP_LEVEL_OF_SECOND_BUILDER = 7;

    /// <summary>How long the contract builder stays.</summary>
    public readonly DateTimeTimer thirdBuilderExpireTimer = new();

    private static IEnumerable<BaseBuilding> Jobs =>
        BuilderSystem.Instance.buildingDataList.Values.Where(building => building.IsUpgrading);

    public bool IsSecondBuilderUnlocked => SharedData.playerData.selfPlayerData.vip >= VIP_LEVEL_OF_SECOND_BUILDER;

    public bool IsThirdBuilderUnlocked => ContractLeft > 0;

    public bool IsAnyBuilderAvailable => IsPermanentBuilderAvailable || IsThirdBuilderFree;

    /// <summary>Then a job has to fit into the rest of the contract.</summary>
    public bool IsOnlyThirdBuilderAvailable => !IsPermanentBuilderAvailable && IsThirdBuilderFree;

    /// <summary>The seconds that are left of the contract.</summary>
    public int ContractLeft => thirdBuilderExpireTimer.AccurateTimeLeft;

    /// <summary>Busy builders and all: "1/2".</summary>
    public string AvailableBuildersInfoData =>
        $"{Jobs.Count()}/{PermanentBuilders + (IsThirdBuilderUnlocked ? 1 : 0)}";

    private int PermanentBuilders => IsSecondBuilderUnlocked ? 2 : 1;

    private bool IsThirdBuilderFree => IsThirdBuilderUnlocked && !Jobs.Any(job => job.UpgradeTime <= ContractLeft);

    private bool IsPermanentBuilderAvailable =>
        Jobs.Count() - (IsThirdBuilderUnlocked && !IsThirdBuilderFree ? 1 : 0) < PermanentBuilders;

    public bool CanTake(int p_seconds) =>
        IsPermanentBuilderAvailable || (IsThirdBuilderFree && p_seconds <= ContractLeft);

    /// <summary>The busy builder who is done first, for whoever waits for one.</summary>
    public BaseBuilding? FirstBuildingNearCompletion() => Jobs.MinBy(job => job.UpgradeTime);
}
