using System.Text.Json;

namespace Velmora.API;

/// <summary>How fights end, and what the server still knows of one that was left.</summary>
public sealed partial class GameAPI
{
    public static readonly Signal onPVPResultResponseReceived = new();
    public static readonly Signal onCampaignResultReceived = new();

    /// <summary>The server has called off the fight that the player is in.</summary>
    public static readonly Signal onPVPCancelledAsyncReceived = new();

    public WssRequest PVPUseBooster(string p_booster) => Ask("pvp_use_booster", ApplyBoosterUse, ("item", p_booster));

    public WssRequest CampaignUseBooster(string p_booster, int p_amount) =>
        Ask("campaign_use_booster", ApplyBoosterUse, ("item", p_booster), ("amount", p_amount));

    public WssRequest PVPResult(BattleReport p_report)
    {
        var message = new
        {
            request = "pvp_result",
            pvp_id = p_report.Id,
            result = $"{p_report.Result}",
            defeated_bosses = p_report.DefeatedBosses,
            bosses = p_report.Bosses,
            weapons = p_report.Weapons,
            verify = p_report.Verify,
        };
        return wssManager.Send(new WssRequest(message.request, OnPVPResultCallback, JsonSerializer.Serialize(message)));
    }

    public WssRequest CampaignResult(BattleReport p_report)
    {
        var message = new
        {
            request = "campaign_result",
            campaign_id = p_report.Id,
            result = $"{p_report.Result}",
            defeated_bosses = p_report.DefeatedBosses,
            bosses = p_report.Bosses,
            weapons = p_report.Weapons,
            verify = p_report.Verify,
            boss_defence = p_report.BossDefence,
            boosters_left = p_report.BoostersLeft,
        };
        return wssManager.Send(new WssRequest(message.request, OnCampaignBattleResultCallback, JsonSerializer.Serialize(message)));
    }

    /// <summary>Then the log-in has told already what the fight has come to.</summary>
    private static bool IsReportTooLate(JSONNode p_reply) =>
        p_reply["error"].Exists && SharedData.battleData.ResumeStatus is E_ResumeBattleStatus.Finished;

    private static void OnPVPResultCallback(JSONNode p_reply)
    {
        if (IsReportTooLate(p_reply))
        {
            return;
        }

        var result = SharedData.pvpInfo.pvpResultResponse = new API_PVPResultResponse();
        p_reply.Fill(result);
        result.LootList = ItemDataParser.ParseJsonList(p_reply["loot"], p_updateLocalData: true);
        SharedData.battleData.TakeVerdict(p_hasWon: result.trophies_diff > 0);
        SharedData.pvpInfo.UpdateLeague(result.league);
        SharedData.pvpBoxInfo.Update(p_reply);
        onPVPResultResponseReceived.Raise();
    }

    private static void ApplyBoosterUse(JSONNode p_reply)
    {
        var booster = p_reply["boosters"];
        SharedData.resourcesData.SetConsumablesValue(WireWords.Read<E_ItemType>($"item_{booster["name"]}"), booster["amount"]);
    }

    private static void OnPVPCancelledAsync(JSONNode p_push)
    {
        if (p_push["pvp_id"] == SharedData.battleData.battleId)
        {
            onPVPCancelledAsyncReceived.Raise();
        }
    }

    /// <summary>If the player has left a fight that isn't over, the game starts there.</summary>
    private static void ReadBattle(JSONNode p_userData)
    {
        SharedData.battleData.SetTurns(p_userData["pvp_turns"], p_userData["pvp_turn_next"]);
        SharedData.battleData.Resume(p_userData);
        SharedData.startScene = SharedData.battleData.ResumeStatus is E_ResumeBattleStatus.None
            ? E_GameScenes.EmpireMap
            : E_GameScenes.PVPBattleArena;
    }
}
