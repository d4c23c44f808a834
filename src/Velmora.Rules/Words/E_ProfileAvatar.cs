namespace Velmora;

/// <summary>Portraits by their number on the wire.</summary>
public enum E_ProfileAvatar
{
    Unknown, Default_1, Default_2, Default_3, Default_4, Default_5, Default_6, Default_7, Default_8, Default_9,
    Default_10, Default_11, Default_12, Default_13, Default_14, Default_15, Default_16, Default_17, Default_18,
    Premium_19, Premium_20, Premium_21, Premium_22, Premium_23, Premium_24, Premium_25, Premium_26, Premium_27,
    Premium_28, Premium_29, Premium_30, Premium_31, Premium_32, Premium_33,
    Vip_101 = 101, Vip_102, Vip_103, Vip_104, Vip_105, Vip_106, Vip_107, Vip_108, Vip_109, Vip_110, Vip_111,
    Vip_112, Vip_113, Vip_114, Vip_115, Vip_116, Vip_117,
}
