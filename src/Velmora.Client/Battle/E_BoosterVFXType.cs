namespace Velmora.Managers;

/// <summary>What can be seen of a booster where it works.</summary>
public enum E_BoosterVFXType { none, explote, heal, flare, revive, boost }
