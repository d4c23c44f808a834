using Velmora.Server.Crimes;
using Velmora.Server.Crimes.Jobs;
using Velmora.Server.Guidance;
using Velmora.Server.Inventory;
using Velmora.Server.Power;
using Velmora.Server.Tables;
using Velmora.Server.Turns;
using static Velmora.E_ItemType;

namespace Velmora.Balancing.Parts;

/// <summary>Flies about, robs what is open and raids depots.</summary>
internal sealed class Crimes(Life life) : Part(life)
{
    private const int MostLevel = 100, MostBombs = 3, PassesToKeep = 3;

    /// <summary>To a depot, about.</summary>
    private const double CellsToDepot = 45;

    private static readonly TimeSpan Little = TimeSpan.FromMinutes(2), LongInJail = TimeSpan.FromMinutes(3);

    private readonly Dictionary<E_CrimeBuildingType, (int Level, int Crimes, DateTime Opens)> _places = [];
    private readonly Dictionary<E_LootDepotType, DateTime> _depots = [];
    private (double X, double Y) _position;
    private (CrimePlace? Place, DepotKind? Depot, DateTime Arrives)? _trip;
    private DateTime _free, _nextDepot;

    /// <summary>The places whose things somebody has ordered.</summary>
    public HashSet<E_CrimeBuildingType> Wanted { get; } = [];

    public IReadOnlyDictionary<E_CrimeBuildingType, int> Levels => _places.ToDictionary(place => place.Key, place => place.Value.Level);

    public override void Play(Turn turn)
    {
        LetDepotsAppear(turn);
        if (_trip is { } trip && trip.Arrives <= turn.Now)
        {
            _trip = null;
            turn.Happened(Deed.fly_helicopter);
            if (trip.Place is { } place)
            {
                Rob(turn, place);
            }
            else
            {
                Raid(turn, trip.Depot!);
            }
        }

        if (_free - turn.Now > LongInJail && turn.Player.CountOf(item_free_jail_token) > 0)
        {
            turn.Player.Pay(item_free_jail_token, 1);
            _free = turn.Now;
        }

        if (_trip is null && _free <= turn.Now)
        {
            SetOff(turn);
        }
    }

    private void LetDepotsAppear(Turn turn)
    {
        for (_nextDepot = _nextDepot == default ? turn.Now : _nextDepot; _nextDepot <= turn.Now; _nextDepot += turn.Economy.Waits[Wait.DepotAppears])
        {
            var depot = turn.Chance.Draw(turn.Economy.Crimes.Depots.Values, depot => depot.Weight);
            _depots[depot.Type] = _nextDepot + depot.Stays;
        }
    }

    /// <summary>To a depot if there is one, then to what is ordered, then to the nearest.</summary>
    private void SetOff(Turn turn)
    {
        var (crimes, power) = (turn.Economy.Crimes, turn.PowerOf(turn.Player));
        var depots =
            from depot in _depots
            where depot.Value > turn.Now.AddMinutes(10)
            select (Place: (CrimePlace?)null, Depot: (DepotKind?)crimes.Depots[depot.Key], Cells: CellsToDepot, Rank: 0);
        var places =
            from place in crimes.Places.Values
            where place.Type is not E_CrimeBuildingType.jail && _places.GetValueOrDefault(place.Type).Opens <= turn.Now
                && place.IsOpenTo(power, turn.Player.Knowledge)
            let cells = double.Hypot(place.X - _position.X, place.Y - _position.Y)
            select (Place: (CrimePlace?)place, Depot: (DepotKind?)null, Cells: cells, Rank: Wanted.Contains(place.Type) ? 1 : 2);
        foreach (var next in depots.Concat(places).OrderBy(next => next.Rank).ThenBy(next => next.Cells).Take(1))
        {
            var speed = 1 + turn.Economy.VipLevels[turn.Player.Account.VipLevel].Benefits["helicopter_speed"] / 100.0;
            var time = turn.Economy.Waits[Wait.FlightPerCell] * next.Cells / speed;
            if (time > Little && time < Life.Left && turn.Player.CountOf(item_instant_fly_pass) > PassesToKeep)
            {
                turn.Player.Pay(item_instant_fly_pass, 1);
                time = TimeSpan.Zero;
            }

            _trip = (next.Place, next.Depot, turn.Now + time);
        }
    }

    private void Rob(Turn turn, CrimePlace place)
    {
        var (tables, isFirst) = (turn.Economy.Crimes, _places.Count == 0);
        var (level, crimes, _) = _places.GetValueOrDefault(place.Type, (1, 0, default));
        var skill = tables.Skills[level];
        _position = (place.X, place.Y);
        _places[place.Type] = (level, crimes, turn.Now + place.Recovery);
        turn.Happened(Deed.crime, $"{place.Type}");
        if (!isFirst && !turn.Chance.Hits(skill.Success - place.Harder))
        {
            GoToJail(turn, skill.Jail);
            return;
        }

        for (var kind = 0; kind < skill.Kinds; kind++)
        {
            turn.Give(tables.Find(place.Type, level, turn.Chance), skill.Pieces);
        }

        (level, crimes) = crimes + 1 >= skill.Crimes ? (Math.Min(MostLevel, level + 1), 0) : (level, crimes + 1);
        _places[place.Type] = (level, crimes, turn.Now + place.Recovery);
    }

    private void Raid(Turn turn, DepotKind depot)
    {
        _depots.Remove(depot.Type);
        var bombs = Math.Min(MostBombs, turn.Player.CountOf(item_tnt_depot_bomb));
        turn.Player.Pay(item_tnt_depot_bomb, bombs);
        if (turn.Chance.Hits(depot.Success + depot.Each * depot.Raiders + DepotKind.ByTnt * bombs))
        {
            turn.Give(turn.Economy.Chests.Open($"{depot.Type}", turn.Chance));
            turn.Happened(Deed.depot, $"{depot.Type}"["depot_".Length..]);
        }
        else
        {
            GoToJail(turn, depot.Jail);
        }
    }

    private void GoToJail(Turn turn, TimeSpan time)
    {
        (_position, _free) = ((0, 0), turn.Now + time);
        turn.Happened(Deed.jail_caught);
        turn.Happened(Deed.jail_left);
    }
}

/// <summary>Delivers what people have ordered.</summary>
internal sealed class Jobs(Life life) : Part(life)
{
    private const int JobsInBox = 5;

    /// <summary>What can't be delivered by then is turned down.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromHours(12);

    private readonly Dictionary<int, (Job? Job, DateTime Next)> _slots = [];
    private int _done, _inBox;
    private DateTime _boxRests;

    public override void Play(Turn turn)
    {
        var tables = turn.Economy.Crimes;
        foreach (var slot in tables.JobSlots.Values.Where(slot => slot.After <= _done))
        {
            var (job, next) = _slots.GetValueOrDefault(slot.Number);
            if (job?.Items.All(item => turn.Player.CountOf(item.Key) >= item.Value) is true)
            {
                Deliver(turn, job);
                (job, next) = (null, turn.Now + slot.Wait);
            }

            var isWanted = job is null ? next <= turn.Now : job.Since < turn.Now - Patience;
            var others = _slots.Values.Select(slot => slot.Job).OfType<Job>();
            _slots[slot.Number] = (isWanted ? tables.Order(_done, others, Life.Crimes.Levels, turn.Now, turn.Chance) : job, next);
        }

        Life.Crimes.Wanted.Clear();
        Life.Crimes.Wanted.UnionWith(_slots.Values.Where(slot => slot.Job is not null).Select(slot => tables.Jobs[slot.Job!.Name].Place));
        if (_inBox >= JobsInBox && _boxRests <= turn.Now)
        {
            (_inBox, _boxRests) = (0, turn.Now + turn.Economy.Waits[Wait.JobBox]);
            turn.Give(turn.Economy.Chests.Open(Chests.JobBox, turn.Chance));
            turn.Happened(Deed.job_box);
        }
    }

    private void Deliver(Turn turn, Job job)
    {
        foreach (var (item, pieces) in job.Items)
        {
            turn.Player.Pay(item, pieces);
        }

        var pay = turn.Economy.Crimes.PayFor(turn, job);
        turn.Give(item_cash, pay);
        turn.Happened(Deed.job_complete);
        turn.Happened(Deed.job_earn_cash, times: pay);
        _done++;
        _inBox = _boxRests <= turn.Now ? Math.Min(JobsInBox, _inBox + 1) : _inBox;
    }
}
