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

    /// <summary>The one with the fewest rights if the server names a role that isn't known here.</summary>
    public E_ClanRole ClanRole => WireWords.Read(role.Replace('-', '_'), E_ClanRole.member);
}
