namespace Velmora.Ui;

/// <summary>What a player has written, as it stands and in one line: a name, mostly.</summary>
public sealed class WrittenLabel : Label
{
    public WrittenLabel(TextStyle p_style)
        : base("", p_style)
    {
        (Left, Right, Align) = (0, 0, Align.Left);
        (IsPlain, Shrinks) = (true, true);
    }
}
