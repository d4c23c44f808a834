namespace Velmora.Server.Residents;

/// <summary>Residents help the members of their clan to build, and need a hand themselves.</summary>
internal static class HelpingHands
{
    public const string Help = "residents_help_clan", AskForHelp = "residents_ask_clan";

    /// <summary>How long somebody has just come in before the first one asks.</summary>
    private static readonly TimeSpan Greeting = TimeSpan.FromMinutes(1);

    public static void Watch(Turn turn, Happening happening)
    {
        if (happening.Deed is Deed.clan_join_create)
        {
            WakeUp(turn, happening.Who);
        }
        else if (happening.Deed is Deed.assembly_request && happening.Who.Account.Clan is { } id)
        {
            // Real members have some time to be the first.
            turn.Wake(Help, turn.Economy.Town.Rhythms["help"].First, id);
        }
    }

    /// <summary>Looks which hands players still wait for, also those that should have come while the game was closed.</summary>
    public static Json GoOn(Turn turn)
    {
        var (clan, rhythm) = (turn.Get<Clan>(turn.About), turn.Economy.Town.Rhythms["help"]);
        var waiting = Helping.Open(turn, clan).Where(request => turn.PlayerWith(request.Player).Account.Home is null).ToList();
        foreach (var request in waiting)
        {
            var due = 1 + (int)((turn.Now - request.Asked - rhythm.First) / rhythm.Next);
            var helpers = clan.Members.Keys
                .Where(one => turn.PlayerWith(one).Account.Home is not null && !request.Helpers.Contains(one))
                .OrderBy(_ => turn.Chance.Next()).Take(due - request.Helpers.Count);
            foreach (var helper in helpers)
            {
                turn.Ask(turn.PlayerWith(helper), "assembly_point_help", ("request_id", request.Id));
            }
        }

        if (waiting.Count > 0)
        {
            turn.Wake(Help, rhythm.Next, turn.About);
        }

        return new Json();
    }

    /// <summary>A player has come into the game, or into a clan.</summary>
    public static void WakeUp(Turn turn, Player player)
    {
        if (player.Account.Clan is { } id)
        {
            var wait = turn.Get<Clan>(id).NextHelp - turn.Now;
            turn.Wake(AskForHelp, wait > Greeting ? wait : Greeting, id);
        }
    }

    /// <summary>As long as there is a player who could help.</summary>
    public static Json Ask(Turn turn)
    {
        var clan = turn.Get<Clan>(turn.About);
        var members = clan.Members.Keys.Select(turn.PlayerWith).ToLookup(member => member.Account.Home is null);
        if (!members[true].Any(turn.IsOnline))
        {
            return new Json();
        }

        var open = Helping.Open(turn, clan).Select(request => request.Player).ToHashSet();
        if (members[false].Where(member => !open.Contains(member.Id)).ToList() is { Count: > 0 } askers)
        {
            var asker = turn.Chance.Draw(askers);
            var building = turn.Chance.Draw(asker.City.Buildings, one => turn.KindOf(one).After(one.Level)?.Time.TotalMinutes ?? 0);
            var next = turn.KindOf(building).After(building.Level)!;
            var most = turn.Economy.Buildings[E_EmpireBuildingType.assembly_point].At(1)![Yield.timer_helps];
            Helping.Add(turn, turn.About, new HelpRequest(
                ++clan.LastHelpId, asker.Id, Building: 0, building.Type, next.Number, most, turn.Now, turn.Now + next.Time));
        }

        var pause = turn.Economy.Town.Rhythms["help_wanted"].Pause * (0.5 + turn.Chance.NextDouble());
        clan.NextHelp = turn.Now + pause;
        turn.Wake(AskForHelp, pause, turn.About);
        return new Json();
    }
}
