namespace Velmora.Server.Repair;

/// <summary>Who is being healed or repaired. Only the first is worked on.</summary>
public sealed class RepairQueue<T>
    where T : struct, Enum
{
    public List<T> Slots { get; set; } = [];

    /// <summary>The work until then is done and counted.</summary>
    public DateTime Since { get; set; }
}
