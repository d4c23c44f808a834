using static Velmora.E_DepotEmojiType;

namespace Velmora.Server.Crimes.Depots;

/// <summary>
/// Residents who help a player to raid a depot. Other players come first: a resident only takes a place that is still free.
/// </summary>
internal static class Company
{
    public const string Join = "resident_joins_raid";
    public const string Leave = "resident_leaves_raid";

    private const int PercentWithBomb = 25;
    private const int PercentWithoutPatience = 8;
    private const int PercentWithOpinion = 65;

    private static readonly E_DepotEmojiType[] Glad = [emoji_happy, emoji_glasses, emoji_stareyes, emoji_moneyface];
    private static readonly E_DepotEmojiType[] Sad = [emoji_mad, emoji_crying, emoji_sleeping];

    /// <summary>Somebody real is there.</summary>
    public static bool IsWanted(Turn turn, Depot depot) =>
        depot.Raiders.Exists(raider => turn.ResidentOf(turn.PlayerWith(raider)) is null);

    /// <summary>One is on the way at a time.</summary>
    public static void Invite(Turn turn, Depot depot)
    {
        if (depot.Full is not null || depot.Company > turn.Now)
        {
            return;
        }

        // If all are asleep, somebody gets up for it.
        var awake = turn.ResidentsOnline().Where(IsFree).ToList();
        var all = awake.Count > 0 ? awake : turn.Get<Town>(0).Tenants.Values.Select(turn.PlayerWith).Where(IsFree).ToList();
        var rhythm = turn.Economy.Town.Rhythms["raid"];
        var wait = (depot.Raiders.Count > 1 ? rhythm.Next : rhythm.First) * (0.6 + 0.8 * turn.Chance.NextDouble());
        depot.Company = turn.Now + wait;
        turn.Plan(turn.Chance.Draw(all), wait, Join, ("location", depot.Place));

        bool IsFree(Player resident) => turn.Port.RaidOf(resident) is null;
    }

    public static Json Enter(Turn turn)
    {
        var depot = turn.Port.At(turn.One<E_CrimeBuildingType>("location"));
        Refuse.Unless(IsWanted(turn, depot), "nobody_there");
        depot.Company = turn.Now;
        Raid.Join(turn, depot);
        Invite(turn, depot);
        if (turn.Chance.Hits(PercentWithBomb))
        {
            turn.Plan(turn.Player, Soon(turn), "crime_depot_tnt");
        }
        else if (turn.Chance.Hits(PercentWithoutPatience))
        {
            turn.Plan(turn.Player, Soon(turn), Leave);
        }

        return new Json();
    }

    public static Json GoAway(Turn turn)
    {
        var depot = Raid.Gathering(turn);
        Raid.Leave(turn, depot);
        Invite(turn, depot);
        return new Json();
    }

    /// <summary>Once they see how it has ended.</summary>
    public static void Comment(Turn turn, Depot depot)
    {
        foreach (var resident in depot.Raiders.Select(turn.PlayerWith).Where(raider => turn.ResidentOf(raider) is not null))
        {
            if (turn.Chance.Hits(PercentWithOpinion))
            {
                var emoji = turn.Chance.Draw(depot.IsWon ? Glad : Sad);
                turn.Plan(resident, Raid.Attack + Soon(turn), "crime_depot_chat", ("emoji", emoji));
            }
        }
    }

    private static TimeSpan Soon(Turn turn) => TimeSpan.FromSeconds(2 + 6 * turn.Chance.NextDouble());
}
