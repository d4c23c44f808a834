namespace Velmora.Managers;

/// <summary>The contracts that the player has. Each brings the third builder for some hours or days.</summary>
public sealed class BuilderOfferContractScreenManager()
    : UseItemScreenManager("offer_contract_title", Enum.GetValues<E_ItemType>().Count(type => type.IsBuilderContract))
{
    protected override void OnShown() =>
        Show(
            SharedData.resourcesData.GetBuilderContractsList(),
            "offer_contract_message",
            "offer_contract_no_items",
            E_ItemType.item_builder_contract_12h);

    protected override WssRequest Use(E_ItemType p_item) => GameManager.API.BuilderContractUse(p_item, Finish);
}
