namespace Velmora.Server.Repair;

internal static class RepairFeature
{
    public static readonly RepairPlace<E_BossType> Hospital = new(
        E_EmpireBuildingType.hospital, "hospital", "bosses", item => item.IsHospitalPack, Deed.hospital_recover,
        E_InboxMessageType.all_bosses_healed,
        gang => gang.Bosses, gang => gang.Hospital, tables => tables.Bosses);

    public static readonly RepairPlace<E_WeaponType> RepairShop = new(
        E_EmpireBuildingType.weapon_repair_shop, "weapon_repair", "weapons", item => item.IsWeaponPack, Deed.weapon_repair_recover,
        E_InboxMessageType.all_weapons_repaired,
        gang => gang.Weapons, gang => gang.RepairShop, tables => tables.Weapons);

    public static readonly Feature Feature = new() { Requests = [.. Hospital.Requests, .. RepairShop.Requests] };

    extension(Turn turn)
    {
        /// <summary>The player's gang as it is by now: what heals has gone on healing.</summary>
        public Gang GangOf(Player player)
        {
            var gang = turn.Get<Gang>(player.Id);
            Hospital.CatchUp(turn, player, gang);
            RepairShop.CatchUp(turn, player, gang);
            return gang;
        }

        /// <summary>After a fight: hospital and repair shop call the player if they do nothing though there is work now.</summary>
        public void CallTheWounded()
        {
            Hospital.CallIfIdle(turn);
            RepairShop.CallIfIdle(turn);
        }

        /// <summary>Whether a hospital or a repair shop does nothing though there is work.</summary>
        public bool IsIdle(Building building) => building.Type switch
        {
            E_EmpireBuildingType.hospital => Hospital.IsIdle(turn),
            E_EmpireBuildingType.weapon_repair_shop => RepairShop.IsIdle(turn),
            _ => false,
        };
    }
}
