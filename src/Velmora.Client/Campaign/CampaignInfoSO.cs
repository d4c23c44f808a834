namespace Velmora.Data;

/// <summary>What the game knows of the campaign: its areas and stages, the player's energy, and how the last fight there ended.</summary>
public sealed partial class CampaignInfoSO
{
    public API_CampaignOverviewResponse campaignOverview = new();

    /// <summary>From 1 on; -1 while the player sees the whole map. Whoever comes back from a fight is where it was.</summary>
    public int CurrentlyFocusedAreaIndex = -1;

    /// <summary>The one that the player has tapped last.</summary>
    public AreaStageInfo? SelectedStageInfo;

    /// <summary>For whoever has won the whole campaign.</summary>
    public static string TextOfVictory =>
        LocalizationManager.GetKeyValue("city_taken", ("{city}", LocalizationManager.GetKeyValue("las_vegas_upper")));

    public CampaignMap City => campaignOverview.locations.las_vegas;

    public IReadOnlyList<CampaignAreaInfo> AreasInfo => City.areas;

    /// <summary>Nothing while the player sees the whole map.</summary>
    public CampaignAreaInfo? FocusedArea => AreasInfo.ElementAtOrDefault(CurrentlyFocusedAreaIndex - 1);

    public void SetOverview(JSONNode p_reply)
    {
        campaignOverview = new API_CampaignOverviewResponse();
        p_reply.Fill(campaignOverview);
        foreach (var stage in AreasInfo.SelectMany(area => area.levels))
        {
            stage.boss_escapes_in_timer.SetTimerValue = stage.boss_escapes_in;
        }

        if (SelectedStageInfo is { } selected)
        {
            SelectStage(selected.area, selected.level);
        }
    }

    public void SelectStage(int p_area, int p_stage) => SelectedStageInfo =
        AreasInfo.ElementAtOrDefault(p_area - 1)?.levels.ElementAtOrDefault(p_stage - 1) ?? SelectedStageInfo;
}
