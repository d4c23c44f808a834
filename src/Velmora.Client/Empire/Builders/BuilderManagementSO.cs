namespace Velmora.Data;

/// <summary>Who builds, and who could. How many are busy follows from the buildings; who has which job is only for the eye.</summary>
public sealed class BuilderManagementSO
{
    /// <summary>How long the contract builder stays.</summary>
    public readonly DateTimeTimer thirdBuilderExpireTimer = new();

    private readonly BaseBuilding?[] upgrades = new BaseBuilding?[Enum.GetValues<E_Builder>().Length];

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

    public bool IsUnlocked(E_Builder p_builder) => p_builder switch
    {
        E_Builder.Vip => IsSecondBuilderUnlocked,
        E_Builder.Contract => IsThirdBuilderUnlocked,
        _ => true,
    };

    /// <summary>What a builder is working on. He stays with it until it is done.</summary>
    public BaseBuilding? JobOf(E_Builder p_builder)
    {
        var jobs = Jobs.ToList();
        for (var i = 0; i < upgrades.Length; i++)
        {
            upgrades[i] = jobs.Contains(upgrades[i]!) ? upgrades[i] : null;
        }

        jobs.Except(upgrades).ToList().ForEach(job => Assign(job!));
        return upgrades[(int)p_builder];
    }

    /// <summary>Whether somebody could begin a job of so many seconds.</summary>
    public bool CanTake(int p_seconds) => CanTake(p_seconds, p_done: null);

    /// <summary>
    /// Which running job is over first, of those whose builder could then take one of so many seconds; for whoever waits for
    /// a builder.
    /// </summary>
    public BaseBuilding? FirstBuildingNearCompletion(int p_seconds) =>
        Jobs.Where(job => CanTake(p_seconds, job)).MinBy(job => job.UpgradeTime);

    /// <summary>The contract's builder has one that he can finish. If that is an older one, he takes it over.</summary>
    private void Assign(BaseBuilding p_job)
    {
        ref var ofContract = ref upgrades[(int)E_Builder.Contract];
        if (ofContract is null && p_job.UpgradeTime <= ContractLeft)
        {
            ofContract = p_job;
            return;
        }

        var free = Array.IndexOf(upgrades, null, 0, PermanentBuilders);
        if (free < 0)
        {
            free = upgrades[0]!.UpgradeTime <= ContractLeft ? 0 : PermanentBuilders - 1;
            ofContract = upgrades[free];
        }

        upgrades[free] = p_job;
    }

    private bool CanTake(int p_seconds, BaseBuilding? p_done) => Builders.AreEnough(
        VipLevel, ContractLeft, [.. Jobs.Where(job => job != p_done).Select(job => (double)job.UpgradeTime), p_seconds]);
}
