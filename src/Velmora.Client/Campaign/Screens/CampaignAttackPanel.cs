namespace Velmora.Managers;

/// <summary>Below the team that is ready for a stage: what the fight costs, and the way into it.</summary>
public sealed class CampaignAttackPanel : Node
{
    private readonly Counter campaignEnergyCounterText;
    private readonly TimePlate campaignEnergyNextReplenishTimerText;
    private readonly Button campaignAttackButton;

    public CampaignAttackPanel() => Children =
    [
        new Row
        {
            Top = 0,
            Width = 420,
            Height = 58,
            Children = [CampaignMainUI.Explained("campaign_energy_tooltip", campaignEnergyCounterText = new Counter("energy"))],
        },
        campaignEnergyNextReplenishTimerText = new TimePlate { Top = 66 },
        campaignAttackButton = new Button("", Tone.Red)
        {
            Name = "campaign_attack",
            Left = 0,
            Right = 0,
            Bottom = 0,
            Height = 150,
            Asks = CampaignAttack,
        },
    ];

    private static CampaignInfoSO Info => SharedData.campaignInfo;

    protected override void OnCreated()
    {
        WhileEnabled(GameAPI.onCampaignRefillReceived, DisplayCampaignEnergyInfo);
        WhileEnabled(GameAPI.onVipInfoReceived, DisplayCampaignEnergyInfo);
        WhileEnabled(GameManager.OnTimersUpdate, DisplayCampaignEnergyInfo);
    }

    protected override void OnEnabled() => DisplayCampaignEnergyInfo();

    private void DisplayCampaignEnergyInfo()
    {
        campaignEnergyCounterText.Text = Info.EnergyText;
        campaignEnergyCounterText.PlusTapped = Info.IsEnergyFull ? null : CampaignRefillEnergyScreenManager.Open;
        campaignEnergyNextReplenishTimerText.Text = Info.EnergyTimeText;
        if (Info.SelectedStageInfo is { } stage)
        {
            campaignAttackButton.Tone = CanAfford(stage) ? Tone.Red : Tone.Grey;
            campaignAttackButton.Icon = stage.IsBossThere ? "duel" : "energy";
            campaignAttackButton.Text = stage.IsBossThere
                ? LocalizationManager.GetKeyValue("campaign_attack_free")
                : $"{stage.energy}  {LocalizationManager.GetKeyValue("pvp_attack")}";
        }
    }

    private static bool CanAfford(AreaStageInfo p_stage) => p_stage.IsBossThere || Info.CampaignEnergy >= p_stage.energy;

    private static WssRequest? CampaignAttack()
    {
        var stage = Info.SelectedStageInfo!;
        if (!CanAfford(stage))
        {
            CampaignRefillEnergyScreenManager.Open();
            return null;
        }

        if (!SO_PVPInfo.IsTeamComplete)
        {
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.PVPIncompleteTeam);
            return null;
        }

        return GameManager.API.CampaignAttack(stage.area, stage.level, p_attackingAgain: false, Answered);
    }

    /// <param name="p_error">Empty if the fight can begin.</param>
    public static void Answered(string p_error)
    {
        switch (p_error)
        {
            case "":
                GameSceneManager.Instance.MoveToScene(E_GameScenes.PVPBattleArena);
                break;
            case "no_energy":
                CampaignRefillEnergyScreenManager.Open();
                break;
            case "needs_recover" or "need_5_bosses_and_weapons":
                ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.PVPCannotPerformAutoSelect);
                break;
            default:
                ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.CampaignAttackRefused);
                break;
        }
    }
}
