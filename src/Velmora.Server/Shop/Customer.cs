namespace Velmora.Server.Shop;

/// <summary>What the shop knows of a player.</summary>
public sealed class Customer : IDocument<Customer>
{
    public static DocumentKind<Customer> Kind { get; } = new("customer", StoredForms.Default.Customer)
    {
        // It was only the day, in Greenwich. Nobody has missed one if he was there in its last moment. Before, days weren't counted.
        Steps =
        [
            customer => customer["last_visit"] = ((DateTime?)customer["last_visit"] ?? default) + new TimeSpan(23, 59, 59),
            customer => customer.Remove("first_visit"),
        ],
    };

    /// <summary>Pocket money, in hundredths.</summary>
    public int Money { get; set; }

    /// <summary>When it has come last.</summary>
    public DateTime LastDay { get; set; }

    /// <summary>Until then nobody can attack the player.</summary>
    public Countdown Shield { get; set; }

    /// <summary>Until then no chest that rests can be had at once.</summary>
    public Countdown ChestSkip { get; set; }

    public List<ShownPack> Packs { get; set; } = [];

    /// <summary>What was bought of special offers, as often as it was.</summary>
    public List<string> OffersBought { get; set; } = [];

    /// <summary>When the player was here last, and on how many days in a row before.</summary>
    public DateTime LastVisit { get; set; }
    public int Streak { get; set; }

    /// <summary>When a day's VIP points and its free chest were taken last.</summary>
    public DateTime PointsDay { get; set; }
    public DateTime ChestDay { get; set; }

    /// <summary>The VIP levels whose golden chest was bought.</summary>
    public HashSet<int> GoldenChests { get; set; } = [];

    /// <summary>Portraits and backgrounds that were bought.</summary>
    public HashSet<E_ProfileAvatar> Avatars { get; set; } = [];
    public HashSet<E_ProfileBackground> Backgrounds { get; set; } = [];
}
