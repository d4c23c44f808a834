namespace Velmora.Data;

public sealed class ClanData
{
    public string clan = "";

    /// <summary>As the server writes it: a co-leader is "co-leader".</summary>
    public string role = "";

    public int join_time;
    public int emblem_pattern;
    public int emblem_symbol;
    public List<string> buttons = [];

    public E_ClanRole ClanRole => WireWords.Read<E_ClanRole>(role);
}
