namespace Velmora.Data;

/// <summary>The portraits and backgrounds that the player can choose from.</summary>
public sealed class AvatarListResponse
{
    public List<int> avatar = [];
    public List<int> background = [];

    /// <summary>Whether the shop has another one, today or some day.</summary>
    public bool IsAnyForSale => IsAnyMissing<E_ProfileAvatar>(avatar) || IsAnyMissing<E_ProfileBackground>(background);

    private static bool IsAnyMissing<T>(List<int> p_owned)
        where T : struct, Enum =>
        Enum.GetValues<T>().Any(one => $"{one}".StartsWith("Premium") && !p_owned.Contains(Convert.ToInt32(one)));
}
