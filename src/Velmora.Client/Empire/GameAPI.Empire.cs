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

    public WssRequest BuilderContractUse(E_ItemType p_contract, Action p_hired) => AskFor(
        "builder_contract_use",
        reply =>
        {
            SharedData.resourcesData.ModifyConsumablesValue(p_contract, -1);
            ReadBuilderContract(reply);
            p_hired();
        },
        _ => TellAboutBuilding("building_refused"),
        ("item", WireWords.NameOf(p_contract)));

    private static void ReadBuilderContract(JSONNode p_news) =>
        SharedData.builderManagement.thirdBuilderExpireTimer.SetTimerValue = p_news["builder_contract_left"];
}
