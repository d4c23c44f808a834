namespace Velmora;

/// <summary>How a fight ended for the player; none if it was called off.</summary>
public enum E_BattleResult { win, lose, none }
