namespace Velmora;

public enum E_LootDepotType { depot_cash, depot_gold, depot_military, depot_boss, depot_item }
