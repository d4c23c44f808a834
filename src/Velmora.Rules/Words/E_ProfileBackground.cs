namespace Velmora;

/// <summary>Backgrounds of portraits by their number on the wire.</summary>
public enum E_ProfileBackground
{
    Unknown, Default, Premium_2, Premium_3, Premium_4, Premium_5, Premium_6, Premium_7, Premium_8, Premium_9,
    Premium_10, Premium_11, Premium_12, Premium_13, Premium_14, Premium_15,
    Vip_101 = 101, Vip_102, Vip_103, Vip_104, Vip_105, Vip_106, Vip_107, Vip_108, Vip_109, Vip_110, Vip_111,
    Vip_112, Vip_113, Vip_114, Vip_115, Vip_116, Vip_117,
}
