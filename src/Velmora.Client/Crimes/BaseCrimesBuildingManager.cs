using Velmora.Art;

namespace Velmora.Managers.Crimes;

/// <summary>A place on the crimes map: a shop, the jail or a depot. A tap chooses it; then a bubble says what can be done there.</summary>
public sealed partial class BaseCrimesBuildingManager : Node
{
    private static readonly SKColor lockedBuilding = new(120, 120, 120);

    private static readonly ParticleBurst dust = new(new SkinLook(new Skin.Puff(Palette.Lavender)))
    {
        Count = 18, Life = (0.3, 0.7), Speed = (40, 130), Direction = (0, 180), Size = (30, 60), EndSize = 1.8, Distance = (20, 80),
    };

    public readonly E_CrimeBuildingType buildingType;
    public readonly E_LootDepotType? depotType;
    public readonly GridPosition cell;

    private readonly Building building;
    private readonly Node spotlight, crimeBuildingLockIcon;
    private readonly Image picture;
    private readonly Particles dustVFX;
    private readonly Label requiredPower;
    private readonly BuildingCanvasManager buildingCanvas;
    private readonly DateTimeTimer recoveryTime = new();

    /// <summary>The player's, here.</summary>
    public int currentLevel = 1;

    private int recoveryTimeLimit, requiredCorvanePowerToUnlock;
    private WssRequest? question;
    private Motion? pulse;

    /// <summary>Where the helicopter waits: behind it, so that one sees what there is to do.</summary>
    public Point HoverPoint { get; }

    public bool IsDepot => depotType is not null;

    public string BuildingName => LocalizationManager.GetKeyValue($"{(IsDepot ? depotType : buildingType)}_building_name");

    public string BuildingNameCapital =>
        LocalizationManager.GetKeyValue($"{(IsDepot ? depotType : buildingType)}_building_name_capital");

    public Look Portrait => new BuildingPortrait(building);

    /// <summary>In seconds, until it can be robbed again.</summary>
    public int RecoveryTime
    {
        get => Math.Max(0, recoveryTime.AccurateTimeLeft);
        set
        {
            recoveryTime.SetTimerValue = value;
            ShowState();
        }
    }

    private static CrimesManager Crimes => CrimesManager.Instance!;

    private bool IsRecovering => RecoveryTime > 0;

    private bool IsLocked => SharedData.resourcesData.CorvanePower < requiredCorvanePowerToUnlock;

    private bool IsSelected => spotlight.IsActive;

    /// <summary>Whether the player has come for it and can begin.</summary>
    private bool IsReached =>
        Crimes.StatusOf(this) == E_CrimeBuildingStatus.targetCrime && Above<CrimesSceneManager>().helicopter.IsAt(cell);

    /// <param name="p_data">How long it still recovers, and what opens it.</param>
    public void InitCrimeBuildingManager(JSONNode p_data)
    {
        if (p_data["unlock_requirements"].Exists)
        {
            requiredCorvanePowerToUnlock = p_data["unlock_requirements"]["corvane_power"];
        }

        SetCrimeResultData(p_data);
        ShowLock();
    }

    public void SetCrimeResultData(JSONNode p_data) =>
        (recoveryTimeLimit, RecoveryTime) = (p_data["recovery_time"], p_data["recovery_time_left"]);

    public void SetDepotRequiredCorvanePower(int p_power)
    {
        requiredCorvanePowerToUnlock = p_power;
        ShowLock();
    }

    /// <summary>Draws the eye to it for a while.</summary>
    public void Highlight(double p_seconds)
    {
        ShowSelected(true);
        After(p_seconds, () => ShowSelected(false));
    }

    public void ShowCrimeDust() => dustVFX.Emit(dust);

    protected override bool Covers(double p_x, double p_y) =>
        Math.Abs(p_x / Width - 0.5) + Math.Abs(p_y / Height - 0.5) <= 0.5 || building.IsSolidAt(p_x - Width / 2, p_y);

    /// <summary>What there is to read or to tap lies over everything, also over the helicopter.</summary>
    protected override void OnCreated()
    {
        Above<Map>().Add(buildingCanvas);
        WhileAlive(CrimesManager.OnStateChanged, ShowState);
        WhileAlive(CrimesManager.OnBuildingDeselected, () => ShowSelected(false));
        WhileAlive(ResourcesData.OnCorvanePowerModify, ShowLock);
        WhileEnabled(GameManager.OnTimersUpdate, ShowState);
    }

    protected override void OnStarted()
    {
        if (IsDepot)
        {
            Land();
        }
    }

    protected override void OnEnabled() => ShowState();

    protected override void OnDestroyed() => buildingCanvas.Destroy();

    private void Land()
    {
        picture.ScaleFrom(0, 1, Ease.OutQuart).Delayed(1);
        picture.MoveYFrom(picture.Y + 220, 1, Ease.OutBounce).Delayed(1);
        After(1.4, ShowCrimeDust);
    }

    private void ShowState()
    {
        if (!IsEnabled)
        {
            return;
        }

        buildingCanvas.ShowTimerBar(IsRecovering);
        if (IsRecovering)
        {
            buildingCanvas.ModifyTimerBar(1 - (double)RecoveryTime / recoveryTimeLimit, Notation.ShortDate(RecoveryTime));
        }

        buildingCanvas.ShowButton(IsReached
            ? new(Pictures.Icon(IsDepot ? "tnt_depot_bomb" : "crimes"), Palette.Red, BuildingSelected) { Name = Name }
            : null);
        buildingCanvas.ShowInfoLabel(IsReached && !IsDepot);
    }

    /// <summary>What has just opened shines, unless the player is shown there anyway.</summary>
    private void ShowLock()
    {
        var wasLocked = crimeBuildingLockIcon.IsActive;
        crimeBuildingLockIcon.IsActive = IsLocked;
        requiredPower.Text = Notation.SpacedNumber(requiredCorvanePowerToUnlock);
        var look = new BuildingLook(building);
        picture.Look = IsLocked ? new ShadedLook(look, lockedBuilding) : look;
        if (wasLocked && !IsLocked && !IsDepot && SharedData.crimesPanningBuilding != buildingType)
        {
            ShowSelected(true);
        }
    }

    private void BuildingSelected()
    {
        if (Above<Map>().IsMoving)
        {
            return;
        }

        CrimesManager.Deselect();
        AudioManager.PlaySound("TapOnBuilding");
        InOrder(picture.ScaleTo(1.05, 0.07), picture.ScaleTo(1, 0.12, Ease.OutBack));
        ShowSelected(!IsLocked && buildingType != E_CrimeBuildingType.jail);
        if (Refusal is { } refusal)
        {
            buildingCanvas.ShowFloatingText(refusal);
        }
        else if (Crimes.StatusOf(this) == E_CrimeBuildingStatus.allowCrime)
        {
            Above<CameraManager>().PanCameraToPosition(Position);
            ShowInfo();
        }
        else if (IsReached)
        {
            Begin();
        }
    }

    private string? Refusal => Crimes.StatusOf(this) switch
    {
        _ when IsLocked => LocalizationManager.GetKeyValue(
            IsDepot ? "crime_floating_message_depot_locked" : "crime_floating_message_building_locked_new",
            ("{corvane_power}", LocalizationManager.Marked(Notation.SpacedNumber(requiredCorvanePowerToUnlock)))),
        E_CrimeBuildingStatus.doingCrime => null,
        E_CrimeBuildingStatus.userAtJail => LocalizationManager.GetKeyValue(
            buildingType == E_CrimeBuildingType.jail ? "crime_floating_message_at_jail" : "crime_floating_message_cant_do_crimes"),
        _ when buildingType == E_CrimeBuildingType.jail => LocalizationManager.GetKeyValue("crime_floating_message_jail_warning"),
        E_CrimeBuildingStatus.allowCrime => null,
        _ when IsReached => null,
        _ => LocalizationManager.GetKeyValue(
            "crime_floating_message_crime_at_new",
            ("{building_name_capital}", Crimes.currentCrimeTargetBuilding?.BuildingNameCapital ?? "")),
    };

    private void ShowInfo()
    {
        if (IsDepot)
        {
            ScreensManager.Instance.Screen<CrimesLootDepotInfoScreenManager>().Show(this);
        }
        else if (question is not { IsOver: false })
        {
            question = GameManager.API.CrimeBuildingInfo(this);
        }
    }

    private void Begin()
    {
        if (IsDepot)
        {
            ScreensManager.Instance.ShowScreen(E_ScreenName.DepotAttack);
        }
        else
        {
            Crimes.StartCrime();
        }
    }

    private void ShowSelected(bool p_state)
    {
        if (p_state == IsSelected)
        {
            return;
        }

        pulse?.Stop();
        (spotlight.IsActive, spotlight.Opacity) = (p_state, 1);
        pulse = p_state ? spotlight.FadeTo(0.35, 0.9, Ease.InOutSine).BackAndForth() : null;
    }
}
