namespace Velmora.API;

public sealed partial class GameAPI
{
    public static readonly Signal OnUserInventoryReceived = new();

    public WssRequest GetUserInventory() => Ask("user_inventory", reply =>
    {
        SharedData.inventoryDatabase.UpdateInventoryData(reply);
        SharedData.researchesDatabase.SetItemsListResearchInfo(reply["researches"]);
        SharedData.userInventoryDataLoaded = true;
        OnUserInventoryReceived.Raise();
    });
}
