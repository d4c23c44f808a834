namespace Velmora.Data;

/// <summary>What must be reached before a building may grow: a level of another kind, power, or a VIP level.</summary>
public readonly record struct UpgradeRequirement(string requirementName, int requirementValue)
{
    public bool IsMet => requirementValue <= requirementName switch
    {
        "corvane_power" => SharedData.resourcesData.CorvanePower,
        "vip" => SharedData.playerData.selfPlayerData.vip,
        _ => BuilderSystem.Instance.GetHighestLevel(WireWords.Read<E_EmpireBuildingType>(requirementName)),
    };

    public string Message => requirementName switch
    {
        "corvane_power" => LocalizationManager.GetKeyValue(
            "upgrade_corvane_power_requirement_message_new",
            ("{corvane_power_value}", Notation.SpacedNumber(requirementValue))),
        "vip" => LocalizationManager.GetKeyValue(
            "upgrade_vip_level_requirement_message_new", ("{level}", requirementValue)),
        _ => LocalizationManager.GetKeyValue(
            "upgrade_building_level_requirement_message_new",
            ("{buiding_name}", $"<b>{LocalizationManager.GetKeyValue($"{requirementName}_building_name_capital")}</b>"),
            ("{level_value}", requirementValue)),
    };
}
