namespace Velmora.API.Campaign;

/// <summary>How far the player has come in the campaign.</summary>
public sealed class API_CampaignOverviewResponse
{
    public CampaignLocations locations = new();
}

public sealed class CampaignLocations
{
    public CampaignMap las_vegas = new();
}

public sealed class CampaignMap
{
    public List<CampaignAreaInfo> areas = [];

    /// <summary>The whole city belongs to the player.</summary>
    public bool IsCompleted => areas is [.., { levels: [.., { status: E_StageStatus.complete }] }];
}
