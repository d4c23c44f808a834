namespace Velmora.Server.Repair;

/// <summary>The hospital of the bosses, or the repair shop of the weapons. Both work alike.</summary>
/// <param name="Building">What it stands in.</param>
/// <param name="Name">What its requests begin with.</param>
/// <param name="WaitRoom">How the client calls those who aren't treated yet.</param>
/// <param name="IsPack">Whether a thing helps there.</param>
/// <param name="Deed">What has happened when one is whole again.</param>
/// <param name="Done">What the player reads if he has left all of them there.</param>
/// <param name="OwnedBy">All whom the player has.</param>
/// <param name="QueueOf">Those in treatment.</param>
/// <param name="Kinds">What the tables say of them.</param>
internal sealed record RepairPlace<T>(
    E_EmpireBuildingType Building,
    string Name,
    string WaitRoom,
    Func<E_ItemType, bool> IsPack,
    Deed Deed,
    E_InboxMessageType Done,
    Func<Gang, Dictionary<T, Fighter>> OwnedBy,
    Func<Gang, RepairQueue<T>> QueueOf,
    Func<BossTables, IReadOnlyDictionary<T, FighterKind<T>>> Kinds)
    where T : struct, Enum
{
    /// <summary>Less than the client can show. Reckoning with parts of a second leaves such crumbs.</summary>
    private const double Trifle = 0.5;

    public Request[] Requests =>
    [
        new($"{Name}_overview", List),
        new($"{Name}_recover", Recover),
        new($"{Name}_cancel", Cancel),
        new($"{Name}_instant", Finish, Gold),
        new($"{Name}_use_item", UsePack),
        new($"{Name}_over", TellIdle) { By = Asker.Clock },
    ];

    /// <summary>Nobody is treated, though somebody waits.</summary>
    public bool IsIdle(Turn turn)
    {
        var gang = turn.Player.Gang;
        return QueueOf(gang).Slots.Count == 0 && OwnedBy(gang).Values.Any(fighter => fighter.Wound > 0);
    }

    /// <summary>Calls the player if there is room for those who wait.</summary>
    public void CallIfIdle(Turn turn)
    {
        if (turn.Player.City.HighestLevel(Building) > 0 && IsIdle(turn))
        {
            turn.Push([turn.Player.Id], "building_icon", new Json { ["type"] = Building });
        }
    }

    /// <summary>Does the work of the time that has passed.</summary>
    public void CatchUp(Turn turn, Player player, Gang gang)
    {
        var queue = QueueOf(gang);
        if (queue.Slots.Count > 0 && queue.Since < turn.Now)
        {
            var minutes = (turn.Now - queue.Since).TotalMinutes;
            queue.Since = turn.Now;
            Restore(turn, player, gang, minutes * PointsPerMinute(turn, player));
        }
    }

    private Json List(Turn turn)
    {
        var gang = turn.Player.Gang;
        var (owned, slots, kinds) = (OwnedBy(gang), QueueOf(gang).Slots, Kinds(turn.Economy.Bosses));
        var waiting = owned.Where(one => one.Value.Wound > 0 && !slots.Contains(one.Key))
            .OrderByDescending(one => turn.Economy.Bosses.Growth.PowerOf(kinds[one.Key], one.Value.Level))
            .Select(one => one.Key);
        return new Json { ["slots"] = [.. slots.Select(Describe)], [WaitRoom] = [.. waiting.Select(Describe)] };

        Json Describe(T one)
        {
            var defence = DefenceOf(turn, owned, one);
            return new Json
            {
                ["name"] = kinds[one].Name,
                ["color"] = kinds[one].Color,
                ["defence"] = defence,
                ["defence_health"] = (int)(defence * (1 - owned[one].Wound)),
            };
        }
    }

    private Json Recover(Turn turn)
    {
        var (gang, one) = (turn.Player.Gang, Named(turn));
        var queue = QueueOf(gang);
        Refuse.Unless(OwnedBy(gang).GetValueOrDefault(one) is { Wound: > 0 }, "nothing_to_repair");
        Refuse.If(queue.Slots.Contains(one), "in_treatment");
        Refuse.If(queue.Slots.Count >= LevelFor(turn, turn.Player)[Yield.recovery_slots], "queue_full");

        queue.Since = turn.Now;
        queue.Slots.Add(one);
        return SetAlarm(turn);
    }

    /// <summary>What has been restored stays.</summary>
    private Json Cancel(Turn turn)
    {
        Refuse.Unless(QueueOf(turn.Player.Gang).Slots.Remove(Named(turn)), "not_in_treatment");
        return SetAlarm(turn);
    }

    private Json Finish(Turn turn)
    {
        var gang = turn.Player.Gang;
        Refuse.If(QueueOf(gang).Slots.Count == 0, "nothing_to_repair");
        turn.PayToFinish(turn.In(TimeLeft(turn)));
        Restore(turn, turn.Player, gang, points: double.PositiveInfinity);
        return new Json();
    }

    private Json UsePack(Turn turn)
    {
        var (gang, pack) = (turn.Player.Gang, turn.One<E_ItemType>("item", prefix: "item_"));
        Refuse.Unless(IsPack(pack), "no_pack");
        Refuse.If(QueueOf(gang).Slots.Count == 0, "nothing_to_repair");
        turn.Player.Bag.Use(pack);
        Restore(turn, turn.Player, gang, pack.RepairedPoints);
        return SetAlarm(turn).Add(new Json { ["repair_value"] = pack.RepairedPoints });
    }

    /// <summary>Calls the player when there is room again for those who wait, or nobody waits any more.</summary>
    private Json TellIdle(Turn turn)
    {
        CallIfIdle(turn);
        if (!IsIdle(turn) && QueueOf(turn.Player.Gang).Slots.Count == 0)
        {
            turn.TellIfAway(turn.Player, Done);
        }

        return SetAlarm(turn);
    }

    private Json SetAlarm(Turn turn)
    {
        if (QueueOf(turn.Player.Gang).Slots.Count > 0)
        {
            turn.Wake(turn.Player, $"{Name}_over", TimeLeft(turn));
        }

        return new Json();
    }

    /// <summary>The first gets all that he needs, and the next one what is left.</summary>
    private void Restore(Turn turn, Player player, Gang gang, double points)
    {
        var (owned, slots) = (OwnedBy(gang), QueueOf(gang).Slots);
        while (slots.Count > 0)
        {
            var defence = DefenceOf(turn, owned, slots[0]);
            var missing = owned[slots[0]].Wound * defence;
            if (missing > points + Trifle)
            {
                owned[slots[0]].Wound -= points / defence;
                return;
            }

            points -= missing;
            owned[slots[0]].Wound = 0;
            slots.RemoveAt(0);
            turn.Happened(Deed, who: player);
        }
    }

    private TimeSpan TimeLeft(Turn turn)
    {
        var gang = turn.Player.Gang;
        var missing = QueueOf(gang).Slots.Sum(one => OwnedBy(gang)[one].Wound * DefenceOf(turn, OwnedBy(gang), one));
        return TimeSpan.FromMinutes(missing / PointsPerMinute(turn, turn.Player));
    }

    private int PointsPerMinute(Turn turn, Player player)
    {
        var extra = player.Knowledge.ExtraFor(Building)
            + turn.Economy.VipLevels[player.Account.VipLevel].Benefits["building_recovery_speed"];
        return ResearchEffect.Raise(LevelFor(turn, player)[Yield.recovery_per_minute], extra);
    }

    private Level LevelFor(Turn turn, Player player) =>
        turn.Economy.Buildings[Building].At(player.City.HighestLevel(Building)) ?? throw new Refusal("not_built");

    private int DefenceOf(Turn turn, Dictionary<T, Fighter> owned, T one) =>
        turn.Economy.Bosses.Growth.DefenceOf(Kinds(turn.Economy.Bosses)[one], owned[one].Level);

    private T Named(Turn turn) => turn.One<T>("name", prefix: typeof(T) == typeof(E_BossType) ? "boss_" : "weapon_");
}
