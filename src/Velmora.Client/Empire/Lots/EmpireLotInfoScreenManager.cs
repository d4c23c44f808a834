namespace Velmora.Managers;

/// <summary>What the tapped piece of land costs, what must be known before, and the key that buys it.</summary>
public sealed partial class EmpireLotInfoScreenManager : BaseScreenManager
{
    /// <summary>So many lots come with each research.</summary>
    private const int LOTS_PER_RESEARCH = 3;

    private readonly PriceTag cashValueLabel, buildingPermitsValueLabel;
    private readonly Label researchRequirementLabel;
    private readonly Button purchaseButton;

    private static UserAreasData Areas => SharedData.userAreas;

    private static bool CanBuyAnother => Areas.TotalplayerOwnedAreas < Areas.maxAreas;

    private static int Permits => SharedData.resourcesData.GetItemAmount(E_ItemType.item_building_permit);

    protected override void OnShown()
    {
        cashValueLabel.Show(Areas.areaCashCost, SharedData.resourcesData.Cash);
        buildingPermitsValueLabel.Show(Areas.areaPermitCost, Permits);
        researchRequirementLabel.Text = LocalizationManager.GetKeyValue("research_land_requirement", ("{number}", NeededResearch()));
        researchRequirementLabel.Style = Letters.Sentence with { Colour = CanBuyAnother ? Palette.Green : Palette.Red };
        purchaseButton.Tapped = Offer;
    }

    /// <summary>The research that brings the next lot: done if there is one to buy, else the first that isn't.</summary>
    private static int NeededResearch()
    {
        var done = Game.Device.Preferences.Get("land_explorer_researched_indexes", "").Split('_', StringSplitOptions.RemoveEmptyEntries);
        var next = (CanBuyAnother ? Areas.TotalplayerOwnedAreas : Areas.maxAreas) / LOTS_PER_RESEARCH + 1;
        return done.Length == 0 || (CanBuyAnother && done.Contains($"{next}")) ? next
            : CanBuyAnother ? int.Parse(done[^1])
            : Enumerable.Range(1, 100).First(number => number == 100 || !done.Contains($"{number}"));
    }

    private static void Offer()
    {
        var missing = Areas.areaCashCost - SharedData.resourcesData.Cash;
        var hasPermits = Permits >= Areas.areaPermitCost;
        if (!CanBuyAnother || (!hasPermits && missing > 0))
        {
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.UnableToPurchaseLot);
        }
        else if (!hasPermits)
        {
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.NotEnoughBuildingPermits);
        }
        else if (missing > 0)
        {
            new ResourceExchange(p_cash: missing) { Wanted = PurchaseAction }.Offer();
        }
        else
        {
            PurchaseAction();
        }
    }

    private static void PurchaseAction()
    {
        ScreensManager.Instance.CloseAllScreens();
        EmpireLotsManager.Instance.currentLotSelected.Alive?.Purchase();
    }

    private void DisplayBuildingPermitTooltip() => TooltipManager.Instance.ShowTooltip(
        LocalizationManager.GetMarkedValue("building_permit_tooltip", ("{num_tickets}", LocalizationManager.Marked(Permits))),
        buildingPermitsValueLabel,
        p_width: 520);
}
