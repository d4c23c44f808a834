namespace Velmora.Data;

/// <summary>
/// Who builds, and who could. Who is busy follows from the buildings, so there is nothing to keep.
/// </summary>
public sealed class BuilderManagementSO
{
    /// <summary>How long the contract builder stays.</summary>
    public readonly DateTimeTimer thirdBuilderExpireTimer = new();

    private static IEnumerable<BaseBuilding> Jobs =>
        BuilderSystem.Instance.buildingDataList.Values.Where(building => building.IsUpgrading);

    public bool IsSecondBuilderUnlocked => PermanentBuilders > 1;

    public bool IsThirdBuilderUnlocked => ContractLeft > 0;

    /// <summary>The only free builder leaves when his contract ends: a job has to fit into the rest of it.</summary>
    public bool IsOnlyThirdBuilderAvailable => CanTake(0) && !CanTake(int.MaxValue);

    /// <summary>The seconds that are left of the contract.</summary>
    public int ContractLeft => thirdBuilderExpireTimer.AccurateTimeLeft;

    /// <summary>Busy builders and all: "1/2".</summary>
    public string AvailableBuildersInfoData =>
        $"{Jobs.Count()}/{PermanentBuilders + (IsThirdBuilderUnlocked ? 1 : 0)}";

    private static int PermanentBuilders => Builders.Permanent(VipLevel);

    private static int VipLevel => SharedData.playerData.selfPlayerData.vip;

    /// <summary>Whether somebody could begin a job of so many seconds.</summary>
    public bool CanTake(int p_seconds) => CanTake(p_seconds, p_done: null);

    /// <summary>
    /// Which running job is over first, of those whose builder could then take one of so many seconds; for whoever waits for
    /// a builder.
    /// </summary>
    public BaseBuilding? FirstBuildingNearCompletion(int p_seconds) =>
        Jobs.Where(job => CanTake(p_seconds, job)).MinBy(job => job.UpgradeTime);

    private bool CanTake(int p_seconds, BaseBuilding? p_done) => Builders.AreEnough(
        VipLevel, ContractLeft, [.. Jobs.Where(job => job != p_done).Select(job => (double)job.UpgradeTime), p_seconds]);
}
