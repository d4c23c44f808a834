namespace Velmora.Server.Crimes;

/// <summary>Something that somebody has ordered from a player.</summary>
public sealed class Job
{
    public string Name { get; set; } = "";
    public Dictionary<E_ItemType, int> Items { get; set; } = [];
    public DateTime Since { get; set; }
}
