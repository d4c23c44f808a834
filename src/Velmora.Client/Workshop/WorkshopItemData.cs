namespace Velmora.Data;

/// <summary>What one piece takes of a material.</summary>
public sealed record WorkshopProductionItem(E_ItemType itemType, int requiredAmount)
{
    public int AvailableAmount => SharedData.resourcesData.GetItemAmount(itemType);

    public bool IsMet => AvailableAmount >= requiredAmount;
}

/// <summary>A booster that the workshop can make, and what it takes.</summary>
public sealed class WorkshopItemData(JSONNode p_recipe)
{
    public readonly E_ItemType itemType = WireWords.Read<E_ItemType>($"item_{p_recipe["item"]}");

    /// <summary>Seconds and cash for each piece.</summary>
    public readonly int craftingTime = p_recipe["crafting_time"];
    public readonly int craftingCost = p_recipe["cash"];

    public readonly int workshopRequirement = p_recipe["unlock_requirements"]["workshop"];

    public readonly bool isResearchRequirementMet =
        p_recipe["unlock_requirements"]["researches"].Members.All(research => research.Value == "completed");

    public readonly IReadOnlyList<WorkshopProductionItem> productionItemsList =
    [
        .. p_recipe["production_materials"].Select(material =>
            new WorkshopProductionItem(WireWords.Read<E_ItemType>($"item_{material["item"]}"), material["required"])),
    ];

    public string ItemName => LocalizationManager.GetKeyValue($"{itemType}");

    public bool IsLevelMet => BuilderSystem.Instance.GetHighestLevel(E_EmpireBuildingType.workshop) >= workshopRequirement;

    public bool IsUnlocked => IsLevelMet && isResearchRequirementMet;

    /// <summary>How many pieces can be paid now. What costs nothing sets no limit.</summary>
    public int PayablePieces => productionItemsList
        .Select(material => (Owned: material.AvailableAmount, Required: material.requiredAmount))
        .Append((Owned: SharedData.resourcesData.Cash, Required: craftingCost))
        .Where(part => part.Required > 0)
        .Min(part => (int?)(part.Owned / part.Required)) ?? int.MaxValue;
}
