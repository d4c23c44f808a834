using static Velmora.E_ResumeBattleStatus;

namespace Velmora.Managers;

/// <summary>After every log-in the server says whether it still knows the fight that the player is in.</summary>
public sealed partial class BattleDataManager
{
    /// <summary>Whether the player has left a fight that can still be won.</summary>
    private bool HasLeftFight =>
        battleId.Length > 0 && !BattleFinished && SecondsSinceStart is >= 0 and < BattleLimits.PVP_DURATION
        && TutorialManager.isMainTutorialCompleted;

    /// <summary>With the next attack, a fight that was left is lost. So the player is asked first.</summary>
    /// <param name="p_next">What is done if he gives it up.</param>
    /// <returns>False if there is nothing to ask.</returns>
    public bool AsksAboutLeftFight(Action p_next)
    {
        if (!HasLeftFight)
        {
            return false;
        }

        ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.FightLeft, GoBack, p_next);
        return true;
    }

    public void Resume(JSONNode p_userData)
    {
        if (StatusOf(battleId, p_userData) is None
            && ReadKept() is { } kept && StatusOf(kept.battle_id, p_userData) is not None)
        {
            SetLoadedBattle(kept);
        }

        ResumeStatus = StatusOf(battleId, p_userData);
        battleId = ResumeStatus is None ? "" : battleId;
        if (ResumeStatus is Finished)
        {
            // Perhaps he has won it, but the server has waited in vain to hear of that.
            TakeVerdict(p_hasWon: false);
        }

        if (ResumeStatus is Finished && !IsDuel)
        {
            // What was fought since the last report doesn't count.
            var result = p_userData["campaign_result"];
            SharedData.campaignInfo.SetResult(result, battleArea, battleStage);
            if (battleType is E_BattleType.campaignBoss)
            {
                opponentTeam[0].defence_percentage = (float)(double)result["boss_defence"];
            }
        }
        else if (ResumeStatus is Finished)
        {
            var result = SharedData.pvpInfo.pvpResultResponse = new API_PVPResultResponse
            {
                trophies_diff = p_userData["trophies_diff"],
                league = WireWords.Read<E_LeagueType>(p_userData["league"]),
            };
            SharedData.pvpInfo.UpdateLeague(result.league);
        }
    }

    /// <summary>As it was kept: another team may have been chosen meanwhile.</summary>
    private void GoBack()
    {
        if (ReadKept() is { } kept)
        {
            SetLoadedBattle(kept);
            ResumeStatus = Active;
            GameSceneManager.Instance.MoveToScene(E_GameScenes.PVPBattleArena);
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
