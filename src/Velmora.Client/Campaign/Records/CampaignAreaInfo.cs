namespace Velmora.API.Campaign;

public sealed class CampaignAreaInfo
{
    public string status = "";

    /// <summary>Ten, and the last one is the boss's.</summary>
    public List<AreaStageInfo> levels = [];

    public bool IsAvailable => status == "available";

    /// <summary>The boss was beaten, too.</summary>
    public bool Completed => levels.TrueForAll(stage => stage.status is E_StageStatus.complete);
}
