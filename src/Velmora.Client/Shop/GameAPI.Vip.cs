namespace Velmora.API;

public sealed partial class GameAPI
{
    public static readonly Signal onVipInfoReceived = new();

    private static void OnVIPInfoAsync(JSONNode p_push)
    {
        p_push.Fill(SharedData.vipInfo.vipInfoResponse);
        SharedData.playerData.selfPlayerData.vip = p_push["level"];
        onVipInfoReceived.Raise();
    }
}
