namespace Velmora.Server.Clans;

/// <summary>A member asks the clan to make an upgrade shorter.</summary>
/// <param name="Id">In the clan.</param>
/// <param name="Building">Its number in the player's city. Of a resident's it is 0, since nothing is really built there.</param>
/// <param name="Level">To which it is raised.</param>
/// <param name="Most">How many can help.</param>
/// <param name="Ends">When the building would be ready without any help.</param>
public sealed record HelpRequest(
    int Id, long Player, int Building, E_EmpireBuildingType Type, int Level, int Most, DateTime Asked, DateTime Ends)
{
    /// <summary>Who has helped already.</summary>
    public List<long> Helpers { get; init; } = [];
}
