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

    /// <summary>The only free builder leaves when his contract ends: a job has to fit into the rest of it.</summary>
    public bool IsOnlyThirdBuilderAvailable => CanTake(0) && !CanTake(int.MaxValue);

    /// <summary>The seconds that are left of the contract.</summary>
    public int ContractLeft => thirdBuilderExpireTimer.AccurateTimeLeft;

    /// <summary>Busy builders and all: "1/2".</summary>
    public string AvailableBuildersInfoData =>
        $"{Jobs.Count()}/{PermanentBuilders + (IsThirdBuilderUnlocked ? 1 : 0)}";

    private int PermanentBuilders => IsSecondBuilderUnlocked ? 2 : 1;

    /// <summary>Whether somebody could begin a job of so many seconds.</summary>
    public bool CanTake(int p_seconds) => CanTake(p_seconds, p_done: null);

    /// <summary>
    /// Which running job is over first, of those whose builder could then take one of so many seconds; for whoever waits for
    /// a builder.
    /// </summary>
    public BaseBuilding? FirstBuildingNearCompletion(int p_seconds) =>
        Jobs.Where(job => CanTake(p_seconds, job)).MinBy(job => job.UpgradeTime);

    /// <summary>The contract builder has one of the jobs that end before his contract, whichever it is.</summary>
    private bool CanTake(int p_seconds, BaseBuilding? p_done)
    {
        var times = Jobs.Where(job => job != p_done).Select(job => job.UpgradeTime).Append(p_seconds).ToList();
        return times.Count <= PermanentBuilders + (IsThirdBuilderUnlocked && times.Exists(time => time <= ContractLeft) ? 1 : 0);
    }
}
