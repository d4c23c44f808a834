namespace Velmora.Server.Crimes;

internal static class CrimesFeature
{
    public static readonly Feature Feature = new()
    {
        Requests =
        [
            new("user_crimes", DescribeMap),
            new("crime_info", Robberies.Explain),
            new("crime_loot", Robberies.ListLoot),
            new("crime_prepare", Flights.Prepare),
            new("crime_travel_instant", Flights.FinishForGold, Gold),
            new("crime_travel_pass", Flights.FinishWithPass),
            new("crime_travel_cancel", Flights.Cancel),
            new("crime_perform", Robberies.Perform),
            new("crime_recover_instant", Robberies.RecoverForGold, Gold),
            new("crime_recover_pass", Robberies.RecoverWithToken),
            new("jail_leave_instant", Jail.LeaveForGold, Gold),
            new("jail_leave_pass", Jail.LeaveWithToken),
            new("jail_leave_prepare", Jail.OfferFavour),
            new("jail_leave_free", Jail.LeaveFree),
            new("jail_count", Jail.Count),
            new("crime_depot_attack", Raid.Enter),
            new("crime_depot_cancel", Raid.Cancel),
            new("crime_depot_tnt", Raid.Throw),
            new("crime_depot_chat", Raid.React),
            new("crime_depot_timers", _ => new Json(), CorvanePower, BossCoins),
            new("job_overview", Deliveries.Describe) { CanBeAskedAgain = true },
            new("job_deliver", Deliveries.Deliver, Gold, Cash, Weed, Concrete, Steel),
            new("job_reject", Deliveries.Reject),
            new("job_buy_off", Deliveries.BuyOff, Gold),
            new("job_box_collect", JobBox.Open, Concrete, Steel),
            new("job_box_instant", JobBox.WakeUp, Gold),
            new(Flights.Arrive, Flights.TellArrival) { By = Asker.Clock },
            new(Jail.Free, Jail.EndTime) { By = Asker.Clock },
            new(Raid.Appear, Raid.Spawn) { By = Asker.Clock },
            new(Raid.End, Raid.Finish) { By = Asker.Clock },
            new(Company.Join, Company.Enter) { By = Asker.Clock },
            new(Company.Leave, Company.GoAway) { By = Asker.Clock },
        ],
        UserData = turn => turn.DescribeJobBox().Add(new Json
        {
            ["depot_unlocking"] = 1, ["job_completed"] = turn.FinishedJobs() > 0 ? 1 : 0,
            ["travel_time_left"] = turn.Player.Record.Trip?.Arrival ?? Countdown.None,
        }),
        Watch = Robberies.TellOpenPlaces,
        Begin = PlaceFirstDepot,
    };

    private static Json DescribeMap(Turn turn)
    {
        var port = turn.Port;
        Flights.ForgetLostDepot(turn);
        return new Json
        {
            ["user"] = Flights.Describe(turn),
            ["locations"] =
            [
                .. turn.Economy.Crimes.Places.Values.Select(place => Robberies.DescribePlace(turn, place)),
                .. port.Standing.Union(Raid.OwnRaid(turn) is { } own ? [own] : []).Select(Raid.Describe),
            ],
        };
    }

    private static void PlaceFirstDepot(Turn turn)
    {
        if (turn.Port.Depots.Count == 0)
        {
            Raid.Spawn(turn);
        }
    }
}
