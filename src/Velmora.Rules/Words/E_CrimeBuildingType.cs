namespace Velmora;

/// <summary>The places of the crimes map. The values are fixed: 0 is a depot.</summary>
public enum E_CrimeBuildingType
{
    depot_1, depot_2, depot_3, depot_4, depot_5, depot_6, depot_7, depot_8, depot_9, depot_10, depot_11, depot_12,
    depot_13, depot_14, depot_15, depot_16, depot_17, depot_18, depot_19, none,
    jail = 100, liquor_shop, jewelry, pawn_shop, car_dealer, electronic_shop,
}
