namespace Velmora.Managers;

/// <summary>A recipe that the player can't use yet, and what it takes.</summary>
public sealed class BenchLockedCellView : Node
{
    private readonly BenchCard card;
    private readonly RequirementRow[] requirementLabels = [new RequirementRow(), new RequirementRow()];

    public BenchLockedCellView() => (Left, Right, Children) = (8, 8,
    [
        card = new BenchCard { Left = 0, Right = 0, Top = 8, Bottom = 8 },
        new Image(Pictures.Icon("lock")) { Right = 60, Width = 90, Y = 30 },
        new Row
        {
            Left = BenchCard.TEXT_LEFT,
            Right = 40,
            Bottom = 34,
            Height = 50,
            Gap = 40,
            Children = requirementLabels,
        },
    ]);

    public void SetData(BenchRecipe p_recipe)
    {
        card.SetData(p_recipe, p_isLocked: true);
        foreach (var (i, row) in requirementLabels.Index())
        {
            row.IsActive = i < p_recipe.Requirements.Count;
            if (row.IsActive)
            {
                row.Show(p_recipe.Requirements[i].Text, p_recipe.Requirements[i].IsMet);
            }
        }
    }
}
