namespace Velmora.Server.Crimes;

/// <summary>What the tables say about crimes, depots and jobs.</summary>
public sealed class CrimeTables
{
    /// <summary>Players choose among the latest jobs that have opened.</summary>
    private const int LatestJobs = 10;

    private readonly ILookup<E_CrimeBuildingType, CrimeLoot> _loot;
    private readonly IReadOnlyDictionary<int, Amount> _pay;

    internal CrimeTables(TableFolder tables)
    {
        Places = tables.Read("crime_places", CrimePlace.Read, place => place.Type);
        Skills = tables.ReadSteps("crime_levels", CrimeSkill.Read, skill => skill.Level);
        _loot = tables.ReadList("crime_loot", CrimeLoot.Read).ToLookup(loot => loot.Place);
        Depots = tables.Read("depots", DepotKind.Read, depot => depot.Type);
        Jobs = tables.Read("jobs", JobKind.Read, job => job.Name);
        JobSlots = tables.ReadSteps("job_slots", JobSlot.Read, slot => slot.Number);
        _pay = tables.ReadSteps("job_pay", row => (Stars: row.Number("stars"), Cash: row.Amount("cash", Cash)), pay => pay.Stars)
            .ToDictionary(pay => pay.Key, pay => pay.Value.Cash);
    }

    public IReadOnlyDictionary<E_CrimeBuildingType, CrimePlace> Places { get; }
    public IReadOnlyDictionary<int, CrimeSkill> Skills { get; }
    public IReadOnlyDictionary<E_LootDepotType, DepotKind> Depots { get; }
    public IReadOnlyDictionary<string, JobKind> Jobs { get; }
    public IReadOnlyDictionary<int, JobSlot> JobSlots { get; }

    public IEnumerable<CrimeLoot> LootAt(E_CrimeBuildingType place) => _loot[place];

    /// <summary>One thing that somebody of this level finds there.</summary>
    public E_ItemType Find(E_CrimeBuildingType place, int level, Random chance) =>
        chance.Draw(_loot[place], loot => loot.ChanceAt(level)).Item;

    /// <summary>A job for which the player finds what is wanted.</summary>
    /// <param name="others">What isn't ordered again, as long as there is anything else.</param>
    /// <param name="levels">Reached at the places. Everybody begins at the jewellery; the others have to be known.</param>
    public Job Order(
        int jobsDone, IEnumerable<Job> others, IReadOnlyDictionary<E_CrimeBuildingType, int> levels, DateTime now, Random chance)
    {
        var known = Jobs.Values.Where(job => job.After <= jobsDone
            && (job.Place is E_CrimeBuildingType.jewelry || levels.GetValueOrDefault(job.Place) > 1));
        var latest = known.TakeLast(LatestJobs).ToList();
        var fresh = latest.ExceptBy(others.Select(job => job.Name), job => job.Name).ToList();
        var kind = chance.Draw(fresh.Count > 0 ? fresh : latest);
        var job = new Job { Name = kind.Name, Since = now };
        for (var piece = 0; piece < kind.Pieces; piece++)
        {
            var item = job.Items.Count < kind.Kinds
                ? Find(kind.Place, levels.GetValueOrDefault(kind.Place, 1), chance)
                : chance.Draw([.. job.Items.Keys]);
            job.Items[item] = job.Items.GetValueOrDefault(item) + 1;
        }

        return job;
    }

    /// <summary>What the player gets for it, in cash.</summary>
    internal int PayFor(Turn turn, Job job)
    {
        var pay = job.Items.Sum(item => item.Value * turn.Worth(_pay[turn.Economy.Items[item.Key].Rarity]));
        return pay * (100 + Jobs[job.Name].Extra) / 100;
    }
}
