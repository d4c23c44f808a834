namespace Velmora.Managers;

/// <summary>Research points for those who can't wait.</summary>
public sealed partial class PurchaseResearchPointsScreenManager : BaseScreenManager
{
    private readonly ResearchPointsPackCard[] packs;

    private bool hasPurchased;

    protected override void OnCreated()
    {
        WhileAlive(GameAPI.OnResearchPointsPurchased, BuyedResearchPointsHandle);
        WhileEnabled(ResearchLabSO.OnResearchTreeDataUpdated, InitScreenData);
    }

    protected override void OnShown()
    {
        hasPurchased = false;
        InitScreenData();
    }

    /// <summary>More can be researched now than before.</summary>
    protected override void OnHidden()
    {
        if (hasPurchased)
        {
            GameManager.API.ResearchLabOverview();
        }
    }

    private void InitScreenData()
    {
        foreach (var (card, pack) in packs.Zip(SharedData.researchLabSO.packs))
        {
            card.SetData(pack);
        }
    }

    private void BuyedResearchPointsHandle(int p_points)
    {
        hasPurchased = true;
        InitScreenData();
        MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(
            $"+{p_points} {LocalizationManager.GetKeyValue("research_points")}", Pictures.Icon("research_points"));
        MasterCanvasManager.Instance.flyingResearchPoints.ShowFlyingResourcesUI(p_points);
    }
}
