namespace Velmora.Data;

/// <summary>Who is treated in the hospital or the repair shop, in this order, and who waits.</summary>
public sealed class RepairRooms(E_EmpireBuildingType p_building)
{
    public readonly List<RepairItemData> slots = [];
    public readonly List<RepairItemData> waitRoom = [];

    /// <summary>Whether the server has told who is there.</summary>
    public bool IsKnown { get; private set; }

    /// <summary>Nobody waits to be treated.</summary>
    public bool IsEverybodyServed => IsKnown && waitRoom.Count == 0;

    public bool IsHospital => p_building == E_EmpireBuildingType.hospital;

    public BaseBuilding? Building => BuilderSystem.Instance.GetBuilding(p_building);

    public int SlotsAmount => Building?.CurrentLevel.RecoverySlots ?? 0;

    public int DefensePerMinute => Building is { } building ? building.Bonus(building.CurrentLevel.RecoveryPerMinute) : 0;

    /// <summary>All that those in the queue still miss.</summary>
    public int DefenseLeft => (int)Math.Ceiling(slots.Sum(item => item.MissingDefense));

    /// <summary>The seconds until all of them are back.</summary>
    public int TimeLeft => TimeUntilBack(slots.Count - 1);

    /// <summary>The seconds until this one of the queue is back.</summary>
    public int TimeUntilBack(int p_slot) => DefensePerMinute == 0
        ? 0
        : (int)Math.Ceiling(slots.Take(p_slot + 1).Sum(item => item.MissingDefense) * 60 / DefensePerMinute);

    public void SetData(JSONNode p_reply)
    {
        Fill(slots, p_reply["slots"]);
        Fill(waitRoom, p_reply[IsHospital ? "bosses" : "weapons"]);
        IsKnown = true;
        UpdateSleeping();
        RepairBuildingData.OnRepairDataUpdated.Raise(this);
    }

    /// <summary>The building sleeps when there is work and nobody does it.</summary>
    public void UpdateSleeping() => Building?.IsBuildingSleeping = slots.Count == 0 && waitRoom.Count > 0;

    private void Fill(List<RepairItemData> p_list, JSONNode p_items)
    {
        p_list.Clear();
        p_list.AddRange(p_items.Select(item => new RepairItemData(item, IsHospital)));
    }
}

/// <summary>What is known of both repair buildings.</summary>
public sealed class RepairBuildingData
{
    public static readonly Signal<RepairRooms> OnRepairDataUpdated = new();

    private readonly RepairRooms hospital = new(E_EmpireBuildingType.hospital);
    private readonly RepairRooms weaponRepairShop = new(E_EmpireBuildingType.weapon_repair_shop);

    public RepairRooms RoomsOf(E_EmpireBuildingType p_building) =>
        p_building == E_EmpireBuildingType.hospital ? hospital : weaponRepairShop;
}
