namespace Velmora.Data;

public sealed class ItemWeaponData : SimpleItemData
{
    public E_WeaponType weaponType;
    public E_AttributeColor attributeType;
    public int weaponMaxAttack;
    public int weaponMaxDefense;
    public bool isNewWeapon;
}
