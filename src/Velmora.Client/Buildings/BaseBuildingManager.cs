namespace Velmora.Managers;

/// <summary>
/// A building on the map. What it shows follows from its model alone, so it is simply shown anew whenever that changes. A
/// tap accepts what it offers, or else selects it. Kinds that can do more derive from it and say so in
/// <see cref="BuilderSystem"/>. How it is moved stands in the other file.
/// </summary>
public partial class BaseBuildingManager : MovableBuilding
{
    /// <summary>So much of the roof is hidden by what stands over it.</summary>
    private const double CANVAS_OVERLAP = 36;

    /// <summary>Respect floats up once the power has gone.</summary>
    private const double RESPECT_DELAY = 2.1;

    protected readonly BuildingCanvasManager buildingCanvas;

    /// <summary>When it has given something last. Whoever collects in haste taps twice, and doesn't want the menu.</summary>
    private double lastGift = double.NegativeInfinity;

    public bool IsSelected => BuilderSystem.CurrentBuildingSelected == buildingData;

    /// <summary>What it has for the player. A tap on the building accepts it as one on its bubble does.</summary>
    protected virtual BuildingOffer? Offer =>
        buildingData.HasFinishedUpgrading ? new(Pictures.Icon("hammer"), Palette.Green, ConfirmUpgrade)
        : buildingData.CanCollect ? new(ResourceIcon, Palette.Gold, Collect)
        : null;

    protected virtual bool IsWorking =>
        buildingData.IsProducing && ProduceTiers.Of(buildingData.buildingType).Count > 0;

    protected virtual bool IsIdle => buildingData.IsWaitingForWork;

    protected Look ResourceIcon => GameLocalDatabase.GetItemSprite(buildingData.ResourceItem);

    /// <summary>
    /// What only its bubble accepts, since a tap on the building still selects it. The clan can make an upgrade shorter, once there is
    /// a place where it meets.
    /// </summary>
    protected virtual BuildingOffer? Reminder =>
        buildingData is { CanRequestHelp: true, IsUpgrading: true, BuildingLevel: > 0 }
        && BuilderSystem.Instance.DoesBuildingExist(E_EmpireBuildingType.assembly_point)
            ? new(Pictures.Icon("clans"), Palette.Blue, RequestHelp) { Name = "help" }
            : null;

    /// <summary>It drops from the player's hand.</summary>
    public void Land() => body.ShowLifted(false);

    /// <summary>Ends in a cloud of dust.</summary>
    public void TearDown()
    {
        IsTouchable = false;
        buildingCanvas.ShowButton(null);
        buildingCanvas.ShowTimerBar(false);
        body.Collapse().Then(Destroy);
    }

    /// <summary>What it was worth comes out of the dust.</summary>
    public void ShowSale() => ShowGain(
        buildingData.buildingSellCurrency == E_CurrencyType.gold ? E_ItemType.item_gold : E_ItemType.item_cash,
        buildingData.buildingSellPrice);

    protected sealed override void OnCreated()
    {
        WhileAlive(buildingData.OnChanged, ShowState);
        WhileAlive(buildingData.OnCollected, ShowCollected);
        WhileAlive(buildingData.OnLevelReached, ShowNewLevel);
        WhileAlive(buildingData.OnStockDue, RefreshStock);
        WhileAlive(BuilderSystem.OnBuildingSelected, OnSelected);
        WhileAlive(BuilderSystem.OnBuildingDeselected, Deselect);
        WhileAlive(BuilderSystem.OnPlacement, _ => ShowState());
        WhileAlive(TutorialManager.OnMainTutorialStepChange, ShowState);
        WhileEnabled(GameManager.OnTimersUpdate, ShowTimeLeft);
        ListenToMore();
    }

    /// <summary>For what a kind shows besides its model. It calls <see cref="ShowState"/> when that changes.</summary>
    protected virtual void ListenToMore() { }

    protected sealed override void OnStarted()
    {
        ShowState();
        RefreshStock();
    }

    protected virtual void Collect()
    {
        BuilderSystem.Deselect();
        GameManager.API.BuildingProduceCollect(buildingData);
    }

    /// <summary>For what fills up by itself: asks the server how much there is by now, and when to ask again.</summary>
    protected virtual void AskForStock() { }

    protected virtual void ShowCollected(int p_amount) => ShowGain(buildingData.ResourceItem, p_amount);

    /// <summary>Nothing changes in the player's hand: what has happened meanwhile shows as soon as it stands again.</summary>
    protected void ShowState()
    {
        if (IsInTheAir)
        {
            return;
        }

        ShowPlace();
        body.Show(buildingData, IsWorking, IsIdle && TutorialManager.isMainTutorialCompleted);
        buildingCanvas.Y = body.RoofHeight + Height / 2 + buildingCanvas.Height / 2 - CANVAS_OVERLAP;
        buildingCanvas.ShowTimerBar(buildingData.IsUpgrading);
        ShowTimeLeft();

        // While something new looks for its place, nothing else is to be had.
        buildingCanvas.ShowButton(buildingData.IsBusy || BuilderSystem.Instance.tempNewBuilding is not null ? null : Offer ?? Reminder);
        UpdateMenu();
    }

    private void OnTapped()
    {
        if (buildingData.IsBusy || Map.IsMoving)
        {
            return;
        }

        if (Offer is { } offer)
        {
            offer.Accept();
        }
        else if (!IsSelected && Stage.Time - lastGift > Pointer.DoubleClickSeconds)
        {
            BuilderSystem.Instance.Select(buildingData);
        }
    }

    /// <summary>It floats up from the building, and flies to its counter.</summary>
    private void ShowGain(E_ItemType p_item, int p_amount)
    {
        lastGift = Stage.Time;
        buildingCanvas.ShowFloatingStack(GameLocalDatabase.GetItemSprite(p_item), p_amount);
        MasterCanvasManager.Instance.FlyingResources(p_item)?.ShowFlyingResourcesUI(p_amount, buildingCanvas);
    }

    private void ConfirmUpgrade()
    {
        BuilderSystem.Deselect();
        GameManager.API.BuildingUpgradeConfirm(buildingData);
    }

    private void RequestHelp()
    {
        if (!SharedData.IsPlayerOnClan)
        {
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.UserNotInClan);
            return;
        }

        buildingData.CanRequestHelp = false;
        GameManager.API.AssemblyPointRequest(buildingData);
    }

    private void RefreshStock()
    {
        if (buildingData.BuildingLevel > 0)
        {
            AskForStock();
        }
    }

    /// <summary>The end of an upgrade is something to see, not to manage.</summary>
    private void UpdateMenu()
    {
        if (IsSelected && buildingData.HasFinishedUpgrading)
        {
            BuilderSystem.Deselect();
        }
        else if (IsSelected)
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

    private void ShowNewLevel(int p_powerGain)
    {
        lastGift = Stage.Time;
        AudioManager.PlaySound("UpgradeComplete");
        body.Celebrate();
        if (p_powerGain > 0)
        {
            buildingCanvas.ShowFloatingMessage(p_powerGain, "corvane_power");
        }

        if (buildingData.CurrentLevel.Respect is > 0 and var respect)
        {
            After(RESPECT_DELAY, () => buildingCanvas.ShowFloatingMessage(respect, "respect"));
        }

        RefreshStock();
    }

    private void OnSelected(BaseBuilding p_building)
    {
        if (p_building == buildingData)
        {
            AudioManager.PlaySound("TapOnBuilding");
            body.ShowSelected(true, buildingData.CanBeMoved);
        }
    }

    /// <summary>If it hangs in the air where it can't stand, it goes back.</summary>
    private void Deselect()
    {
        body.ShowSelected(false);
        PutDown();
    }
}
