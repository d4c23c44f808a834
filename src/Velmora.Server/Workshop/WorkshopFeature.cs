namespace Velmora.Server.Workshop;

internal static class WorkshopFeature
{
    public static readonly Feature Feature = new()
    {
        Requests =
        [
            new("workshop_overview", Workbench.List),
            new("workshop_produce", Workbench.Start, Cash),
            new("workshop_produce_more", Workbench.Bench.AddPiece, Cash),
            new("workshop_produce_less", Workbench.Bench.TakePieceBack, Cash),
            new("workshop_produce_cancel", Workbench.Bench.Cancel, Cash),
            new("workshop_produce_collect", Workbench.Collect),
            new("workshop_produce_instant", Workbench.Finish, Gold),
        ],
    };
}
