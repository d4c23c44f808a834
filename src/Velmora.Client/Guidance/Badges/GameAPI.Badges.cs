namespace Velmora.API;

public sealed partial class GameAPI
{
    private static void OnExclamationMarkAsync(JSONNode p_push)
    {
        ApplyTotals(p_push);
        NotificationManager.EnableExclamationMark(p_push["type"], p_push["location"]);
    }

    private static void OnBuildingIconAsync(JSONNode p_push) =>
        NotificationManager.EnableExclamationMark(p_push["type"], "");
}
