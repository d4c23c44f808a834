namespace Velmora;

public enum E_LeagueChestType { none, wooden, bronze, silver, golden }
