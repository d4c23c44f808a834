namespace Velmora;

public enum E_HigherLowerAction { start, higher, lower }
