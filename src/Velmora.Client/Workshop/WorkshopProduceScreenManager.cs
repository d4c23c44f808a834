namespace Velmora.Managers;

/// <summary>What a booster takes, and the key that starts making it.</summary>
public sealed partial class WorkshopProduceScreenManager : BaseScreenManager
{
    private readonly TitleRibbon screenTitleLabel;
    private readonly Showcase itemImage;
    private readonly Label itemDescription;
    private readonly PriceTag productionTime, cost;
    private readonly WorkshopRequiredItemCellView[] requiredItems;

    private WorkshopItemData recipe = null!;

    /// <summary>To be called before it opens.</summary>
    public void SetScreenData(WorkshopItemData p_recipe)
    {
        recipe = p_recipe;
        screenTitleLabel.Text = p_recipe.ItemName;
        itemImage.Picture = GameLocalDatabase.GetItemSprite(p_recipe.itemType);
        itemDescription.Text = LocalizationManager.GetItemDescription(p_recipe.itemType, p_highlightMainValue: true);
        productionTime.Show(Notation.SingleLongDate(p_recipe.craftingTime));
        cost.Show(p_recipe.craftingCost, SharedData.resourcesData.Cash);
        for (var i = 0; i < requiredItems.Length; i++)
        {
            requiredItems[i].SetData(p_recipe.productionItemsList.ElementAtOrDefault(i));
        }
    }

    public override void Confirm() => StartproductionButton();

    private void StartproductionButton()
    {
        var missing = recipe.craftingCost - SharedData.resourcesData.Cash;
        if (!recipe.productionItemsList.All(material => material.IsMet))
        {
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.WorkshopNotEnoughMaterials);
        }
        else if (missing > 0)
        {
            new ResourceExchange(p_cash: missing) { Wanted = () => SetScreenData(recipe) }.Offer();
        }
        else
        {
            ScreensManager.Instance.CloseCurrentScreen();
            GameManager.API.WorkshopProduce(recipe);
            AudioManager.PlaySound("StartProduce");
        }
    }
}
