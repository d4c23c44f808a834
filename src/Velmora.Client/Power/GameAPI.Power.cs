namespace Velmora.API;

public sealed partial class GameAPI
{
    public static readonly CorvanePowerOverviewData corvanePowerOverviewData = new();

    public WssRequest GetCorvanePowerOverview() => Ask("corvane_power", reply =>
    {
        ApplyTotals(reply);
        corvanePowerOverviewData.SetData(reply);
    });
}
