namespace Velmora.API;

public sealed partial class GameAPI
{
    public WssRequest GetCorvanePowerOverview() => Ask("corvane_power", reply =>
    {
        ApplyTotals(reply);
        SharedData.corvanePowerOverviewData.SetData(reply);
    });
}
