namespace Velmora.API;

public sealed partial class GameAPI
{
    private static void OnExclamationMarkAsync(JSONNode p_push)
    {
        ApplyTotals(p_push);
        if (p_push["shield_left"].Exists)
        {
            // Who was attacked has some peace.
            SharedData.ShieldTimeLeft = p_push["shield_left"];
        }

        NotificationManager.EnableExclamationMark(p_push["type"], p_push["location"]);
    }

    private static void OnBuildingIconAsync(JSONNode p_push) =>
        NotificationManager.EnableExclamationMark(p_push["type"], "");
}
