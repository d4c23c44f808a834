namespace Velmora.Empire;

/// <summary>What happens when all builders are busy: the one who is done first can be hurried for gold.</summary>
public sealed partial class BuilderSystem
{
    /// <summary>It begins as soon as a builder is free.</summary>
    public QueuedJob? queuedJob;

    /// <summary>The job that has to end for the waiting one to begin.</summary>
    public BaseBuilding? NearestJob =>
        SharedData.builderManagement.FirstBuildingNearCompletion(queuedJob?.Seconds ?? 0);

    public static void CancelCurrentUpgrade() => CurrentBuildingSelected?.UpgradeCancel();

    public static void RemoveSelectedBuilding()
    {
        if (CurrentBuildingSelected is { } building)
        {
            GameManager.API.BuildingRemove(building);
        }
    }

    /// <summary>
    /// Finishes the job that the player was told of, and gives its builder the waiting one. If it has ended by itself meanwhile, there is
    /// nothing to pay for.
    /// </summary>
    public void StartBuildingUpgradeQueue(BaseBuilding? p_nearest)
    {
        var waiting = queuedJob;
        queuedJob = null;
        ScreensManager.Instance.CloseAllScreens();
        if (p_nearest is not { IsUpgrading: true })
        {
            waiting?.Begin();
        }
        else if (SharedData.resourcesData.SpendGold(p_nearest.UpgradeGoldCost))
        {
            GameManager.API.BuildingUpgradeInstant(p_nearest, () => waiting?.Begin());
        }
    }

    public void CancelQueuedActions() => queuedJob = null;

    /// <summary>The selected building's upgrade, done at once.</summary>
    public static void SelectedBuildingInstantUpgrade()
    {
        if (CurrentBuildingSelected is { } building && SharedData.resourcesData.SpendGold(building.UpgradeGoldCost))
        {
            building.UpgradeInstant();
        }
    }
}

/// <summary>What waits for a builder: an upgrade, or a building that was bought.</summary>
public sealed record QueuedJob(string BuildingName, int Seconds, Action Begin);
