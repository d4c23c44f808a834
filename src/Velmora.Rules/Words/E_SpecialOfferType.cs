namespace Velmora;

/// <summary>How a special offer is laid out.</summary>
public enum E_SpecialOfferType
{
    none,

    /// <summary>Once, for those who are new.</summary>
    START,

    /// <summary>A list of things.</summary>
    A,

    /// <summary>A small pack and a big one.</summary>
    B,

    /// <summary>Two things, and one of several to choose.</summary>
    C,

    /// <summary>Something else every day.</summary>
    D,
}
