namespace Velmora.Data;

public sealed class ItemBossData : SimpleItemData
{
    public E_BossType bossType;
    public E_AttributeColor attributeType;
    public int bossMaxAttack;
    public int bossMaxDefense;
    public bool isNewBoss;
}
