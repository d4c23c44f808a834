using Velmora.Data;
using Velmora.Managers;

namespace Velmora.Tests;

/// <summary>Energy comes back by itself, also while nobody asks the server.</summary>
public sealed class CampaignEnergy : GameState
{
    private static CampaignInfoSO Store => SharedData.campaignInfo;

    private static bool IsTold => NotificationManager.IsLit(E_NotificationZoneType.campaign_energy_full);

    [Theory]
    [InlineData(14, 30)]
    [InlineData(13, 630)]
    public void WhoHasFoughtBeforeIsToldOnceThatItIsFull(int energy, int secondsToFull)
    {
        SharedData.vipInfo.vipInfoResponse.campaign_energy = 15;
        Store.ReadUserData(JSONNode.Parse($$"""{"campaign_energy":{{energy}},"campaign_energy_next":30,"campaign_done_before":true}"""));
        Pass(secondsToFull - 1);
        Assert.Equal((14, false), (Store.CampaignEnergy, IsTold));
        Pass(1);
        Assert.Equal((15, true, ""), (Store.CampaignEnergy, IsTold, Store.EnergyTimeText));

        NotificationManager.NotificationHasBeenViewed(E_NotificationZoneType.campaign_energy_full);
        Pass(600);
        Assert.Equal((15, false), (Store.CampaignEnergy, IsTold));
        Store.NoteAttack();
        Pass(1);
        Assert.True(IsTold);
    }

    private void Pass(int seconds)
    {
        for (var second = 0; second < seconds; second++)
        {
            Clock.Pass(TimeSpan.FromSeconds(1));
            Store.CheckEnergyPerSecond();
        }
    }
}
