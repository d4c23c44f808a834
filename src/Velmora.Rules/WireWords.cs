namespace Velmora;

/// <summary>Words of the messages are names of enumeration members.</summary>
public static class WireWords
{
    /// <summary>The member of exactly this name, else the standard one, which is the one with the value 0.</summary>
    public static T Read<T>(string? p_name, T p_standard = default)
        where T : struct, Enum => Enum.IsDefined(typeof(T), p_name ?? "") ? Enum.Parse<T>(p_name!) : p_standard;
}
