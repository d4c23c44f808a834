namespace Velmora.Server.Bosses;

/// <summary>
/// All bosses or all weapons that there are, with how far the player's own ones are, and making them stronger by merging
/// duplicates into them.
/// </summary>
/// <param name="Name">What its requests begin with, and how the client calls one of them.</param>
/// <param name="OwnedBy">Those of a gang.</param>
/// <param name="Kinds">What the tables say of them.</param>
internal sealed record Collection<T>(
    string Name,
    Deed Deed,
    Func<Gang, Dictionary<T, Fighter>> OwnedBy,
    Func<BossTables, IReadOnlyDictionary<T, FighterKind<T>>> Kinds)
    where T : struct, Enum
{
    private const int MostDuplicates = 10;

    public Request[] Requests => [new($"{Name}_collection", List), new($"{Name}_upgrade", Upgrade, Cash, CorvanePower)];

    private Json List(Turn turn)
    {
        var owned = OwnedBy(turn.Player.Gang);
        return new Json
        {
            ["collection"] = [.. Kinds(turn.Economy.Bosses).Values.Select(kind => (Value)new Json
            {
                ["name"] = kind.Name,
                ["rarity"] = (int)kind.Rarity,
                ["color"] = kind.Color,
                ["duplicates"] = owned.GetValueOrDefault(kind.Type)?.Duplicates ?? 0,
                ["found"] = kind.Found,
            }.Add(Describe(turn, kind, owned.GetValueOrDefault(kind.Type))))],
        };
    }

    /// <summary>Without a confirmation it only says what would come of it.</summary>
    private Json Upgrade(Turn turn)
    {
        var (growth, kinds, owned) = (turn.Economy.Bosses.Growth, Kinds(turn.Economy.Bosses), OwnedBy(turn.Player.Gang));
        var into = kinds[turn.One<T>(Name, prefix: Name + "_")];
        var duplicates = turn.Many<T>("duplicates", prefix: Name + "_");
        Refuse.Unless(owned.TryGetValue(into.Type, out var fighter), "not_owned");
        Refuse.If(duplicates.Count is 0 or > MostDuplicates, "bad_duplicates");
        Refuse.If(fighter.Level == growth.LastLevel, "last_level");
        var (level, cost) = (fighter.Level, duplicates.Sum(one => growth.PriceOf(kinds[one], fighter.Level)));
        var isConfirmed = turn.Has("confirm");
        var before = (fighter.Level, fighter.Experience);
        foreach (var duplicate in duplicates)
        {
            Refuse.Unless(owned.ContainsKey(duplicate), "no_duplicate");
            growth.Merge(owned, kinds[duplicate], into);
        }

        var answer = Describe(turn, into, fighter).Add(new Json { ["cost"] = cost, ["confirmed"] = Value.Boolean(isConfirmed) });
        if (isConfirmed)
        {
            turn.Player.Purse.Pay(Cash, cost);
            turn.Happened(Deed, times: fighter.Level - level);
            return answer.Add(turn.DescribeMansion()).Add(turn.DescribeArmoury());
        }

        // Only a look: everything goes back.
        (fighter.Level, fighter.Experience) = before;
        duplicates.ToList().ForEach(duplicate => owned[duplicate].Duplicates++);
        return answer;
    }

    /// <summary>What isn't owned is shown as it would begin.</summary>
    private static Json Describe(Turn turn, FighterKind<T> kind, Fighter? fighter)
    {
        var growth = turn.Economy.Bosses.Growth;
        var level = fighter?.Level ?? 1;
        var (needed, defence) = (growth.NeededBy(kind, level), growth.DefenceOf(kind, level));
        return new Json
        {
            ["level"] = fighter?.Level ?? 0,
            ["attack"] = growth.AttackOf(kind, level),
            ["defence"] = defence,
            ["defence_health"] = (int)(defence * (1 - (fighter?.Wound ?? 0))),
            ["level_up_exp"] = needed,
            ["level_up_required"] = Math.Max(0, needed - (fighter?.Experience ?? 0)),
        };
    }
}
