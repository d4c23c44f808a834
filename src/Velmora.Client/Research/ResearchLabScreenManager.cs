namespace Velmora.Managers;

/// <summary>The research tree. It opens where the player is, and celebrates what has just been found out.</summary>
public sealed partial class ResearchLabScreenManager : BaseScreenManager
{
    private const double POPUP_SECONDS = 4;

    private readonly RequestLoader loader;
    private readonly ResearchTreeScroller treeScroller;
    private readonly Node completedResearchObject, completedResearchIcon;
    private readonly Image completedResearchIconImage;
    private readonly Label completedResearchNameLabel;

    private bool isTreeShown;
    private E_ResearchType completedResearchType;
    private Motion? completedResearchSequence;

    protected override void OnCreated()
    {
        WhileAlive(ResearchLabSO.OnResearchTreeDataUpdated, UpdateScreenData);
        WhileAlive(GameAPI.OnResearchDone, research => completedResearchType = research);
    }

    protected override void OnShown()
    {
        BuilderSystem.Deselect();
        isTreeShown = false;
        if (SharedData.researchLabSO.researchTreeData.Count > 0)
        {
            UpdateScreenData();
        }

        loader.Start();
    }

    /// <summary>It stays where it is, but the player may be richer now.</summary>
    protected override void OnReturned() => GameManager.API.ResearchLabOverview();

    protected override void OnHidden() => (completedResearchType, completedResearchObject.IsActive) = (E_ResearchType.unknown, false);

    private static void OpenPurchaseResearchPointsScreen() => ScreensManager.Instance.ShowScreen(E_ScreenName.PurchaseResearchPoints);

    private void UpdateScreenData()
    {
        if (!isScreenOpen)
        {
            return;
        }

        if (!isTreeShown)
        {
            isTreeShown = true;
            treeScroller.ScrollToPlayer();
        }
        else if (completedResearchType == E_ResearchType.unknown)
        {
            treeScroller.Refresh();
        }
        else
        {
            ShowCompletedResearch();
        }
    }

    /// <summary>The tree shows what is new when everybody has seen what was found.</summary>
    private void ShowCompletedResearch()
    {
        completedResearchIconImage.Look = ResearchPictures.Of(completedResearchType);
        completedResearchNameLabel.Text = LocalizationManager.GetKeyValue($"research_name_{completedResearchType}");
        completedResearchType = E_ResearchType.unknown;
        completedResearchSequence?.Stop();
        (completedResearchObject.IsActive, completedResearchObject.Opacity) = (true, 1);
        (completedResearchIcon.Scale, completedResearchNameLabel.Scale) = (1, 1);
        AudioManager.PlaySound("ExpandEmpire");
        completedResearchSequence = Together(
            completedResearchObject.FadeFrom(0, 0.3, Ease.OutQuint),
            completedResearchIcon.ScaleFrom(3, 1, Ease.OutBack),
            completedResearchNameLabel.ScaleFrom(2, 0.5, Ease.OutBack),
            InOrder(Rest(POPUP_SECONDS - 1), completedResearchObject.FadeTo(0, 1, Ease.InCubic)))
            .Then(CompletedResearchAnimationFinishHandle);
    }

    private void CompletedResearchAnimationFinishHandle()
    {
        completedResearchSequence?.Stop();
        completedResearchObject.IsActive = false;
        treeScroller.Refresh();
    }
}
