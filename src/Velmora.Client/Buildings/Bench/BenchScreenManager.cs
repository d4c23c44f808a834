namespace Velmora.Managers;

/// <summary>What a workshop or a training camp can make, what it makes, and what is ready.</summary>
public abstract partial class BenchScreenManager : BaseScreenManager
{
    private readonly BenchScroller scroller;
    private readonly RequestLoader loader;

    protected override void OnCreated()
    {
        WhileEnabled(BenchData.OnBenchUpdated, scroller.Refresh);
        WhileEnabled(GameManager.OnTimersUpdate, scroller.ShowProgress);
    }

    protected override void OnShown()
    {
        BuilderSystem.Deselect();
        scroller.Reload();
        loader.Start();
    }

    protected override void OnReturned() => scroller.Refresh();
}
