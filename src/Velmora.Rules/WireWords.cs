namespace Velmora;

/// <summary>Words of the messages are names of enumeration members, with an underscore for a hyphen.</summary>
public static class WireWords
{
    private static readonly string[] items = [.. Enum.GetNames<E_ItemType>().Select(name => name["item_".Length..])];

    /// <summary>
    /// The member of exactly this name, else the standard one, which is the one with the value 0. Nobody leads a clan by
    /// mistake: a role that isn't known is that of a member; and a place that isn't known is none.
    /// </summary>
    public static T Read<T>(string? p_name)
        where T : struct, Enum => (T)Read(typeof(T), p_name);

    public static object Read(Type p_type, string? p_name) =>
        (p_name ?? "").Replace('-', '_') is var name && Enum.IsDefined(p_type, name) ? Enum.Parse(p_type, name)
        : p_type == typeof(E_ClanRole) ? E_ClanRole.member
        : p_type == typeof(E_CrimeBuildingType) ? E_CrimeBuildingType.none
        : Enum.ToObject(p_type, 0);

    /// <summary>An item's name on the wire, without "item_".</summary>
    public static string NameOf(E_ItemType p_item) => items[(int)p_item];
}
