namespace Velmora.Data;

public sealed class CampaignProgress
{
    public string location = "";
    public int area;
    public int level;
}
