namespace Velmora.Managers;

/// <summary>What a piece takes, and the key that starts making it.</summary>
public sealed partial class BenchProduceScreenManager : BaseScreenManager
{
    private readonly TitleRibbon screenTitleLabel;
    private readonly Showcase itemImage;
    private readonly Label itemDescription;
    private readonly PriceTag productionTime, cost, bossCoinsCost;
    private readonly MaterialCellView[] requiredItems;

    private readonly Button startButton;

    private BenchData bench = null!;
    private BenchRecipe recipe = null!;

    /// <summary>To be called before it opens.</summary>
    public void SetScreenData(BenchData p_bench, BenchRecipe p_recipe)
    {
        (bench, recipe) = (p_bench, p_recipe);
        startButton.Text = LocalizationManager.GetKeyValue(p_bench.BeginKey);
        screenTitleLabel.Text = p_recipe.Title;
        itemImage.Picture = p_recipe.Picture;
        itemDescription.Text = p_recipe.Description;
        productionTime.Show(Notation.SingleLongDate(p_recipe.seconds));
        cost.Show(p_recipe.cash, SharedData.resourcesData.Cash);
        bossCoinsCost.Show(p_recipe.bossCoins, SharedData.resourcesData.BossCoins);
        bossCoinsCost.IsActive = p_recipe.bossCoins > 0;
        for (var i = 0; i < requiredItems.Length; i++)
        {
            requiredItems[i].SetData(p_recipe.materials.ElementAtOrDefault(i));
        }
    }

    public override void Confirm() => StartproductionButton();

    private void StartproductionButton()
    {
        var missing = recipe.cash - SharedData.resourcesData.Cash;
        if (!bench.HasRoom(1))
        {
            return;
        }

        if (!recipe.materials.All(material => material.IsMet))
        {
            ScreensManager.Instance.ShowSimpleDialog(bench.MissingMaterials);
        }
        else if (recipe.bossCoins > SharedData.resourcesData.BossCoins)
        {
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.BossTrainingNotEnoughBossCoins);
        }
        else if (missing > 0)
        {
            var wanted = recipe;
            new ResourceExchange(p_cash: missing)
            {
                Wanted = () =>
                {
                    if (isScreenOpen && recipe == wanted)
                    {
                        StartproductionButton();
                    }
                },
            }.Offer();
        }
        else
        {
            ScreensManager.Instance.CloseCurrentScreen();
            GameManager.API.BenchProduce(bench, recipe);
            AudioManager.PlaySound(bench.BeginSound);
        }
    }
}
