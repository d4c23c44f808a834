namespace Velmora.Server.Crimes;

/// <summary>The ways of the helicopter.</summary>
internal static class Flights
{
    /// <summary>Its alarm: the helicopter should be there.</summary>
    public const string Arrive = "crime_flight_ends";

    /// <summary>The client needs to know where its player is after whatever has happened.</summary>
    public static Json Describe(Turn turn)
    {
        var record = turn.Player.Record;
        if (record.Trip is { } trip)
        {
            return new Json
            {
                ["travel_location"] = trip.Target,
                ["travel_from"] = record.Position.ToValue(),
                ["travel_to"] = trip.To.ToValue(),
                ["travel_time"] = trip.Way,
                ["travel_time_left"] = trip.Arrival,
            };
        }

        var place = new Json { ["position"] = record.Position.ToValue() };
        if (record.IsInJail(turn.Now))
        {
            place["jail_time"] = record.Jail;
        }

        return place;
    }

    public static Json Prepare(Turn turn)
    {
        var (record, target) = (turn.Player.Record, turn.One<E_CrimeBuildingType>("location"));
        Refuse.If(record.IsInJail(turn.Now), "in_jail");
        Refuse.If(record.Trip is not null, "already_on_a_trip");
        if (target.IsDepot())
        {
            turn.Port.At(target);
        }
        else
        {
            var place = Robberies.OpenPlace(turn, target);
            Refuse.Unless(record.At(place.Type).Recovery is var recovery && (!recovery.IsSet || recovery.IsOver(turn.Now)), "still_shut");
        }

        var way = turn.TimeTo(target);
        (record.Trip, record.IsRaidWon) = (new Trip(target, turn.CellOf(target), way, turn.In(way)), null);
        turn.Wake(turn.Player, Arrive, way);
        return Describe(turn);
    }

    /// <summary>To a depot it costs nothing: the others are waiting. A newcomer's first flight is a present, too.</summary>
    public static Json FinishForGold(Turn turn)
    {
        var trip = FlightOf(turn);
        var isFirst = turn.Player.Lessons.HasGuide && turn.Player.Record.Places.Count == 0;
        if (!trip.Target.IsDepot() && !isFirst)
        {
            turn.PayToFinish(trip.Arrival);
        }

        return Finish(turn, trip);
    }

    public static Json FinishWithPass(Turn turn)
    {
        var trip = FlightOf(turn);
        turn.Player.Bag.Use(E_ItemType.item_instant_fly_pass);
        return Finish(turn, trip);
    }

    /// <summary>It stays where it is.</summary>
    public static Json Cancel(Turn turn)
    {
        TurnBack(turn, FlightOf(turn));
        return new Json();
    }

    /// <summary>Others have emptied it meanwhile, or it has closed: whoever is on the way turns back from there.</summary>
    public static void ForgetLostDepot(Turn turn)
    {
        turn.Port.Clear(turn.Now);
        if (turn.Player.Record.Trip is { } trip && trip.Target.IsDepot() && Raid.OwnRaid(turn) is null
            && turn.Port.Standing.All(depot => depot.Place != trip.Target))
        {
            TurnBack(turn, trip);
        }
    }

    /// <summary>Somebody who looks elsewhere hears that there is something to do.</summary>
    public static Json TellArrival(Turn turn)
    {
        if (turn.Player.Record.Trip?.Arrival.IsOver(turn.Now) is true)
        {
            turn.ShowBadge(E_NotificationZoneType.crime_ready);
        }

        return new Json();
    }

    private static void TurnBack(Turn turn, Trip trip)
    {
        var record = turn.Player.Record;
        (record.Position, record.Trip) = (record.Position.Towards(trip.To, trip.ShareBehind(turn.Now)), null);
        turn.Player.Presence.Missed.Remove(E_NotificationZoneType.crime_ready);
    }

    private static Json Finish(Turn turn, Trip trip)
    {
        turn.Player.Record.Trip = trip with { Arrival = turn.In(TimeSpan.Zero) };
        return new Json();
    }

    private static Trip FlightOf(Turn turn)
    {
        var trip = turn.Player.Record.Trip;
        Refuse.If(trip is null || !trip.Arrival.IsRunning(turn.Now), "not_flying");
        return trip;
    }

    extension(Turn turn)
    {
        public Port Port => turn.Get<Port>(0);

        public Cell CellOf(E_CrimeBuildingType place) =>
            place.IsDepot() ? PortPlan.YardOf(place) : (turn.Economy.Crimes.Places[place].X, turn.Economy.Crimes.Places[place].Y);

        /// <summary>In whole seconds, as the client counts.</summary>
        public TimeSpan TimeTo(E_CrimeBuildingType place)
        {
            var speed = 1 + turn.Economy.VipLevels[turn.Player.Account.VipLevel].Benefits["helicopter_speed"] / 100.0;
            var way = turn.Player.Record.Position.DistanceTo(turn.CellOf(place));
            return TimeSpan.FromSeconds(Math.Ceiling((turn.Economy.Waits[Wait.FlightPerCell] * way / speed).TotalSeconds));
        }

        /// <summary>Refuses unless the helicopter has arrived.</summary>
        public Trip ArrivedTrip()
        {
            var trip = turn.Player.Record.Trip;
            Refuse.If(trip is null || !trip.Arrival.IsOver(turn.Now), "not_there_yet");
            return trip;
        }

        /// <summary>Whatever the trip was for is done.</summary>
        public void EndTrip(Trip trip)
        {
            (turn.Player.Record.Position, turn.Player.Record.Trip) = (trip.To, null);
            if (trip.Way > TimeSpan.Zero)
            {
                turn.Happened(Deed.fly_helicopter);
            }
        }
    }
}
