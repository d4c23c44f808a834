namespace Velmora;

/// <summary>Words of the messages are names of enumeration members.</summary>
public static class WireWords
{
    private static readonly string[] items = [.. Enum.GetNames<E_ItemType>().Select(name => name["item_".Length..])];

    /// <summary>The member of exactly this name, else the standard one, which is the one with the value 0.</summary>
    public static T Read<T>(string? p_name, T p_standard = default)
        where T : struct, Enum => Enum.IsDefined(typeof(T), p_name ?? "") ? Enum.Parse<T>(p_name!) : p_standard;

    /// <summary>An item's name on the wire, without "item_".</summary>
    public static string NameOf(E_ItemType p_item) => items[(int)p_item];
}
