namespace Velmora.Data;

/// <summary>What a building gives at one of its levels. What its kind doesn't give is 0.</summary>
public readonly record struct BuildingLevel(JSONNode p_values)
{
    public int CorvanePower => p_values["corvane_power"];

    public bool IsLast => p_values["is_last_level"] == 1;

    /// <summary>Of a decoration.</summary>
    public int Respect => p_values["respect"];

    /// <summary>Weed that a city block buys in an hour, and what it pays for each.</summary>
    public int HourlyDemand => p_values["hourly_demand"];

    public int SellPrice => p_values["sell_price"];

    public int CashCapacity => p_values["cash_capacity"];

    /// <summary>Weapons or bosses that can be kept twice.</summary>
    public int DuplicateCapacity => (int)p_values["duplicate_weapon_capacity"] + (int)p_values["duplicate_boss_capacity"];

    public int RecoverySlots => p_values["recovery_slots"];

    public int RecoveryPerMinute => p_values["recovery_per_minute"];

    public int TimerHelps => p_values["timer_helps"];

    public int TimerHelpDuration => p_values["timer_help_duration"];

    public int AvailableTrainings => p_values["available_trainings"];

    public int BossCoinCapacity => p_values["boss_coin_capacity"];

    public int ProtectionCapacity => p_values["protection_capacity"];

    public int ChipsPerHour => p_values["chips_per_hour"];

    public int ChipsCapacity => p_values["chips_capacity"];

    /// <summary>What a building brings that one visits to collect: cash, research points, recipes or researches.</summary>
    public int CollectBonus
    {
        get
        {
            var values = p_values;
            return (int)new[] { "available_researches", "available_boosters", "research_points", "cash_bonus" }
                .Select(name => values[name])
                .FirstOrDefault(value => value.Exists);
        }
    }

    /// <summary>What a farm or factory makes in so many minutes.</summary>
    public int Produce(int p_minutes) => p_values[$"produce_{p_minutes}"];
}
