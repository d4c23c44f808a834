namespace Velmora.API;

/// <summary>Attacks on other players, and the teams for them and for the campaign.</summary>
public sealed partial class GameAPI
{
    public static readonly Signal onPVPOverviewRecevied = new();
    public static readonly Signal onPVPTeamInventoryRecevied = new();
    public static readonly Signal onPVPTeamAutoselectReceived = new();

    public static readonly Signal onPVPLogsReceived = new();

    /// <summary>Somebody was found, or nobody: <see cref="SO_PVPInfo.OpponentError"/> tells.</summary>
    public static readonly Signal onPVPOpponentReceived = new();

    public WssRequest PVPOverview() => Ask("pvp_overview", reply =>
    {
        var info = SharedData.pvpInfo;
        info.pvpOverviewResponse = new API_PVPOverviewResponse
        {
            boss_count = info.BossCount,
            weapon_count = info.WeaponsCount,
        };
        reply.Fill(info.pvpOverviewResponse);
        SharedData.battleData.SetTurns(info.pvpOverviewResponse.pvp_turns, info.pvpOverviewResponse.pvp_turn_next);
        info.UpdateDefensiveTeam();
        info.RevengeId = "";
        onPVPOverviewRecevied.Raise();
    });

    public WssRequest PVPTeamInventory() => Ask("pvp_team_inventory", reply =>
    {
        var inventory = new API_PVPTeamInventoryResponse { booster_slots = SharedData.battleData.BoosterSlots };
        reply.Fill(inventory);
        SharedData.battleData.SetInventory(inventory);
        onPVPTeamInventoryRecevied.Raise();
    });

    public WssRequest PVPTeamAutoselect() => AskForTeam("pvp_team_autoselect");

    public WssRequest CampaignTeamAutoselect() => AskForTeam("campaign_team_autoselect");

    /// <param name="p_skip">The player pays for another one than the last.</param>
    /// <param name="p_revengeId">The attack to be avenged, if any.</param>
    public WssRequest PVPOpponent(bool p_skip, string p_revengeId) => Ask(
        "pvp_opponent",
        reply =>
        {
            SharedData.pvpInfo.SaveOpponentInfo(reply);
            ApplyCash(reply);
            onPVPOpponentReceived.Raise();
        },
        ("skip", p_skip ? "1" : null),
        ("revenge_id", p_revengeId.Length > 0 ? p_revengeId : null));

    /// <summary>Attacks whoever was found last, with the team and the boosters that the store has.</summary>
    /// <param name="p_currency">"pvp_turns" or "pvp_ticket".</param>
    /// <param name="p_revengeId">The attack to be avenged, if any.</param>
    /// <param name="p_answered">With an empty text if the fight can begin, else with what is in the way.</param>
    public WssRequest PVPAttack(string p_currency, string p_revengeId, Action<string> p_answered) => SharedData.battleData.Attack = Ask(
        "pvp_attack",
        reply =>
        {
            var attack = new API_PVPAttackResponse();
            reply.Fill(attack);
            if (attack.pvp_ticket >= 0)
            {
                SharedData.resourcesData.SetConsumablesValue(E_ItemType.item_pvp_ticket, attack.pvp_ticket);
            }

            if (attack.pvp_turns >= 0)
            {
                SharedData.battleData.SetTurns(attack.pvp_turns, attack.pvp_turn_next);
            }

            var hasBegun = SharedData.battleData.UpdateOpponentTeam(attack);
            p_answered(hasBegun ? "" : attack.error.Length > 0 ? attack.error : "opponent_already_attacked");
        },
        ("currency", p_currency),
        ("bosses", Names(SharedData.battleData.team.Select(pair => pair.Boss!.name))),
        ("weapons", Names(SharedData.battleData.team.Select(pair => pair.Weapon!.name))),
        ("boosters", Names(SharedData.battleData.boosters.Select(booster => booster.name))),
        ("revenge_id", p_revengeId.Length > 0 ? p_revengeId : null));

    public WssRequest PVPLogs() => Ask("pvp_logs", reply =>
    {
        var logs = new API_PVPLogsResponse();
        reply.Fill(logs);
        SharedData.pvpInfo.PVPLogs = logs.logs;
        onPVPLogsReceived.Raise();
    });

    public WssRequest PVPDefensiveTeam(DefensiveTeam p_team) =>
        Ask("pvp_defensive_team", null, ("bosses", Names(p_team.bosses)), ("weapons", Names(p_team.weapons)));

    private WssRequest AskForTeam(string p_request) => Ask(p_request, reply =>
    {
        var team = new API_PVPTeamAutoselect();
        reply.Fill(team);
        SharedData.battleData.UpdateAutoselectedTeam(team);
        onPVPTeamAutoselectReceived.Raise();
    });

    private static string Names(IEnumerable<string> p_names) => string.Join(',', p_names);

    /// <summary>Among what is told of an opponent, his power has the name of the player's.</summary>
    private static void ApplyCash(JSONNode p_reply)
    {
        if (p_reply["cash"].Exists)
        {
            SharedData.resourcesData.ModifyCashLive(p_reply["cash"]);
        }
    }
}
