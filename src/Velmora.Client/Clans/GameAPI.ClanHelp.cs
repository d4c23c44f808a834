namespace Velmora.API;

/// <summary>Members make each other's upgrades shorter.</summary>
public sealed partial class GameAPI
{
    /// <summary>With the number of the request that was helped, or isn't there any more.</summary>
    public static readonly Signal<int> onAssemblyPointHelpConfirmed = new();
    public static readonly Signal<int> onAssemblyPointHelpRequestNotFound = new();

    public WssRequest AssemblyPointOverview() =>
        AskFor("assembly_point_overview", reply => ScreensManager.Instance.Screen<RequestHelpScreenManager>().SetScreenData(reply));

    public WssRequest AssemblyPointHelp(int p_requestId) => AskFor(
        "assembly_point_help",
        reply =>
        {
            SharedData.chat.RemoveHelpRequest(p_requestId);
            MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(
                $"+{Notation.SpacedNumber((int)reply["reward"])}", Pictures.Icon("cash"));
            ApplyTotals(reply, E_ItemType.item_cash);
            onAssemblyPointHelpConfirmed.Raise(p_requestId);
        },
        refusal =>
        {
            SharedData.chat.RemoveHelpRequest(p_requestId);
            ApplyTotals(refusal);
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.HelpRequestNotFound);
            onAssemblyPointHelpRequestNotFound.Raise(p_requestId);
        },
        ("request_id", p_requestId));

    /// <summary>Somebody has helped the player.</summary>
    private static void OnAssemblyPointHelpReceivedAsync(JSONNode p_push)
    {
        BuilderSystem.Instance.buildingDataList.GetValueOrDefault(p_push["building_id"])?.TakeHelp(p_push["time_left"]);
        NotificationManager.EnableExclamationMark(nameof(E_NotificationZoneType.communication), "");
    }
}
