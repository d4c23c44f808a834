namespace Velmora.Managers;

/// <summary>What the workshop can make, what it makes, and what is ready.</summary>
public sealed partial class WorkshopScreenManager : BaseScreenManager
{
    private readonly WorkshopScroller workshopScroller;
    private readonly RequestLoader loader;

    protected override void OnCreated()
    {
        WhileEnabled(WorkshopData.OnWorkshopUpdated, workshopScroller.Refresh);
        WhileEnabled(GameManager.OnTimersUpdate, workshopScroller.ShowProgress);
    }

    protected override void OnShown()
    {
        BuilderSystem.OnBuildingDeselected.Raise();
        workshopScroller.Reload();
        loader.Start();
    }

    protected override void OnReturned() => workshopScroller.Refresh();
}
