namespace Velmora.API;

public sealed partial class GameAPI
{
    public static readonly Signal<JSONNode> OnUserBuildingsDataReceived = new();

    public WssRequest GetUserBuildingsData() => Ask("user_buildings", OnUserBuildingsDataReceived.Raise);

    public WssRequest ViewPlayerEmpire(string p_username) => AskFor(
        "player_empire",
        reply => SharedData.otherEmpireData = p_username == SharedData.otherEmpireUsername ? reply : SharedData.otherEmpireData,
        ("username", p_username));

    public WssRequest UserAreas() => Ask("user_areas", SharedData.userAreas.SetUserAreaData);

    private static void ReadBuilderContract(JSONNode p_userData) =>
        SharedData.builderManagement.thirdBuilderExpireTimer.SetTimerValue = p_userData["builder_contract_left"];
}
