namespace Velmora.Engine;

[Flags]
public enum Modifiers
{
    None = 0,

    /// <summary>Selects on the way.</summary>
    Shift = 1,

    /// <summary>Shortcuts, and whole words at a time.</summary>
    Command = 2,
}
