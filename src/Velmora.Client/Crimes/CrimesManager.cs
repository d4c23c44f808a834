namespace Velmora.Managers.Crimes;

/// <summary>
/// What the server has said about the player's crimes. What a place on the map shows and what a tap on it does follows from
/// that, so there is nothing to set on the places themselves.
/// </summary>
public sealed class CrimesManager(CrimesSceneManager p_scene) : Node
{
    public static readonly Signal OnBuildingDeselected = new();

    /// <summary>Places and the status panel show what they have to show anew.</summary>
    public static readonly Signal OnStateChanged = new();

    private readonly DateTimeTimer jailTimer = new();

    private bool isDoingCrime;

    /// <summary>Whoever comes to the map is shown where he is. When the line was cut for a moment, it stays where he looks.</summary>
    private bool isComing;

    /// <summary>From the first visit to the map on, also while the player is elsewhere.</summary>
    public static CrimesManager? Instance { get; private set; }

    public List<BaseCrimesBuildingManager> crimeBuildingsList { get; } = [];

    public BaseCrimesBuildingManager? currentCrimeTargetBuilding { get; private set; }

    /// <summary>On a trip: on the way, or there and not done yet.</summary>
    public bool IsCrimeInProgress { get; private set; }

    public bool IsAtJail { get; private set; }

    public int JailTimeLeft => IsAtJail ? jailTimer.AccurateTimeLeft : 0;

    public HelicopterManager Helicopter => p_scene.helicopter;

    /// <summary>Lets go of whatever is selected.</summary>
    public static void Deselect() => OnBuildingDeselected.Raise();

    public E_CrimeBuildingStatus StatusOf(BaseCrimesBuildingManager p_building) =>
        IsAtJail ? E_CrimeBuildingStatus.userAtJail
        : !IsCrimeInProgress ? E_CrimeBuildingStatus.allowCrime
        : p_building != currentCrimeTargetBuilding ? E_CrimeBuildingStatus.denyCrime
        : isDoingCrime ? E_CrimeBuildingStatus.doingCrime
        : E_CrimeBuildingStatus.targetCrime;

    /// <summary>Everything anew: whenever the player comes to the map, after each log-in, and when something was refused.</summary>
    public void InitCrimesManager(JSONNode p_apiResponse)
    {
        var (user, locations) = (p_apiResponse["user"], p_apiResponse["locations"]);
        p_scene.ShowDepots(locations);
        foreach (var location in locations)
        {
            if (Find(location["location"]) is { IsDepot: false } place)
            {
                place.InitCrimeBuildingManager(location);
            }
        }

        currentCrimeTargetBuilding = Find(user["travel_location"]);
        TakePlayer(user);
        if (isComing)
        {
            isComing = false;
            p_scene.DoCrimesPanning();
        }
    }

    public void CrimeStarted(BaseCrimesBuildingManager p_building, JSONNode p_apiResponse)
    {
        if (SharedData.currentScene == E_GameScenes.CrimesMap)
        {
            ScreensManager.Instance.CloseAllScreens();
        }

        Deselect();
        currentCrimeTargetBuilding = p_building;
        TakePlayer(p_apiResponse);
        p_scene.DoCrimesPanning();
    }

    /// <summary>Paid for or with a pass: the rest of the way takes the rest of two seconds.</summary>
    public void FinishTravel()
    {
        Helicopter.InstantTravel();
        OnStateChanged.Raise();
        p_scene.DoCrimesPanning();
    }

    /// <summary>Who is on the map already doesn't come to it.</summary>
    public void ShowWantedPlace() => p_scene.DoCrimesPanning();

    public void CrimeTravelCancel() => EndTrip();

    /// <summary>The player goes in. What comes of it, the server says.</summary>
    public void StartCrime() => Run(C_StartCrime());

    public void CrimeResultBehaviour(JSONNode p_apiResponse)
    {
        if (currentCrimeTargetBuilding is not { } target)
        {
            return;
        }

        target.SetCrimeResultData(p_apiResponse);
        var isCaught = p_apiResponse["result"] == "jail";
        if (isCaught)
        {
            GoToJail(p_apiResponse);
        }
        else
        {
            EndTrip();
        }

        if (SharedData.currentScene != E_GameScenes.CrimesMap)
        {
            if (!isCaught)
            {
                Helicopter.ShowDoCrimeAnimation(p_isClimbingDown: false);
            }

            TellElsewhere(target, isCaught);
        }
        else if (isCaught)
        {
            ScreensManager.Instance.Screen<CrimeFailedScreenManager>().InitCrimeFailedScreen(target);
        }
        else
        {
            ScreensManager.Instance.Screen<CrimeSuccessfulScreenManager>().InitCrimeSuccessfulScreen(target, p_apiResponse);
        }
    }

    public void LeaveJail()
    {
        IsAtJail = false;
        Helicopter.ShowHelicopter(true);
        EndTrip();
    }

    /// <summary>It is full: nothing is left of the depot but what happens there now.</summary>
    public void DestroyAttackedDepot()
    {
        if (currentCrimeTargetBuilding is { IsDepot: true } depot)
        {
            p_scene.Remove(depot);
        }
    }

    public void DepotAttackFinished(JSONNode p_data)
    {
        DestroyAttackedDepot();
        if (p_data["result"] == "jail")
        {
            GoToJail(p_data);
            return;
        }

        EndTrip();
        p_scene.DoCrimesPanning();
    }

    /// <summary>The depot stays, and so does the helicopter over it.</summary>
    public void LeaveRaid() => EndTrip();

    /// <summary>The player has seen how it went, and comes back on board.</summary>
    public void ReturnToHelicopter()
    {
        Helicopter.ShowDoCrimeAnimation(p_isClimbingDown: false);
        Deselect();
    }

    protected override void OnCreated()
    {
        Instance = this;
        WhileAlive(GameManager.OnTimersUpdate, CheckJailTime);
        WhileAlive(GameAPI.OnUserDataReceived, () => GameManager.API.GetCrimesMapInfo());
    }

    /// <summary>While the player was elsewhere, places may have opened to him, and depots may be gone.</summary>
    protected override void OnEnabled()
    {
        isComing = true;
        GameManager.API.GetCrimesMapInfo();
    }

    protected override void OnDestroyed() => Instance = null;

    /// <summary>No screen of this map opens over another one, but the player hears how it went.</summary>
    private static void TellElsewhere(BaseCrimesBuildingManager p_target, bool p_isCaught) =>
        MasterCanvasManager.Instance.floatingTextTwo.ShowFloatingText(
            LocalizationManager.GetKeyValue(
                p_isCaught ? "crime_failed_crime_failed_new" : "crime_successful_crime_succeeded_new",
                ("{buiding_name}", p_target.BuildingName),
                ("{buiding_name_capital}", p_target.BuildingNameCapital)),
            Pictures.Icon(p_isCaught ? "free_jail_token" : "crimes"));

    private async Routine C_StartCrime()
    {
        isDoingCrime = true;
        OnStateChanged.Raise();
        Helicopter.ShowDoCrimeAnimation(p_isClimbingDown: true);
        await Wait.Seconds(2);
        var request = GameManager.API.CrimePerform();
        await Wait.Until(() => request.IsOver);
        if (isDoingCrime)
        {
            // Nothing has come of it: he can try again.
            isDoingCrime = false;
            Helicopter.ShowDoCrimeAnimation(p_isClimbingDown: false);
            OnStateChanged.Raise();
        }
    }

    private BaseCrimesBuildingManager? Find(string p_location) =>
        crimeBuildingsList.Find(building => $"{building.buildingType}" == p_location);

    private void GoToJail(JSONNode p_data)
    {
        currentCrimeTargetBuilding = null;
        TakePlayer(p_data);
        p_scene.DoCrimesPanning();
    }

    private void TakePlayer(JSONNode p_user)
    {
        (IsCrimeInProgress, IsAtJail, isDoingCrime) = (!p_user["position"].Exists, p_user["jail_time"].Exists, false);
        jailTimer.SetTimerValue = p_user["jail_time"];
        Helicopter.SetHelicopterData(p_user);
        OnStateChanged.Raise();
    }

    private void EndTrip()
    {
        (IsCrimeInProgress, isDoingCrime, currentCrimeTargetBuilding) = (false, false, null);
        OnStateChanged.Raise();
    }

    private void CheckJailTime()
    {
        if (IsAtJail && JailTimeLeft == 0)
        {
            LeaveJail();
        }
    }
}
