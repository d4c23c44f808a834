namespace Velmora.Server.Guidance;

/// <summary>What a player has done.</summary>
public sealed record Happening(Player Who, Deed Deed, string Kinds, int Times)
{
    /// <summary>Quests that call a deed otherwise than the clans' goals.</summary>
    private static readonly Dictionary<string, E_QuestKey> Quests = new()
    {
        ["crime"] = E_QuestKey.crime_master,
        ["fly_helicopter"] = E_QuestKey.helicopter_fly,
        ["jail_left"] = E_QuestKey.jail,
        ["job_complete"] = E_QuestKey.jobs_complete,
        ["depot"] = E_QuestKey.depot_loot,
        ["assembly_help"] = E_QuestKey.helpful,
        ["defeat_boss"] = E_QuestKey.pvp_killer,
        ["win_stage"] = E_QuestKey.campaign_killer,
        ["win_boss_stage"] = E_QuestKey.campaign_boss,
        ["pvp_use_booster"] = E_QuestKey.booster_boss,
        ["campaign_booster"] = E_QuestKey.booster_boss,
        ["boss_recruit_5"] = E_QuestKey.boss_recruit_legendary,
        ["boss_up"] = E_QuestKey.boss_upgrade,
        ["weapon_up"] = E_QuestKey.weapon_upgrade,
        ["train_bosses"] = E_QuestKey.boss_training,
        ["weapon_repair_recover"] = E_QuestKey.weapon_repair,
        ["research_complete"] = E_QuestKey.research_master,
        ["workshop_produce"] = E_QuestKey.booster_produce,
        ["spin_wheel_of_fortune"] = E_QuestKey.wheel_of_fortune,
        ["spin_slot_machine"] = E_QuestKey.slot_machine,
        ["golden_machine_spin"] = E_QuestKey.golden_machine,
    };

    /// <summary>
    /// Every name under which it counts, as quests and goals of clans have them: a robbed jewellery is "crime",
    /// "crime_any", "crime_jewelry" and "crime_master".
    /// </summary>
    public IReadOnlyList<string> Names { get; } = NamesOf(Deed, Kinds);

    private static string[] NamesOf(Deed deed, string kinds)
    {
        string[] names = [$"{deed}", .. kinds is "" ? [] : $"any {kinds}".Split(' ').Select(kind => $"{deed}_{kind}")];
        return [.. names, .. names.Where(Quests.ContainsKey).Select(name => $"{Quests[name]}")];
    }
}
