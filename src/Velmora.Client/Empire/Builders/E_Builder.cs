namespace Velmora.Data;

public enum E_Builder
{
    First,

    /// <summary>Works only for VIPs.</summary>
    Vip,

    /// <summary>Works as long as he is paid for.</summary>
    Contract,
}
