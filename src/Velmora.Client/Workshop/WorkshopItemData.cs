namespace Velmora.Data;

/// <summary>A booster that the workshop can make.</summary>
public sealed class WorkshopItemData(JSONNode p_recipe) : BenchRecipe(p_recipe, "crafting_time", "production_materials")
{
    private readonly E_ItemType itemType = WireWords.Read<E_ItemType>($"item_{p_recipe["item"]}");
    private readonly int workshopRequirement = p_recipe["unlock_requirements"]["workshop"];

    private readonly bool isResearchRequirementMet =
        p_recipe["unlock_requirements"]["researches"].Members.All(research => research.Value == "completed");

    public override string Title => LocalizationManager.GetKeyValue($"{itemType}");

    public override string Description => LocalizationManager.GetItemDescription(itemType, p_highlightMainValue: true);

    public override Look Picture => GameLocalDatabase.GetItemSprite(itemType);

    public override string Owned => $"x{Notation.SpacedNumber(SharedData.resourcesData.GetItemAmount(itemType))}";

    public override IReadOnlyList<(string Text, bool IsMet)> Requirements =>
    [
        (LocalizationManager.GetKeyValue("workshop_level_required", ("{workshop_level}", workshopRequirement)),
            BuilderSystem.Instance.GetHighestLevel(E_EmpireBuildingType.workshop) >= workshopRequirement),
        (LocalizationManager.GetKeyValue("research_required_message", ("{research_name}", Title)), isResearchRequirementMet),
    ];
}
