namespace Velmora.Server.Crimes;

/// <summary>What can be robbed, how well that goes, and what it brings.</summary>
internal static class Robberies
{
    public static Json DescribePlace(Turn turn, CrimePlace place)
    {
        var recovery = turn.Player.Record.At(place.Type).Recovery;
        return new Json
        {
            ["location"] = place.Type,
            ["recovery_time"] = place.Recovery,
            ["recovery_time_left"] = recovery.IsSet ? recovery : 0,
            ["unlock_requirements"] = new Json { ["corvane_power"] = place.PowerWith(turn.Player.Knowledge) },
        };
    }

    public static Json Explain(Turn turn)
    {
        var target = turn.One<E_CrimeBuildingType>("location");
        if (target.IsDepot())
        {
            turn.Port.At(target);
            return new Json { ["travel_time"] = turn.TimeTo(target) };
        }

        var place = OpenPlace(turn, target);
        var known = turn.Player.Record.At(place.Type);
        return new Json
        {
            ["travel_time"] = turn.TimeTo(target),
            ["level"] = known.Level,
            ["level_progress"] = ProgressOf(turn, known),
            ["loot"] = [.. LootAt(turn, place.Type, known.Level).Select(loot => (Value)WireWords.NameOf(loot.Item))],
            ["success_rate"] = SuccessRate(turn, place),
        };
    }

    /// <summary>Of all levels, also those that are far away.</summary>
    public static Json ListLoot(Turn turn)
    {
        var place = turn.One<E_CrimeBuildingType>("location");
        return new Json
        {
            ["location"] = place,
            ["levels"] =
            [
                .. turn.Economy.Crimes.Skills.Keys.Select(level => new Json
                {
                    ["loot"] = [.. LootAt(turn, place, level).Select(loot => Describe(turn, loot.Item, "chance", loot.ChanceAt(level)))],
                }),
            ],
        };
    }

    public static Json Perform(Turn turn)
    {
        var trip = turn.ArrivedTrip();
        Refuse.If(trip.Target.IsDepot(), "needs_a_raid");
        var (place, record) = (turn.Economy.Crimes.Places[trip.Target], turn.Player.Record);
        var (isSuccess, finishedJobs) = (turn.Chance.Hits(SuccessRate(turn, place)), turn.FinishedJobs());
        turn.EndTrip(trip);
        turn.Happened(Deed.crime, $"{place.Type}");
        var known = record.Places[place.Type] = record.At(place.Type);
        known.Recovery = turn.In(place.Recovery);
        var result = new Json { ["recovery_time"] = place.Recovery, ["recovery_time_left"] = known.Recovery };
        result.Add(isSuccess ? TakeLoot(turn, place, known) : Jail.Enter(turn, turn.Economy.Crimes.Skills[known.Level].Jail));
        result["job_completed"] = turn.FinishedJobs() > finishedJobs ? 1 : 0;
        return result;
    }

    public static Json RecoverForGold(Turn turn)
    {
        turn.PayToFinish(ShutPlace(turn).Recovery);
        return Reopen(turn);
    }

    public static Json RecoverWithToken(Turn turn)
    {
        turn.Player.Bag.Use(E_ItemType.item_recovery_token);
        return Reopen(turn);
    }

    /// <summary>Refuses what is no shop, or not open to the player yet.</summary>
    public static CrimePlace OpenPlace(Turn turn, E_CrimeBuildingType type)
    {
        var place = turn.Economy.Crimes.Places.GetValueOrDefault(type);
        Refuse.If(place is null || type is E_CrimeBuildingType.jail, "nothing_to_rob");
        Refuse.Unless(place.IsOpenTo(turn.PowerOf(turn.Player), turn.Player.Knowledge), "not_enough_corvane_power");
        return place;
    }

    /// <summary>Says once for each place that it is open now.</summary>
    public static void TellOpenPlaces(Turn turn, Happening happening)
    {
        if (!turn.HasPlayer || happening.Who.Id != turn.Player.Id)
        {
            return;
        }

        var (opened, closed) = (turn.Player.Record.Opened, turn.Economy.Crimes.Places.Values.Where(place => place.Power > 0));
        foreach (var place in closed.Where(place => !opened.Contains(place.Type) && place.IsOpenTo(turn.PowerOf(turn.Player), turn.Player.Knowledge)))
        {
            opened.Add(place.Type);
            turn.ShowBadge(E_NotificationZoneType.crime_unlocked, $"{place.Type}");
        }
    }

    private static IEnumerable<CrimeLoot> LootAt(Turn turn, E_CrimeBuildingType place, int level) =>
        turn.Economy.Crimes.LootAt(place).Where(loot => loot.ChanceAt(level) > 0);

    private static Json TakeLoot(Turn turn, CrimePlace place, RobbedPlace known)
    {
        var (level, progress) = (turn.Economy.Crimes.Skills[known.Level], ProgressOf(turn, known));
        var found = Enumerable.Range(0, level.Kinds).Select(_ => turn.Economy.Crimes.Find(place.Type, level.Level, turn.Chance));
        var loot = WantedFromFirstCrime(turn, place, known).Concat(found).Take(level.Kinds).CountBy(item => item).ToList();
        loot.ForEach(item => turn.Give(item.Key, item.Value * level.Pieces));
        known.Crimes++;
        if (known.Crimes >= level.Crimes && turn.Economy.Crimes.Skills.ContainsKey(known.Level + 1))
        {
            (known.Level, known.Crimes) = (known.Level + 1, 0);
        }

        return new Json
        {
            ["result"] = "success",
            ["old_level"] = level.Level,
            ["old_level_progress"] = progress,
            ["new_level"] = known.Level,
            ["new_level_progress"] = ProgressOf(turn, known),
            ["loot"] = [.. loot.Select(item => Describe(turn, item.Key, "amount", item.Value * level.Pieces))],
            ["new_items"] = 1,
        };
    }

    /// <summary>It brings what somebody has ordered.</summary>
    private static IEnumerable<E_ItemType> WantedFromFirstCrime(Turn turn, CrimePlace place, RobbedPlace known) =>
        turn.Jobs().Where(job => (known.Level, known.Crimes) == (1, 0) && turn.Economy.Crimes.Jobs[job.Name].Place == place.Type)
            .Take(1).SelectMany(job => job.Items.Keys);

    /// <summary>Beginners are lucky.</summary>
    private static int SuccessRate(Turn turn, CrimePlace place)
    {
        var record = turn.Player.Record;
        return record.Places.Count == 0 ? 100 : turn.Economy.Crimes.Skills[record.At(place.Type).Level].Success - place.Harder;
    }

    /// <summary>In per cent. Nothing comes after the last level.</summary>
    private static int ProgressOf(Turn turn, RobbedPlace known) => turn.Economy.Crimes.Skills.ContainsKey(known.Level + 1)
        ? Math.Min(100, 100 * known.Crimes / turn.Economy.Crimes.Skills[known.Level].Crimes)
        : 100;

    private static RobbedPlace ShutPlace(Turn turn)
    {
        var place = turn.Player.Record.At(turn.One<E_CrimeBuildingType>("location"));
        Refuse.Unless(place.Recovery.IsRunning(turn.Now), "open_already");
        return place;
    }

    private static Json Reopen(Turn turn)
    {
        ShutPlace(turn).Recovery = Countdown.None;
        return new Json();
    }

    private static Json Describe(Turn turn, E_ItemType item, string what, Value number) =>
        new() { ["name"] = WireWords.NameOf(item), ["rarity"] = turn.Economy.Items[item].Rarity, [what] = number };
}
