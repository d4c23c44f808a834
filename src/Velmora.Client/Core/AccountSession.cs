namespace Velmora;

/// <summary>
/// What the game knows of the account it plays, reached through <see cref="SharedData"/>. Each time the game loads, a new
/// one takes its place, so nothing of one account is left for the next.
/// </summary>
internal sealed class AccountSession
{
    public readonly DateTimeTimer goldMachineCountdownTimer = new();
    public readonly DateTimeTimer saleStartTimeSeconds = new();
    public readonly DateTimeTimer saleEndTimeSeconds = new();
    public readonly DateTimeTimer nextBossRecruitTimer = new();
    public readonly DateTimeTimer boxSkipTimer = new();
    public readonly DateTimeTimer helicopterTimer = new();
    public readonly DateTimeTimer shieldTimer = new();

    public string username = "";
    public string tempUsername = "";
    public string tempUsernameProposal = "";
    public bool isAccountSecured;
    public bool isWeaponCollectionOpen;
    public string tempRecoverCode = "";
    public string lettersFolder = "";
    public bool areLettersHeld;
    public string securedRelatedUsernameAccount = "";

    public bool userRegistrationFinished;
    public bool userDataLoaded;
    public bool userInventoryDataLoaded;
    public bool gameDataLoaded;

    public E_GameScenes startScene = E_GameScenes.EmpireMap;
    public E_GameScenes currentScene = E_GameScenes.Loading;

    public int lasVegasAreaCompleted;
    public E_CrimeBuildingType crimesPanningBuilding = E_CrimeBuildingType.none;
    public E_CrimeBuildingType jobsSelectedItemBuildingType = E_CrimeBuildingType.none;
    public int depotUnlockingBehaviour;
    public ResourceExchange? resourceExchange;

    public string otherEmpireUsername = "";
    public JSONNode otherEmpireData;

    public string saleLocalizationKey = "";
    public int saleRatePercentage;
    public int shieldTimeBuyed;
    public int shieldCooldownValue;

    private readonly Dictionary<Type, object> stores = [];

    /// <summary>The one store of a kind. It is made when it is first asked for.</summary>
    public T Store<T>()
        where T : class, new()
    {
        if (!stores.TryGetValue(typeof(T), out var store))
        {
            stores[typeof(T)] = store = new T();
        }

        return (T)store;
    }
}
