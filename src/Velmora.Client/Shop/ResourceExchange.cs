namespace Velmora.Data;

/// <summary>
/// What the player lacks for something. The server says what that costs in gold; if the player pays, what was wanted
/// happens at once.
/// </summary>
public sealed class ResourceExchange(int p_cash = 0, int p_concrete = 0, int p_steel = 0, int p_researchPoints = 0)
{
    /// <summary>Amounts by their names on the wire, only those that are missing.</summary>
    public IEnumerable<(string Name, int Amount)> Missing =>
        new[] { ("cash", p_cash), ("concrete", p_concrete), ("steel", p_steel), ("research_points", p_researchPoints) }
            .Where(resource => resource.Item2 > 0);

    /// <summary>0 until the server has said it.</summary>
    public int GoldPrice { get; private set; }

    /// <summary>What the player wanted to do with it.</summary>
    public Action? Wanted { get; init; }

    public void Offer()
    {
        SharedData.resourceExchange = this;
        ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.ResourcesNotMet);
        GameManager.API.ResourcesExchangePrice(this, price =>
        {
            GoldPrice = price;
            if (SharedData.resourceExchange == this && ScreensManager.Instance.simpleDialogScreen.Shows(E_simpleDialogType.ResourcesNotMet))
            {
                ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.ResourcesNotMet);
            }
        });
    }

    public void Buy()
    {
        if (SharedData.resourcesData.CanPayGold(GoldPrice))
        {
            ScreensManager.Instance.CloseCurrentScreen();
            GameManager.API.ResourcesExchange(this);
        }
    }
}
