namespace Velmora.API;

/// <summary>Who works in the library for the player. Each of them finds a book more a day.</summary>
public sealed partial class GameAPI
{
    public static readonly Signal onFriendsBuildingsReceived = new();

    private static BaseBuilding? Library => BuilderSystem.Instance.GetBuilding(E_EmpireBuildingType.library);

    public WssRequest FriendsBuilding() => AskFor(
        "friends_building",
        reply =>
        {
            SharedData.friends.UpdateFriendBuilding(reply);
            onFriendsBuildingsReceived.Raise();
        },
        ("building_id", Library?.buildingId));

    /// <param name="p_username">A friend.</param>
    /// <param name="p_position">Where he shall work.</param>
    /// <param name="p_assigned">Hears who it is.</param>
    public WssRequest FriendsAssign(string p_username, int p_position, Action<string> p_assigned) =>
        AskForHand("friends_assign", p_assigned, ("position", p_position), ("username", p_username));

    /// <summary>Somebody from town does it for gold. One learns who when he is there.</summary>
    public WssRequest FriendsHire(int p_position, Action<string> p_hired) => AskForHand("friends_hire", p_hired, ("position", p_position));

    private WssRequest AskForHand(string p_request, Action<string> p_granted, params ReadOnlySpan<(string Key, object? Value)> p_parameters) => AskFor(
        p_request,
        reply =>
        {
            // The power in it is that of whoever works there now.
            if (reply["gold"].Exists)
            {
                SharedData.resourcesData.ModifyGoldLive(reply["gold"]);
            }

            Library?.Read(reply);
            p_granted(reply["username"]);
            FriendsBuilding();
        },
        refusal =>
        {
            ApplyTotals(refusal);
            TellAboutBuilding("building_refused");
            FriendsOverview();
            FriendsBuilding();
        },
        [("building_id", Library?.buildingId), .. p_parameters]);
}
