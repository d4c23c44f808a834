namespace Velmora;

/// <summary>How one boss's colour does against another's.</summary>
public enum E_ConfrontationResult { Beats, Loses, Equals }
