using static Velmora.E_EmpireBuildingType;

namespace Velmora.Data;

public enum E_BuildingStatus
{
    Idle,

    /// <summary>Bought, and the player still looks for a place.</summary>
    Placement,
    UnderConstruction,

    /// <summary>It belongs to somebody else's city and only shows.</summary>
    Simplified,
}

/// <summary>
/// One building as the server has told it. It never changes itself but for its countdowns: every message about it goes
/// through <see cref="Read"/>, and whoever shows it looks at it again with each <see cref="OnChanged"/>.
/// </summary>
public sealed partial class BaseBuilding(E_EmpireBuildingType p_type) : Node
{
    /// <summary>Anything may be different: a level, a countdown that has ended, an amount to collect.</summary>
    public readonly Signal OnChanged = new();

    /// <summary>So much has been collected from it.</summary>
    public readonly Signal<int> OnCollected = new();

    /// <summary>It has reached a new level, which gives so much more power.</summary>
    public readonly Signal<int> OnLevelReached = new();

    /// <summary>What fills up by itself has gone on filling: time to ask how much there is.</summary>
    public readonly Signal OnStockDue = new();

    public readonly E_EmpireBuildingType buildingType = p_type;

    public int buildingId = -1;
    public int buildingSellPrice;
    public E_CurrencyType buildingSellCurrency;

    /// <summary>The minutes of the production that is running or was the last one.</summary>
    public int produceType;

    /// <summary>What a workshop makes.</summary>
    public string produceItem = "";

    /// <summary>All pieces on its bench, those that are done included.</summary>
    public int produceAmount;

    public List<UpgradeRequirement> upgradeRequirementList = [];
    public int upgradeCashRequired;
    public int upgradeSteelRequired;
    public int upgradeConcreteRequired;
    public int upgradeTimeRequired;

    /// <summary>Bosses in the mansion, or weapons in their storage: different ones, spare ones, and the power of all.</summary>
    public int collectedValue;
    public int duplicateValue;
    public int collectionPower;

    /// <summary>From a library.</summary>
    public int dailyBooks;

    private readonly BuildingTimer upgradeTimer = new();
    private readonly BuildingTimer produceTimer = new();
    private readonly BuildingTimer sellTimer = new();

    private int stock;

    /// <summary>What stands on the map for it.</summary>
    public BaseBuildingManager buildingManager => (BaseBuildingManager)Parent!;

    public int BuildingLevel { get; private set; } = -1;

    public BuildingLevel CurrentLevel { get; private set; }

    public BuildingLevel NextLevel { get; private set; }

    public GridPosition GridPosition { get; set; }

    public bool IsSimplified { get; init; }

    public E_BuildingStatus Status => (IsSimplified, BuildingLevel) switch
    {
        (true, _) => E_BuildingStatus.Simplified,
        (_, < 0) => E_BuildingStatus.Placement,
        (_, 0) => E_BuildingStatus.UnderConstruction,
        _ => E_BuildingStatus.Idle,
    };

    /// <summary>Footprint: so many cells a side.</summary>
    public int Cells => Footprints.SizeOf(buildingType);

    public bool CanBeMoved => Footprints.CanBeMoved(buildingType) && !IsSimplified;

    public bool CanBeDestroyed => Footprints.CanBeRemoved(buildingType);

    public bool IsDecoration => buildingType.IsDecoration;

    public bool IsPrestige => buildingType.IsPrestige;

    public int UpgradeTime => upgradeTimer.TimeLeft;

    public bool IsUpgrading => upgradeTimer.IsRunning;

    /// <summary>It is done, and the player hasn't seen it yet.</summary>
    public bool HasFinishedUpgrading => upgradeTimer.IsOver;

    /// <summary>Whether the clan may be asked to shorten the upgrade.</summary>
    public bool CanRequestHelp { get; set; }

    public bool IsAtLastLevel => CurrentLevel.IsLast;

    public bool NotUpgradeable => BuildingLevel == 1 && IsAtLastLevel;

    public bool DoesMeetUpgradeRequirements => upgradeRequirementList.TrueForAll(requirement => requirement.IsMet);

    public bool HasEnoughResourcesToUpgrade =>
        SharedData.resourcesData.Cash >= upgradeCashRequired
        && SharedData.resourcesData.Steel >= upgradeSteelRequired
        && SharedData.resourcesData.Concrete >= upgradeConcreteRequired;

    public bool CanUpgrade => !IsUpgrading && !IsAtLastLevel && DoesMeetUpgradeRequirements;

    public int ProduceTime => produceTimer.TimeLeft;

    public bool IsProducing => produceTimer.IsRunning;

    /// <summary>Nothing is sold or minted any more: something that it takes has run out.</summary>
    public bool HasStoppedFilling => sellTimer.TimeLeft < 0;

    /// <summary>Farms and factories rest until they are told what to do.</summary>
    public bool IsWaitingForWork =>
        ProduceTiers.Of(buildingType).Count > 0 && ProduceTime < 0 && BuildingLevel > 0 && !IsUpgrading;

    /// <summary>What a tap would bring in.</summary>
    public int AmountToCollect => buildingType switch
    {
        city_block or casino => stock,
        _ when !produceTimer.IsOver => 0,
        weed_farm or concrete_factory or steel_factory => Bonus(CurrentLevel.Produce(produceType)),
        _ => Math.Max(CurrentLevel.CollectBonus, 1),
    };

    /// <summary>Of a mansion or an armoury.</summary>
    public bool HasEnoughStorageCapacity(int p_duplicates) => duplicateValue + p_duplicates <= CurrentLevel.DuplicateCapacity;

    public bool CanCollect => AmountToCollect > 0 && BuildingLevel > 0;

    /// <summary>What it yields, for its bubble and what flies to the counter.</summary>
    public E_ItemType ResourceItem => buildingType switch
    {
        weed_farm => E_ItemType.item_weed,
        concrete_factory => E_ItemType.item_concrete,
        steel_factory => E_ItemType.item_steel,
        casino => E_ItemType.item_casino_chips,
        workshop => WireWords.Read<E_ItemType>($"item_{produceItem}"),
        boss_training_camp => E_ItemType.item_boss_coins,
        library => E_ItemType.item_book_common,
        research_lab => E_ItemType.item_research_points,
        _ when IsPrestige => E_ItemType.item_research_points,
        _ => E_ItemType.item_cash,
    };

    /// <summary>Within a sentence.</summary>
    public string BuildingName => LocalizationManager.GetKeyValue($"{buildingType}_building_name");

    /// <summary>At the start of one, or as a title.</summary>
    public string BuildingNameCapital => LocalizationManager.GetKeyValue($"{buildingType}_building_name_capital");

    public string BuildingDescription => buildingType switch
    {
        _ when IsPrestige => LocalizationManager.GetKeyValue(
            "prestige_info_building_description",
            ("{building_name}", BuildingName)),
        _ when IsDecoration => LocalizationManager.GetKeyValue("decoration_info_building_description"),
        _ when buildingType.IsStorehouse => LocalizationManager.GetKeyValue(
            "storehouse_info_building_description", ("{resource}", StoredResource)),
        _ => LocalizationManager.GetKeyValue($"{buildingType}_info_building_description"),
    };

    /// <summary>What it keeps, as it is called on the wire and in keys.</summary>
    private string Collection => buildingType == weapon_storage ? "weapons" : "bosses";

    /// <summary>A repair building does nothing, though somebody waits.</summary>
    public bool IsBuildingSleeping
    {
        get;
        set
        {
            field = value;
            OnChanged.Raise();
        }
    }

    /// <summary>What research adds to what it makes or repairs. VIPs are healed sooner, too.</summary>
    public int Bonus(int p_value) => ResearchEffect.Raise(
        p_value,
        SharedData.researchesDatabase.GetBuildingResearchInfo(buildingType).ResearchCurrentValue
            + (buildingType is hospital or weapon_repair_shop ? SharedData.vipInfo.vipInfoResponse.building_recovery_speed : 0));

    /// <summary>Cash, weed, concrete or steel, in the player's language.</summary>
    private string StoredResource => LocalizationManager.GetKeyValue($"{buildingType}".Replace("storehouse_", ""));

    protected override void OnCreated()
    {
        if (!IsSimplified)
        {
            WhileAlive(GameManager.OnTimersUpdate, CountDown);
        }
    }

    private void CountDown()
    {
        var hasUpgraded = upgradeTimer.Tick();
        var hasProduced = produceTimer.Tick();
        if (hasUpgraded || hasProduced)
        {
            OnChanged.Raise();
            NotificationManager.EnableExclamationMark(nameof(E_NotificationZoneType.mainMenu_empire), "");
        }

        if (sellTimer.Tick())
        {
            OnStockDue.Raise();
        }
    }
}
