namespace Velmora.Data;

/// <summary>The portraits and backgrounds that the player can choose from.</summary>
public sealed class AvatarListResponse
{
    public List<int> avatar = [];
    public List<int> background = [];
}
