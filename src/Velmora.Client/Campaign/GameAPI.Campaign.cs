namespace Velmora.API;

/// <summary>The way through the campaign. How its fights end is told among the fights.</summary>
public sealed partial class GameAPI
{
    public static readonly Signal onCampaignOverviewReceived = new();
    public static readonly Signal onCampaignRefillReceived = new();

    public WssRequest CampaignOverview() => Ask("campaign_overview", reply =>
    {
        SharedData.campaignInfo.SetOverview(reply);
        SharedData.campaignInfo.UpdateCampaignEnergy(reply);
        onCampaignOverviewReceived.Raise();
    });

    /// <summary>Attacks with the team and the boosters that the store of fights has.</summary>
    /// <param name="p_attackingAgain">For gold, against those who have just won.</param>
    /// <param name="p_answered">With an empty text if the fight can begin, else with what is in the way.</param>
    public WssRequest CampaignAttack(
        int p_area, int p_level, bool p_attackingAgain, Action<string> p_answered) => SharedData.battleData.Attack = Ask(
        "campaign_attack",
        reply =>
        {
            var (attack, battle) = (new API_CampaignAttackResponse(), SharedData.battleData);
            reply.Fill(attack);
            ApplyTotals(reply);
            SharedData.campaignInfo.UpdateCampaignEnergy(reply);
            var hasBegun = p_attackingAgain ? battle.AttackAgain(attack) : battle.UpdateOpponentTeam(attack, p_area, p_level);
            if (hasBegun)
            {
                SharedData.campaignInfo.NoteAttack();
            }

            p_answered(hasBegun ? "" : attack.error.Length > 0 ? attack.error : "nobody_there");
        },
        ("location", "las_vegas"),
        ("area", p_area),
        ("level", p_level),
        ("bosses", Names(SharedData.battleData.team.Select(pair => pair.Boss!.name))),
        ("weapons", Names(SharedData.battleData.team.Select(pair => pair.Weapon!.name))),
        ("boosters", Names(SharedData.battleData.boosters.Select(booster => booster.name))),
        ("attack_again", p_attackingAgain ? "1" : null));

    /// <param name="p_currency">"gold" or "campaign_energy_flask".</param>
    public WssRequest CampaignRefillEnergy(string p_currency) => AskFor(
        "campaign_energy_refill",
        reply =>
        {
            ApplyTotals(reply);
            SharedData.campaignInfo.UpdateCampaignEnergy(reply);
            SharedData.resourcesData.ModifyConsumablesValue(E_ItemType.item_campaign_energy_flask, reply["campaign_energy_flask"]);
            onCampaignRefillReceived.Raise();
        },
        refusal =>
        {
            ApplyTotals(refusal);
            SharedData.campaignInfo.UpdateCampaignEnergy(refusal);
        },
        ("currency", p_currency));

    private static void OnCampaignBattleResultCallback(JSONNode p_reply)
    {
        var (battle, campaign) = (SharedData.battleData, SharedData.campaignInfo);
        ApplyTotals(p_reply);
        if (IsReportTooLate(p_reply))
        {
            return;
        }

        battle.TakeVerdict(p_hasWon: p_reply["rewards"].Exists);
        campaign.UpdateCampaignEnergy(p_reply);
        campaign.SetResult(p_reply, battle.battleArea, battle.battleStage);
        ReadStorage(p_reply);
        if (campaign.completionReward is not null && battle.LastBattleResult is E_BattleResult.win)
        {
            NoteCompletedArea(battle.battleArea);
        }

        onCampaignResultReceived.Raise();
    }

    private static void NoteCompletedArea(int p_area)
    {
        SharedData.lasVegasAreaCompleted = p_area;
        if (AreaReward.Of(p_area) is { Name: "casino" })
        {
            ShopData.ActivateBuildingItemMarker(E_EmpireBuildingType.casino);
        }
    }
}
