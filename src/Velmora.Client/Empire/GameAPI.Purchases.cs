namespace Velmora.API;

/// <summary>What the player buys for the city: buildings, and the land under them.</summary>
public sealed partial class GameAPI
{
    public WssRequest ShopBuyBuilding(BaseBuilding p_building) => p_building.Wish = AskFor(
        "shop_buy_building",
        reply =>
        {
            ApplyTotals(reply);
            BuilderSystem.Instance.UpdateNewBuildingData(p_building, reply);
        },
        TellPurchaseRefusal,
        ("item", p_building.buildingType),
        ("x", p_building.GridPosition.xPos),
        ("y", p_building.GridPosition.yPos));

    /// <summary>The land is the player's as soon as the server says so; the next piece has another price.</summary>
    public WssRequest BuyEmpireArea(int p_areaId) => AskFor(
        "area_buy",
        reply =>
        {
            ApplyTotals(reply);
            SharedData.resourcesData.SetConsumablesValue(E_ItemType.item_building_permit, reply["building_permit"]);
            SharedData.userAreas.TakeOver(reply["area"]);
            UserAreas();
        },
        refusal =>
        {
            TellPurchaseRefusal(refusal);
            UserAreas();
        },
        ("area", p_areaId));

    private static void TellPurchaseRefusal(JSONNode p_refusal)
    {
        ApplyTotals(p_refusal);
        TellAboutBuilding("purchase_refused");
    }
}
