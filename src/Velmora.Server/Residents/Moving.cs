namespace Velmora.Server.Residents;

/// <summary>Keeps the residents' accounts as far as they are, lets people move in and out, and fills their clans.</summary>
internal static class Moving
{
    public const string LookAround = "residents_look_around";

    private const int FirstDayWithBoughtPortrait = 12;
    private const int FirstVipWithPortrait = 8;

    private static readonly TimeSpan Pause = TimeSpan.FromMinutes(10);

    /// <summary>
    /// As long as a player is there. Nothing has to be made up for: after a year without one it takes as long as after
    /// an hour.
    /// </summary>
    public static Json GoOn(Turn turn)
    {
        var town = turn.Get<Town>(0);
        if (turn.Now - town.Looked >= Pause)
        {
            BringUpToDate(turn, town);
        }

        if (turn.Online!.All.Any() || turn.HasPlayer)
        {
            turn.Wake(LookAround, Pause);
        }

        return new Json();
    }

    private static void BringUpToDate(Turn turn, Town town)
    {
        town.Looked = turn.Now;
        var isNew = town.Tenants.Count == 0;
        if (isNew)
        {
            var monday = turn.Today.AddDays(-((int)turn.Today.DayOfWeek + 6) % 7);
            (town.Seed, town.Founded) = (turn.Chance.Next(), turn.MomentOf(monday));
        }

        foreach (var clan in turn.Economy.Town.Clans.Where(clan => !town.Clans.ContainsKey(clan.Name)))
        {
            town.Clans[clan.Name] = Found(turn, clan);
        }

        MoveIn(turn, town);
        FillClans(turn, town, isNew);
    }

    private static long Found(Turn turn, ResidentClan row)
    {
        var id = turn.NewId();
        var clan = turn.Get<Clan>(id);
        var name = row.Name.Replace('_', ' ');
        clan.Name = turn.Find<Clan>(name) is null ? name : name + " 2";
        (clan.Description, clan.Featured) = turn.Economy.Town.Talk.DescribeClan(row.Name);
        (clan.Type, clan.RequiredTrophies) = (row.Type, row.Trophies);
        (clan.Pattern, clan.Symbol, clan.Language, clan.Medals) = (row.Pattern, row.Symbol, row.Language, row.Medals);
        return id;
    }

    private static void MoveIn(Turn turn, Town town)
    {
        var plan = turn.Economy.Town;
        var names = new HashSet<string>(StringComparer.OrdinalIgnoreCase);
        var homes = plan.Flats.Values.ToDictionary(
            flat => flat.Name, flat => Resident.HomeAt(flat, town.LuckOf(flat.Name), town.DaysUntil(turn.Now)));
        foreach (var (flat, tenant) in town.Tenants.ToList())
        {
            if (turn.PlayerWith(tenant) is var old && old.Account.Home != homes.GetValueOrDefault(flat))
            {
                Membership.Leave(turn, old);
                town.Tenants.Remove(flat);
            }
        }

        foreach (var (flat, home) in homes)
        {
            var resident = turn.ResidentAt(home);
            if (!town.Tenants.TryGetValue(flat, out var tenant))
            {
                town.Tenants[flat] = tenant = Register(turn, resident, names);
            }

            var (account, seen) = (turn.PlayerWith(tenant).Account, town.Founded.AddDays(resident.LastMoment));
            if (account.LastSeen != seen)
            {
                account.LastSeen = seen;
                Update(account, resident);
            }
        }
    }

    private static long Register(Turn turn, Resident resident, HashSet<string> names)
    {
        var player = turn.PlayerWith(turn.NewId());
        var tries = 0;
        do
        {
            player.Account.Name = tries == 0 && resident.Regular is { } regular
                ? regular.Name
                : turn.Economy.Town.NameFor(resident.Country.Language, resident.Luck.In(1000 + tries));
            tries++;
        }
        while (!names.Add(player.Account.Name) || turn.Find<Account>(player.Account.Name) is not null);
        (player.Account.Home, player.Account.Country) = (resident.Home, resident.Country.Name);
        if (resident.Country.Name is "home")
        {
            player.Account.Country = turn.Settings.Country;
        }

        player.Account.Language = resident.Country.Language;
        if (resident.Regular is { } known)
        {
            Membership.Enter(turn, turn.Get<Town>(0).Clans[known.Clan], player, known.Role);
            turn.Get<Clan>(turn.Get<Town>(0).Clans[known.Clan]).Joined[player.Id] = turn.Now.AddDays(-resident.Progress);
        }

        return player.Id;
    }

    private static void Update(Account account, Resident resident)
    {
        (account.Trophies, account.Power) = (resident[Milestone.trophies], resident[Milestone.power]);
        account.VipLevel = resident[Milestone.vip];
        (account.Avatar, account.Background) = resident.Regular is { } regular
            ? (regular.Avatar, regular.Background)
            : PortraitOf(resident);
    }

    private static (int Avatar, int Background) PortraitOf(Resident resident)
    {
        var luck = resident.Luck.In(6);
        return resident.Progress < FirstDayWithBoughtPortrait || luck.Share > 0.25
            ? (1 + (int)(luck.In(1).Share * 18), 1)
            : resident[Milestone.vip] >= FirstVipWithPortrait
            ? (101 + (int)(luck.In(1).Share * 17), 101 + (int)(luck.In(2).Share * 17))
            : (19 + (int)(luck.In(1).Share * 15), 2 + (int)(luck.In(2).Share * 14));
    }

    /// <summary>Everybody joins a clan that suits. At first all come at once, later one after the other.</summary>
    private static void FillClans(Turn turn, Town town, bool isNew)
    {
        var free = town.Tenants.Values.Select(turn.PlayerWith).Where(player => player.Account.Clan is null).ToList();
        foreach (var row in turn.Economy.Town.Clans.Reverse())
        {
            // The last clans ask for most, so they choose first.
            var (id, members) = (town.Clans[row.Name], turn.Get<Clan>(town.Clans[row.Name]).Members);
            var residents = members.Keys.Count(one => turn.PlayerWith(one).Account.Home is not null);
            var missing = Math.Min(row.Members - residents, ClanRules.MOST_MEMBERS - members.Count);
            var joining = free
                .Where(one => one.Account.Trophies >= row.Trophies && row.Welcomes.Contains(turn.ResidentOf(one)!.Habit.Name))
                .OrderBy(one => turn.ResidentOf(one)!.Luck.In(row.Name).Share)
                .Take(isNew ? missing : Math.Min(missing, 1)).ToList();
            free.RemoveAll(joining.Contains);
            joining.ForEach(one => Membership.Enter(turn, id, one));
            joining.FindAll(_ => isNew).ForEach(one => turn.Get<Clan>(id).Joined[one.Id] = turn.Now.AddDays(-turn.ResidentOf(one)!.Progress));
            joining.FindAll(_ => !isNew).ForEach(one => Chat.Announce(turn, id, "clan_joined", one, members.Keys));
        }
    }
}
