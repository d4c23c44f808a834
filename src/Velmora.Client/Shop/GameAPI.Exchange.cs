using Velmora.Managers;
using Velmora.WSS;

namespace Velmora.API;

/// <summary>Missing resources for gold.</summary>
public sealed partial class GameAPI
{
    public static readonly Signal OnResourcesExchanged = new();

    /// <summary>Asks what the missing amounts cost; once the price is known, buys them for it.</summary>
    public WssRequest ResourcesExchange() => Ask(
        "currency_exchange",
        WSS_CurrencyExchangeCallback,
        ("cash", IfAny(SharedData.cashExchangeValue)),
        ("concrete", IfAny(SharedData.concreteExchangeValue)),
        ("steel", IfAny(SharedData.steelExchangeValue)),
        ("gold", IfAny(SharedData.goldExchangeValue)),
        ("research_points", IfAny(SharedData.researchPointsExchangeValue)));

    private static int? IfAny(int p_amount) => p_amount == 0 ? null : p_amount;

    private static void WSS_CurrencyExchangeCallback(JSONNode p_reply)
    {
        if (p_reply["gold_price"].Exists)
        {
            SharedData.goldExchangeValue = p_reply["gold_price"];
            return;
        }

        ApplyTotals(p_reply);
        if (!p_reply["error"].Exists)
        {
            MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(
                LocalizationManager.GetKeyValue("currency_exchange_succesful"));
            var queuedAction = SharedData.resourcesExchangeQueuedAction;
            SharedData.resourcesExchangeQueuedAction = null;
            queuedAction?.Invoke();
            OnResourcesExchanged.Raise();
        }
    }
}
