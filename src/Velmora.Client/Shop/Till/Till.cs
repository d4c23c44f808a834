namespace Velmora.Data;

/// <summary>
/// Where things are bought that cost money. On a phone that is the platform's shop; here the server keeps a till that
/// takes pocket money. Whoever brings another shop derives from this.
/// </summary>
public abstract class Till
{
    public static readonly Signal OnPricesUpdated = new();

    public static Till Current => SharedData.pocketMoney;

    /// <summary>In hundredths; 0 for what isn't sold.</summary>
    public abstract int PriceOf(string p_product);

    /// <summary>As it stands on the button, with its currency; dots as long as it isn't known.</summary>
    public abstract string PriceTextOf(string p_product);

    /// <param name="p_product">By its name in the till.</param>
    /// <param name="p_confirmed">Gets what the purchase brings, once it is paid.</param>
    public abstract WssRequest Buy(string p_product, Action<JSONNode> p_confirmed);
}

/// <summary>A little comes every day, and nothing here costs anything real.</summary>
public sealed class PocketMoney : Till
{
    private readonly Dictionary<string, int> prices = [];
    private readonly Dictionary<string, int> gold = [];

    /// <summary>In hundredths.</summary>
    public int Balance { get; private set; }

    public void Read(JSONNode p_till)
    {
        Balance = p_till["money"];
        foreach (var (product, price) in p_till["prices"].Members)
        {
            prices[product] = price;
        }

        foreach (var (pack, amount) in p_till["gold"].Members)
        {
            gold[pack] = amount;
        }

        OnPricesUpdated.Raise();
    }

    /// <summary>What a pack of gold holds without a sale.</summary>
    public int GoldIn(string p_pack) => gold.GetValueOrDefault(p_pack);

    public static string Text(int p_cents) =>
        LocalizationManager.GetKeyValue("pocket_money", ("{amount}", $"{p_cents / 100}.{p_cents % 100:00}"));

    public override int PriceOf(string p_product) => prices.GetValueOrDefault(p_product);

    public override string PriceTextOf(string p_product) => PriceOf(p_product) is > 0 and var cents ? Text(cents) : "…";

    public override WssRequest Buy(string p_product, Action<JSONNode> p_confirmed) =>
        GameManager.API.TillBuy(p_product, p_confirmed);
}
