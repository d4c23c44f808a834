namespace Velmora.Server.Shop;

/// <summary>What the shop knows of a player.</summary>
public sealed class Customer : IDocument<Customer>
{
    public static DocumentKind<Customer> Kind { get; } = new("customer", StoredForms.Default.Customer);

    /// <summary>Pocket money, in hundredths.</summary>
    public int Money { get; set; }

    /// <summary>The last day for which it has come.</summary>
    public DateTime LastDay { get; set; }

    /// <summary>Until then nobody can attack the player.</summary>
    public Countdown Shield { get; set; }

    /// <summary>Until then no chest that rests can be had at once.</summary>
    public Countdown ChestSkip { get; set; }

    /// <summary>Portraits and backgrounds that were bought.</summary>
    public HashSet<E_ProfileAvatar> Avatars { get; set; } = [];
    public HashSet<E_ProfileBackground> Backgrounds { get; set; } = [];
}
