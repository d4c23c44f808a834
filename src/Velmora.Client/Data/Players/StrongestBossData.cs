namespace Velmora.Data;

public sealed class StrongestBossData
{
    public string name = "";
    public string color = "";
    public int rarity;
}
