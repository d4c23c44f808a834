namespace Velmora.API;

/// <summary>The workshop. Materials aren't told by the server: what a piece takes is counted here once it has been granted.</summary>
public sealed partial class GameAPI
{
    public WssRequest WorkshopOverview() => Ask("workshop_overview", SharedData.workshopData.SetWorkshopData);

    public WssRequest WorkshopProduce(WorkshopItemData p_recipe) =>
        AskAboutWorkshop("workshop_produce", () => MoveMaterials(p_recipe, -1), ("item", WireWords.NameOf(p_recipe.itemType)));

    public WssRequest WorkshopProduceMore(WorkshopItemData p_recipe) =>
        AskAboutWorkshop("workshop_produce_more", () => MoveMaterials(p_recipe, -1));

    public WssRequest WorkshopProduceLess(WorkshopItemData p_recipe) =>
        AskAboutWorkshop("workshop_produce_less", () => MoveMaterials(p_recipe, 1));

    public WssRequest WorkshopProduceCancel() => AskAboutWorkshop("workshop_produce_cancel", p_granted: null);

    public WssRequest WorkshopProduceCollect() => AskForBoosters("workshop_produce_collect");

    public WssRequest WorkshopProduceInstant(int p_timeLeft) => AskForBoosters("workshop_produce_instant", BuildingFinish(p_timeLeft));

    private static void MoveMaterials(WorkshopItemData p_recipe, int p_pieces)
    {
        foreach (var material in p_recipe.productionItemsList)
        {
            SharedData.resourcesData.ModifyConsumablesValue(material.itemType, p_pieces * material.requiredAmount);
        }
    }

    private WssRequest AskForBoosters(string p_request, params ReadOnlySpan<(string Key, object? Value)> p_parameters) => AskFor(
        p_request,
        reply =>
        {
            ApplyTotals(reply);
            var boosters = ItemDataParser.ParseJsonList(reply["reward"], p_updateLocalData: true);
            WorkshopData.SetProduction(reply);
            ScreensManager.Instance.Screen<RewardsScreenManager>().ShowRewards(RewardSource.Workshop, boosters);
        },
        TellWorkshopRefusal,
        p_parameters);

    private WssRequest AskAboutWorkshop(
        string p_request, Action? p_granted, params ReadOnlySpan<(string Key, object? Value)> p_parameters) => AskFor(
        p_request,
        reply =>
        {
            ApplyTotals(reply);
            p_granted?.Invoke();
            WorkshopData.SetProduction(reply);
        },
        TellWorkshopRefusal,
        p_parameters);

    /// <summary>The client knew less than the server, so it asks for everything.</summary>
    private void TellWorkshopRefusal(JSONNode p_refusal)
    {
        ApplyTotals(p_refusal);
        TellAboutBuilding("building_refused");
        WorkshopOverview();
    }
}
