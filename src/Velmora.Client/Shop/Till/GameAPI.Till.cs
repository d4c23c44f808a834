namespace Velmora.API;

public sealed partial class GameAPI
{
    public WssRequest TillOverview() => Ask("till_overview", SharedData.pocketMoney.Read);

    public WssRequest TillBuy(string p_product, Action<JSONNode> p_confirmed) => AskFor(
        "till_buy",
        reply =>
        {
            SharedData.pocketMoney.Read(reply["till"]);
            ApplyTotals(reply);
            p_confirmed(reply);
        },
        refusal =>
        {
            TellAboutBuilding(refusal["error"] == "not_enough_money" ? "pocket_money_short" : "purchase_refused");
            TillOverview();
        },
        ("product", p_product));
}
