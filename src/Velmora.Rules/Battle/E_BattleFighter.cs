namespace Velmora;

public enum E_BattleFighter { Player, Opponent, None }
