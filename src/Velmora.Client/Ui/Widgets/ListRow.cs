namespace Velmora.Ui;

/// <summary>The background of one entry of a list.</summary>
public sealed class ListRow : Node
{
    public ListRow() => Look = new SkinLook(new Skin.Row());

    /// <summary>The chosen one is framed in gold.</summary>
    public bool IsChosen
    {
        set => Look = new SkinLook(new Skin.Row(value));
    }
}
