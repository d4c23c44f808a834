namespace Velmora.API;

public sealed partial class GameAPI
{
    private static void ReadSale(JSONNode p_userData)
    {
        var sale = p_userData["sale"];
        SharedData.saleStartTimeSeconds.SetTimerValue = sale["starts_in"];
        SharedData.saleEndTimeSeconds.SetTimerValue = sale["ends_in"];
        if (sale.Exists)
        {
            SharedData.saleLocalizationKey = sale["sale_type"];
            SharedData.saleRatePercentage = sale["pct_extra"];
        }
    }
}
