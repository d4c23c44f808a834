namespace Velmora.Data;

/// <summary>What the last fight of the campaign has brought or, if it was lost, could have brought.</summary>
public sealed partial class CampaignInfoSO
{
    public readonly DateTimeTimer bossScapesIn = new();

    public int possibleCash;
    public int possiblebossCoins;

    /// <summary>The whole team is well again.</summary>
    public bool fullTeamRecovery;

    /// <summary>What the area has brought or, after a defeat, still will; nothing if that was earlier.</summary>
    public AreaReward? completionReward;

    public List<SimpleItemData> lootList = [];

    public void ClearRewards()
    {
        (possibleCash, possiblebossCoins, fullTeamRecovery, completionReward, lootList) = (0, 0, false, null, []);
        bossScapesIn.SetTimerValue = -1;
    }

    /// <summary>Takes over how the fight has ended. The map leads back to where it was, unless there is nothing left to do.</summary>
    public void SetResult(JSONNode p_reply, int p_area, int p_stage)
    {
        ClearRewards();
        var (hasWon, possible) = (p_reply["rewards"].Exists, p_reply["possible_rewards"]);
        var reward = hasWon ? p_reply["completion_reward"] : possible["completion_reward"];
        completionReward = reward["item"] == "" ? null : new AreaReward(reward["item"], reward["amount"]);
        CurrentlyFocusedAreaIndex = hasWon && p_stage == AreaStageInfo.BOSS_STAGE ? -1 : p_area;
        if (!hasWon)
        {
            (possibleCash, possiblebossCoins) = (possible["cash"], possible["boss_coins"]);
            bossScapesIn.SetTimerValue = p_reply["boss_escapes_in"];
            return;
        }

        // The totals come along.
        lootList = ItemDataParser.ParseJsonList(p_reply["rewards"], p_updateLocalData: true, p_blockMainResourcesUpdate: true);
        fullTeamRecovery = p_reply["full_team_recovery"];
        if (completionReward is { Amount: > 0 })
        {
            SharedData.resourcesData.ModifyConsumablesValue(
                completionReward.Item, completionReward.Amount, p_blockMainResourcesUpdate: true);
        }
    }
}
