namespace Velmora.Managers;

/// <summary>The builders: who is free, who is at work and for how long, and what it takes to have more of them.</summary>
public sealed partial class BuilderManagementScreenManager : BaseScreenManager
{
    private readonly BuilderRow[] rows;
    private readonly Button goVIPButton;

    protected override void OnShown() => Array.ForEach(rows, row => row.Begin());
}
