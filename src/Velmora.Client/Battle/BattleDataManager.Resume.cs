using static Velmora.E_ResumeBattleStatus;

namespace Velmora.Managers;

/// <summary>After every log-in the server says whether it still knows the fight that the player is in.</summary>
public sealed partial class BattleDataManager
{
    public void Resume(JSONNode p_userData)
    {
        if (StatusOf(battleId, p_userData) is None
            && ReadKept() is { } kept && StatusOf(kept.battle_id, p_userData) is not None)
        {
            SetLoadedBattle(kept);
        }

        ResumeStatus = StatusOf(battleId, p_userData);
        if (ResumeStatus is Finished && !IsDuel)
        {
            SharedData.campaignInfo.ClearRewards();
            SharedData.campaignInfo.CurrentlyFocusedAreaIndex = battleArea;
        }
        else if (ResumeStatus is Finished)
        {
            SharedData.pvpInfo.pvpResultResponse = new API_PVPResultResponse
            {
                trophies_diff = p_userData["trophies_diff"],
                league = WireWords.Read<E_LeagueType>(p_userData["league"]),
            };
        }
    }

    private static E_ResumeBattleStatus StatusOf(string p_battleId, JSONNode p_userData)
    {
        return p_battleId.Length == 0 ? None
            : IsNamed("still_in_attack") || IsNamed("still_in_campaign") ? Active
            : IsNamed("attack_time_out") || IsNamed("campaign_time_out") ? Finished
            : None;

        bool IsNamed(string p_key) => p_userData[p_key] == p_battleId;
    }
}
