namespace Velmora.API;

/// <summary>Missing resources for gold.</summary>
public sealed partial class GameAPI
{
    public static readonly Signal OnResourcesExchanged = new();

    public WssRequest ResourcesExchangePrice(ResourceExchange p_exchange, Action<int> p_priceReceived) => Ask(
        "currency_exchange",
        reply => p_priceReceived(reply["gold_price"]),
        [.. p_exchange.Missing.Select(missing => (missing.Name, (object?)missing.Amount))]);

    /// <summary>Once the player has seen the price.</summary>
    public WssRequest ResourcesExchange(ResourceExchange p_exchange) => AskFor(
        "currency_exchange",
        reply =>
        {
            ApplyTotals(reply);
            MasterCanvasManager.Current?.floatingTextOne.ShowFloatingText(
                LocalizationManager.GetKeyValue("currency_exchange_succesful"));
            p_exchange.Wanted?.Invoke();
            OnResourcesExchanged.Raise();
        },
        refusal =>
        {
            ApplyTotals(refusal);
            MasterCanvasManager.Current?.OfferGold();
        },
        [
            .. p_exchange.Missing.Select(missing => (missing.Name, (object?)missing.Amount)),
            ("gold", p_exchange.GoldPrice),
        ]);
}
