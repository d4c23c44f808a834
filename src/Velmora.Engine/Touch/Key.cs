namespace Velmora.Engine;

public enum Key
{
    Left,
    Right,
    Up,
    Down,
    Home,
    End,
    Backspace,
    Delete,
    Enter,
    A,
    C,
    V,
    X,
    Y,
    Z,
}
