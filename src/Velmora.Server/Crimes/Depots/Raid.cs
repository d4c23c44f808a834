namespace Velmora.Server.Crimes.Depots;

/// <summary>Several players open a depot together. Who is there first waits for the others.</summary>
internal static class Raid
{
    /// <summary>Its alarm: a depot turns up.</summary>
    public const string Appear = "depot_appears";

    /// <summary>The alarm of each raider: smoke clears.</summary>
    public const string End = "depot_raid_ends";

    /// <summary>The clients count down for five seconds, and then it takes four more.</summary>
    public static readonly TimeSpan Attack = TimeSpan.FromSeconds(9);

    public static Json Spawn(Turn turn)
    {
        var port = turn.Port;
        port.Clear(turn.Now);
        turn.Wake(Appear, turn.Economy.Waits[Wait.DepotAppears]);
        var free = Enumerable.Range(0, PortPlan.Yards.Count).Select(yard => (E_CrimeBuildingType)yard)
            .Except(port.Depots.Select(depot => depot.Place)).ToList();
        var kind = turn.Chance.Draw(turn.Economy.Crimes.Depots.Values, depot => depot.Weight);
        var depot = new Depot { Place = turn.Chance.Draw(free), Type = kind.Type, Closes = turn.Now + kind.Stays };
        port.Depots.Add(depot);
        turn.Push(null, "crime_depot_spawned", Describe(depot));
        turn.Push(null, "exclamation_mark", new Json { ["type"] = E_NotificationZoneType.depot_spawned, ["location"] = "" });
        Communication.Ring(turn, whom: null);
        return new Json();
    }

    public static Json Describe(Depot depot) => new() { ["location"] = depot.Place, ["type"] = depot.Type };

    /// <summary>Who comes back finds his place as he has left it, or hears how it has ended.</summary>
    public static Json Enter(Turn turn)
    {
        if (turn.Player.Record.IsRaidWon is { } isWon)
        {
            return new Json { ["result"] = isWon ? "success" : "jail" };
        }

        var trip = turn.ArrivedTrip();
        var depot = OwnRaid(turn) ?? turn.Port.At(trip.Target);
        if (!depot.Raiders.Contains(turn.Player.Id))
        {
            Join(turn, depot);
        }

        Company.Invite(turn, depot);
        var others = depot.Raiders.Where(raider => raider != turn.Player.Id);
        return new Json
        {
            ["success_rate"] = SuccessRate(turn, depot),
            ["slot_count"] = turn.Economy.Crimes.Depots[depot.Type].Raiders,
            ["slots"] = [.. others.Prepend(turn.Player.Id).Select(raider => turn.Introduce(turn.PlayerWith(raider)))],
        };
    }

    public static void Join(Turn turn, Depot depot)
    {
        var places = turn.Economy.Crimes.Depots[depot.Type].Raiders;
        Refuse.Unless(depot.Raiders.Count < places, "depot_gone");
        depot.Raiders.Add(turn.Player.Id);
        Tell(turn, depot, "join", ("success_rate", SuccessRate(turn, depot)), ("slot", turn.Introduce(turn.Player)));
        if (depot.Raiders.Count == places)
        {
            Begin(turn, depot);
        }
    }

    /// <summary>The trip is over in any case, unless it is too late.</summary>
    public static Json Cancel(Turn turn)
    {
        var trip = turn.ArrivedTrip();
        if (OwnRaid(turn) is { } depot)
        {
            if (depot.Full is not null)
            {
                return new Json { ["result"] = "too_late" };
            }

            Leave(turn, depot);
        }

        turn.EndTrip(trip);
        return new Json { ["result"] = "cancelled" };
    }

    public static void Leave(Turn turn, Depot depot)
    {
        depot.Raiders.Remove(turn.Player.Id);
        if (!Company.IsWanted(turn, depot))
        {
            // The residents only came along.
            depot.Raiders.Clear();
            depot.Bombs = 0;
        }

        Tell(turn, depot, "leave", ("success_rate", SuccessRate(turn, depot)), ("username", turn.Player.Account.Name));
    }

    public static Json Throw(Turn turn)
    {
        var depot = Gathering(turn);
        Refuse.If(SuccessRate(turn, depot) == 100, "cannot_get_better");
        if (turn.ResidentOf(turn.Player) is null)
        {
            turn.Player.Bag.Use(E_ItemType.item_tnt_depot_bomb);
        }

        depot.Bombs++;
        Tell(turn, depot, "tnt", ("success_rate", SuccessRate(turn, depot)), ("username", turn.Player.Account.Name));
        return new Json();
    }

    public static Json React(Turn turn)
    {
        var depot = turn.Port.RaidOf(turn.Player) ?? throw new Refusal("no_raid");
        Tell(turn, depot, "chat", ("username", turn.Player.Account.Name), ("emoji", turn.One<E_DepotEmojiType>("emoji")));
        return new Json();
    }

    /// <summary>Each raider gets what is due to him in a turn of his own, whether he is there or not.</summary>
    public static Json Finish(Turn turn)
    {
        if (turn.Player.Record.Trip is not { } trip || OwnRaid(turn) is not { Full: not null } depot)
        {
            return new Json();
        }

        turn.EndTrip(trip);
        turn.Player.Record.IsRaidWon = depot.IsWon;
        var result = new Json { ["action"] = "result" };
        if (depot.IsWon)
        {
            result.Add(new Json { ["result"] = "success", ["content"] = turn.Give(turn.Economy.Chests.Open($"{depot.Type}", turn.Chance)) });
            turn.Happened(Deed.depot, $"{depot.Type}"["depot_".Length..]);
        }
        else
        {
            result.Add(Jail.Enter(turn, turn.Economy.Crimes.Depots[depot.Type].Jail));
        }

        Talk.React(turn, depot.IsWon ? "raid_won" : "raid_lost", turn.Player);
        turn.Push([turn.Player.Id], "crime_depot_update", result);
        return new Json();
    }

    /// <summary>The one for which the player has come, until it is over.</summary>
    public static Depot? OwnRaid(Turn turn) =>
        turn.Port.RaidOf(turn.Player) is { } depot && depot.Place == turn.Player.Record.Trip?.Target ? depot : null;

    public static Depot Gathering(Turn turn) =>
        turn.Port.RaidOf(turn.Player) is { Full: null } depot ? depot : throw new Refusal("no_raid");

    private static void Begin(Turn turn, Depot depot)
    {
        (depot.Full, depot.IsWon) = (turn.Now, turn.Chance.Hits(SuccessRate(turn, depot)));
        turn.Push(depot.Raiders, "crime_depot_update", new Json { ["action"] = "full", ["success_rate"] = SuccessRate(turn, depot) });
        foreach (var raider in depot.Raiders.Select(turn.PlayerWith).Where(raider => turn.ResidentOf(raider) is null))
        {
            turn.Wake(raider, End, Attack);
        }

        Company.Comment(turn, depot);
    }

    /// <summary>The one who asks knows it already.</summary>
    private static void Tell(Turn turn, Depot depot, string action, params ReadOnlySpan<(string Name, Value Value)> members)
    {
        var message = new Json { ["action"] = action };
        foreach (var (name, value) in members)
        {
            message[name] = value;
        }

        turn.Push(depot.Raiders.Where(raider => raider != turn.Player.Id), "crime_depot_update", message);
    }

    private static int SuccessRate(Turn turn, Depot depot)
    {
        var kind = turn.Economy.Crimes.Depots[depot.Type];
        return Math.Min(100, kind.Success + kind.Each * depot.Raiders.Count + DepotKind.ByTnt * depot.Bombs);
    }
}
