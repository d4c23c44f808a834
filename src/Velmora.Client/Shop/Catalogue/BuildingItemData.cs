using static Utility.Localization.LocalizationManager;

namespace Velmora.Data;

/// <summary>A building in the shop: what it is, what it costs, and what the player needs before.</summary>
public sealed class BuildingItemData(JSONNode p_building)
{
    public readonly E_EmpireBuildingType buildingType = WireWords.Read<E_EmpireBuildingType>(p_building["building"]);

    /// <summary>The price: in cash if there is any, else in gold.</summary>
    public readonly int cash = p_building["cash"];
    public readonly int gold = p_building["gold"];

    public readonly int currentCopies = p_building["current"];

    /// <summary>The most that the player may have; 0 for as many as there is room for.</summary>
    public readonly int maximumCopies = p_building["maximum"];

    public readonly int corvanePower = p_building["level_1"]["corvane_power"];
    public readonly int buildTime = p_building["level_1"]["upgrade_time"];

    private readonly JSONNode requirements = p_building["unlock_requirements"];

    public string BuildingName => GetKeyValue($"{buildingType}_building_name_capital");

    public string BuildingShortDescription => GetKeyValue($"{buildingType}_info_short_description");

    public bool IsSoldOut => maximumCopies > 0 && currentCopies >= maximumCopies;

    /// <summary>What the player lacks for it. Of several things it is the last that keeps it locked longest.</summary>
    public string? LockMessage => CampaignLock ?? ResearchLock ?? PowerLock ?? LevelLock;

    private string? LevelLock
    {
        get
        {
            foreach (var (name, level) in requirements.Members)
            {
                var type = WireWords.Read<E_EmpireBuildingType>(name);
                if (type != E_EmpireBuildingType.none && BuilderSystem.Instance.GetHighestLevel(type) < level)
                {
                    return Text(
                        "shop_locked_message_new",
                        ("{building_name}", GetKeyValue($"{type}_building_name")),
                        ("{level}", Marked($"{GetKeyValue("level")} {(int)level}")));
                }
            }

            return null;
        }
    }

    private string? PowerLock => requirements["corvane_power"] is var power && SharedData.resourcesData.CorvanePower < power
        ? Text("upgrade_corvane_power_requirement_message_new", ("{corvane_power_value}", Marked(Notation.SpacedNumber((int)power))))
        : null;

    private string? ResearchLock
    {
        get
        {
            var missing = requirements["researches"].Members.LastOrDefault(research => research.Value != "completed");
            return missing.Name is null
                ? null
                : Text("research_required_message", ("{research_name}", Marked(GetKeyValue($"research_name_{missing.Name}"))));
        }
    }

    private string? CampaignLock => requirements["las_vegas"] is var area && SharedData.lasVegasAreaCompleted < area
        ? Text(
            "campaign_area_required_message",
            ("{zone}", Marked(GetKeyValue("las_vegas"))),
            ("{area_number}", Marked($"{(int)area}")))
        : null;

    private static string Text(string p_key, params (string, object)[] p_values) => GetKeyValue(p_key, p_values);
}
