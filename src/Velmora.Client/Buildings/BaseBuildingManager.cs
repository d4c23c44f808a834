using Velmora.Empire;
using Velmora.WSS;

namespace Velmora.Managers;

/// <summary>
/// A building on the map. What it shows follows from its model alone, so it is simply shown anew whenever that changes. A
/// tap does what is waiting: it confirms, it collects, or else it selects. How it is moved stands in the other file.
/// </summary>
public partial class BaseBuildingManager : Node
{
    public readonly BaseBuilding buildingData;

    private readonly BuildingBody body;
    private readonly BuildingCanvasManager buildingCanvas;

    private WssRequest? waitingFor;

    public bool IsSelected => BuilderSystem.CurrentBuildingSelected == buildingData;

    protected override void OnCreated()
    {
        WhileAlive(buildingData.OnChanged, ShowState);
        WhileAlive(buildingData.OnCollected, ShowCollected);
        WhileAlive(buildingData.OnLevelReached, ShowNewLevel);
        WhileAlive(BuilderSystem.OnBuildingSelected, OnSelected);
        WhileAlive(BuilderSystem.OnBuildingDeselected, Deselect);
        WhileEnabled(GameManager.OnTimersUpdate, ShowTimeLeft);
    }

    protected override void OnStarted()
    {
        ShowState();
        buildingData.AskForStock();
    }

    protected override void OnPointerClick(Touch touch)
    {
        if (waitingFor is { IsOver: false } || IsSelected || Map.IsMoving)
        {
            return;
        }

        if (buildingData.HasFinishedUpgrading)
        {
            ConfirmUpgrade();
        }
        else if (buildingData.CanCollect)
        {
            Collect();
        }
        else
        {
            BuilderSystem.Instance.Select(buildingData);
        }
    }

    /// <summary>What its bubble does, and a tap on it while something waits.</summary>
    protected virtual void Collect()
    {
        buildingCanvas.HideButton();
        BuilderSystem.OnBuildingDeselected.Raise();
        waitingFor = GameManager.API.BuildingProduceCollect(buildingData);
    }

    private void ConfirmUpgrade()
    {
        buildingCanvas.HideButton();
        BuilderSystem.OnBuildingDeselected.Raise();
        waitingFor = GameManager.API.BuildingUpgradeConfirm(buildingData);
    }

    private void ShowState()
    {
        ShowPlace();
        body.Show(buildingData);
        buildingCanvas.Y = 40 + body.WallHeight * 0.45;
        buildingCanvas.ShowTimerBar(buildingData.IsUpgrading);
        ShowTimeLeft();
        UpdateMenu();
        if (buildingData.HasFinishedUpgrading)
        {
            buildingCanvas.ShowConfirmUpgradeButton(ConfirmUpgrade);
        }
        else if (buildingData.CanCollect)
        {
            buildingCanvas.ShowCollectButton(GameLocalDatabase.GetItemSprite(buildingData.ResourceItem), Collect);
        }
        else
        {
            buildingCanvas.HideButton();
        }
    }

    /// <summary>Once something is ready, a tap on it is for that: there is nothing more to choose.</summary>
    private void UpdateMenu()
    {
        if (!IsSelected)
        {
            return;
        }

        if (buildingData.HasFinishedUpgrading || buildingData.CanCollect)
        {
            BuilderSystem.OnBuildingDeselected.Raise();
        }
        else
        {
            BuilderSystem.OnSelectedBuildingChanged.Raise();
        }
    }

    private void ShowTimeLeft()
    {
        if (buildingData.IsUpgrading)
        {
            var share = 1 - buildingData.UpgradeTime / Math.Max(1.0, buildingData.upgradeTimeRequired);
            buildingCanvas.ModifyTimerBar(share, Notation.ShortDate(buildingData.UpgradeTime));
        }
    }

    private void ShowCollected(int p_amount)
    {
        buildingCanvas.ShowFloatingStack(GameLocalDatabase.GetItemSprite(buildingData.ResourceItem), p_amount);
        MasterCanvasManager.Instance.FlyingResources(buildingData.ResourceItem)?.ShowFlyingResourcesUI(p_amount, buildingCanvas);
    }

    private void ShowNewLevel(int p_powerGain)
    {
        AudioManager.PlaySound("UpgradeComplete");
        body.Celebrate();
        buildingCanvas.ShowFloatingMessage(p_powerGain, "corvane_power");
    }

    private void OnSelected(BaseBuilding p_building)
    {
        if (p_building == buildingData)
        {
            AudioManager.PlaySound("TapOnBuilding");
            body.ShowSelected(true);
        }
    }

    private void Deselect()
    {
        if (IsSelected)
        {
            body.ShowSelected(false);
            ShowPlace();
        }
    }
}
