namespace Velmora;

public enum E_LeagueType { none, bronze, silver, gold, platinum, diamond }
