namespace Velmora.Data;

/// <summary>Somebody whom the player doesn't want to hear.</summary>
public sealed class ChatBlockItem
{
    public string username = "";
    public int avatar;
    public int background;
}
