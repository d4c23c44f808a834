namespace Velmora.Managers;

/// <summary>Makes a fight of what the server says to an attack.</summary>
public sealed partial class BattleDataManager
{
    private const int WHOLE_TEAM = 5;
    private const int TANK = 1;

    /// <summary>An attack on another player.</summary>
    /// <returns>False if it can't begin with such an answer.</returns>
    public bool UpdateOpponentTeam(API_PVPAttackResponse p_attack)
    {
        if (p_attack.error.Length > 0 || !CanFight(p_attack.bosses, p_attack.weapons, WHOLE_TEAM))
        {
            return false;
        }

        (battleType, PvpBattles) = (E_BattleType.pvp, p_attack.pvp_battles);
        (battleId, battleDuration) = (p_attack.pvp_id, p_attack.pvp_duration);
        SetOpponentInfo(p_attack.opponent);
        SetOpponentTeam(p_attack.bosses, p_attack.weapons, p_attack.boosters);
        return true;
    }

    /// <summary>The player chooses a new team, for an attack on somebody. What the last one took along may be used up.</summary>
    public void PrepareForDuel() => (battleType, team, boosters) = (E_BattleType.pvp, [], []);

    /// <summary>The player chooses a new team for a stage.</summary>
    public void PrepareForStage(AreaStageInfo p_stage) => (battleType, team, boosters) =
        (p_stage.IsBossStage ? E_BattleType.campaignBoss : E_BattleType.campaignStage, [], []);

    /// <summary>A stage of the campaign. At the last one a boss sits in a tank.</summary>
    /// <returns>False if it can't begin with such an answer.</returns>
    public bool UpdateOpponentTeam(API_CampaignAttackResponse p_attack, int p_area, int p_stage)
    {
        var isBoss = CanFight(p_attack.bosses, p_attack.weapons, TANK);
        if (p_attack.error.Length > 0 || (!isBoss && !CanFight(p_attack.bosses, p_attack.weapons, WHOLE_TEAM)))
        {
            return false;
        }

        battleType = isBoss ? E_BattleType.campaignBoss : E_BattleType.campaignStage;
        (battleArea, battleStage, aiLevel) = (p_area, p_stage, p_attack.ai_level);
        (battleId, battleDuration) = (p_attack.campaign_id, p_attack.campaign_duration);
        boostersLeftToUseForOpponentsAI = p_attack.boosters;
        var defence = isBoss && p_attack.boss_defence > 0 ? (float)p_attack.boss_defence : 1;
        SetOpponentTeam(
            p_attack.bosses, p_attack.weapons, [.. CampaignBoosters.Of(p_area).Select(item => new TeamOverviewBooster(item, 0))], defence);
        return true;
    }

    /// <summary>The same stage once more: the player's team is fresh, the opponents are as the last fight has left them.</summary>
    /// <returns>False if it can't begin with such an answer.</returns>
    public bool AttackAgain(API_CampaignAttackResponse p_attack)
    {
        if (p_attack.error.Length > 0)
        {
            return false;
        }

        (battleId, battleDuration) = (p_attack.campaign_id, p_attack.campaign_duration);
        (team, boosters) = sent ?? (team, boosters);
        boosters.ForEach(booster => booster.usedAmount = 0);
        BattleSide.LineUp(team);
        BeginBattle();
        return true;
    }

    private static bool CanFight(List<TeamOverviewItem> p_bosses, List<TeamOverviewItem> p_weapons, int p_size) =>
        p_bosses.Count == p_size && p_weapons.Count == p_size;

    private static void SetOpponentInfo(AttackOpponent p_opponent)
    {
        if (p_opponent.username.Length > 0)
        {
            var info = SharedData.pvpInfo.OpponentInfo;
            (info.username, info.avatar_frame) = (p_opponent.username, p_opponent.avatar_frame);
            (info.avatar, info.background) = (p_opponent.avatar, p_opponent.background);
        }
    }

    private void SetOpponentTeam(
        List<TeamOverviewItem> p_bosses, List<TeamOverviewItem> p_weapons, List<TeamOverviewBooster> p_boosters, float p_defence = 1)
    {
        (team, boosters) = sent ?? (team, boosters);
        opponentTeam = [.. p_bosses.Zip(p_weapons, (boss, weapon) => new BossWeaponPairData(boss, weapon))];
        opponentBoosters = p_boosters;
        BattleSide.LineUp(opponentTeam, p_defence);
        BattleSide.LineUp(team);
        foreach (var booster in opponentBoosters)
        {
            booster.effect_value = (ResearchEffect.Boosters.GetValueOrDefault(booster.Item)?.BaseValue ?? 0) + booster.research_extra;
            booster.SetBattleAmount(battleType);
        }

        foreach (var booster in boosters)
        {
            booster.effect_value = SharedData.researchesDatabase.GetItemResearchInfo(booster.Item).ResearchCurrentValue;
            booster.SetBattleAmount(battleType);
        }

        BeginBattle();
    }

    private void BeginBattle()
    {
        (ResumeStatus, BattleFinished, LastBattleResult) = (E_ResumeBattleStatus.None, false, E_BattleResult.none);
        (BattleStartDate, secondsFought) = (Now, 0);
        AutoSave();
    }
}
