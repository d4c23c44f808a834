namespace Velmora.Server.Crimes.Jobs;

/// <summary>Something that somebody has ordered from a player.</summary>
public sealed class Job
{
    public int Id { get; set; }

    /// <summary>Which of the player's it takes up.</summary>
    public int Slot { get; set; }

    public string Name { get; set; } = "";
    public Dictionary<E_ItemType, int> Items { get; set; } = [];

    /// <summary>Until then nobody has ordered it yet.</summary>
    public DateTime Since { get; set; }
}
