namespace Velmora.Data;

/// <summary>The recipes of the workshop.</summary>
public sealed class WorkshopData() : BenchData(E_EmpireBuildingType.workshop, "workshop")
{
    public override E_ScreenName ProduceScreen => E_ScreenName.WorkshopProduce;

    public override string BeginKey => "workshop_produce";

    public override E_simpleDialogType CancelQuestion => E_simpleDialogType.WorkshopCancelProduction;

    public override E_simpleDialogType MissingMaterials => E_simpleDialogType.WorkshopNotEnoughMaterials;

    public override void SetRecipes(JSONNode p_reply) => SetRecipes(p_reply, "production_materials");

    public override void ShowRewards(IReadOnlyList<SimpleItemData> p_items) =>
        ScreensManager.Instance.Screen<RewardsScreenManager>().ShowRewards(
            RewardSource.Workshop(p_items), p_items, () => FlyIntoBag(p_items));

    protected override BenchRecipe Read(JSONNode p_recipe) => new WorkshopItemData(p_recipe);

    private static void FlyIntoBag(IEnumerable<SimpleItemData> p_items)
    {
        foreach (var item in p_items.OfType<ItemOfType>())
        {
            MasterCanvasManager.Instance.dynamicFlyingItems.ShowFlyingItemsUI(item.itemType, item.itemAmount);
        }
    }
}
