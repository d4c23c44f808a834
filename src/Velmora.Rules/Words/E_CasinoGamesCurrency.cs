namespace Velmora;

/// <summary>How a game of the casino is paid.</summary>
public enum E_CasinoGamesCurrency { bonus, free, casino_chips }
