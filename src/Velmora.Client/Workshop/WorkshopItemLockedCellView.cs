namespace Velmora.Managers;

/// <summary>A recipe that the player can't use yet, and what it takes.</summary>
public sealed class WorkshopItemLockedCellView : Node
{
    private readonly WorkshopItemCard card;
    private readonly RequirementRow requirement1Label, requirement2Label;

    public WorkshopItemLockedCellView() => Children =
    [
        card = new WorkshopItemCard { Left = 0, Right = 0, Top = 8, Bottom = 8 },
        new Image(Pictures.Icon("lock")) { Right = 60, Width = 90, Y = 30 },
        new Row
        {
            Left = WorkshopItemCard.TEXT_LEFT,
            Bottom = 34,
            Height = 50,
            Gap = 40,
            Children = [requirement1Label = new RequirementRow(), requirement2Label = new RequirementRow()],
        },
    ];

    public void SetData(WorkshopItemData p_recipe)
    {
        card.SetData(p_recipe, p_isLocked: true);
        requirement1Label.Show(
            LocalizationManager.GetKeyValue("workshop_level_required", ("{workshop_level}", p_recipe.workshopRequirement)),
            p_recipe.IsLevelMet);
        requirement2Label.Show(
            LocalizationManager.GetKeyValue("research_required_message", ("{research_name}", p_recipe.ItemName)),
            p_recipe.isResearchRequirementMet);
    }
}
