namespace Velmora.Data;

/// <summary>Fights in the campaign cost energy. It comes back by itself.</summary>
public sealed partial class CampaignInfoSO
{
    /// <summary>The player was told that it is full, and hasn't fought since.</summary>
    private const string WAITING_PLAYER_TO_PLAY_CAMPAIGN = "waiting_player_to_play_campaign";

    public int CampaignEnergy { get; private set; }

    /// <summary>Until there is more.</summary>
    public DateTimeTimer CampaignEnergyNext { get; } = new();

    public bool CampaignDoneBefore { get; private set; }

    public bool IsEnergyFull => CampaignEnergy >= SharedData.vipInfo.CampaignEnergy;

    /// <summary>Nothing before the server has said how much there can be.</summary>
    public string EnergyText => SharedData.vipInfo.CampaignEnergy is >= 0 and var most
        ? $"{Notation.SpacedNumber(CampaignEnergy)} / {Notation.SpacedNumber(most)}"
        : "";

    /// <summary>Nothing if it is full.</summary>
    public string EnergyTimeText => CampaignEnergyNext.AccurateTimeLeft is > 0 and var left ? Notation.ShortDate(left) : "";

    public void ReadUserData(JSONNode p_userData)
    {
        UpdateCampaignEnergy(p_userData);
        CampaignDoneBefore = p_userData["campaign_done_before"];
    }

    public void UpdateCampaignEnergy(JSONNode p_reply)
    {
        if (p_reply["campaign_energy"].Exists)
        {
            (CampaignEnergy, CampaignEnergyNext.SetTimerValue) = (p_reply["campaign_energy"], p_reply["campaign_energy_next"]);
        }
    }

    public void NoteAttack()
    {
        CampaignDoneBefore = true;
        Game.Device.Preferences.Delete(WAITING_PLAYER_TO_PLAY_CAMPAIGN);
    }

    internal void CheckEnergyPerSecond()
    {
        // Before the server has said how much there can be, there is nothing to count.
        if (SharedData.vipInfo.CampaignEnergy < 0)
        {
            return;
        }

        if (!IsEnergyFull && CampaignEnergyNext.AccurateTimeLeft == 0)
        {
            CampaignEnergy++;
            CampaignEnergyNext.SetTimerValue = IsEnergyFull ? 0 : CampaignPrices.SECONDS_PER_ENERGY;
        }

        if (IsEnergyFull && CampaignDoneBefore)
        {
            TellOnce();
        }
    }

    private static void TellOnce()
    {
        var preferences = Game.Device.Preferences;
        if (!preferences.Has(WAITING_PLAYER_TO_PLAY_CAMPAIGN))
        {
            preferences.Set(WAITING_PLAYER_TO_PLAY_CAMPAIGN, 1);
            NotificationManager.EnableExclamationMark(nameof(E_NotificationZoneType.campaign_energy_full), "");
        }
    }
}
