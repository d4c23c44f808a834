namespace Velmora.Server.Social;

/// <summary>What everybody may know of a player.</summary>
internal static class Profile
{
    /// <summary>Somebody else's, or without a name the player's own.</summary>
    public static Json Show(Turn turn)
    {
        var player = turn.Has("username") ? turn.PlayerNamed(turn.Text("username")) : turn.Player;
        if (player.Id == turn.Player.Id)
        {
            turn.Happened(Deed.player_profile);
        }

        // Of a clan it says more than other lists do.
        var account = player.Account;
        return new Json
        {
            ["username"] = account.Name,
            ["clan"] = DescribeClan(turn, player),
            ["avatar"] = account.Avatar,
            ["background"] = account.Background,
            ["country"] = account.Country,
            ["last_seen"] = turn.IsOnline(player) || player.Id == turn.Player.Id ? TimeSpan.Zero : turn.Now - account.LastSeen,
            ["trophies"] = account.Trophies,
            ["trophies_record"] = Math.Max(account.Trophies, account.BestTrophies),
            ["vip"] = player.Id == turn.Player.Id ? account.VipLevel : account.ShownVipLevel,
            ["corvane_power"] = turn.PowerOf(player),
            ["clan_leagues_won"] = player.Deeds["win_league_clan"],
        }.Add(turn.ResidentOf(player) is { } resident ? DescribeResident(turn, resident) : DescribeDeeds(turn, player));
    }

    private static Json DescribeClan(Turn turn, Player player)
    {
        if (player.Account.Clan is not { } id)
        {
            return new Json { ["clan"] = "", ["role"] = "", ["buttons"] = [] };
        }

        var clan = turn.Get<Clan>(id);
        return new Json
        {
            ["clan"] = clan.Name,
            ["role"] = Membership.RoleOf(turn, player),
            ["join_time"] = turn.Now - clan.Joined.GetValueOrDefault(player.Id, turn.Now),
            ["emblem_pattern"] = clan.Pattern,
            ["emblem_symbol"] = clan.Symbol,
            ["buttons"] = [.. Ranks.PowersOver(clan, turn.Player.Id, player.Id).Select(power => (Value)power)],
        };
    }

    private static Json DescribeDeeds(Turn turn, Player player)
    {
        var (deeds, gang, tables) = (player.Deeds, player.Gang, turn.Economy.Bosses);
        var strongest = gang.Bosses.Keys.OrderByDescending(boss => tables.Growth.PowerOf(tables.Bosses[boss], gang.Bosses[boss].Level));
        return new Json
        {
            ["strongest_bosses"] = [.. strongest.Take(2).Select(boss => Describe(tables.Bosses[boss]))],
            ["campaign_progress"] = DescribeCampaign(player.Journey.StagesWon),
            ["headquarter"] = player.City.HighestLevel(E_EmpireBuildingType.headquarter),
            ["crimes_completed"] = deeds["crime"],
            ["jobs_completed"] = deeds["job_complete"],
            ["depots_looted"] = deeds["depot"],
            ["pvp_wins"] = deeds["pvp_duel"],
            ["pvp_current"] = player.Duels.WonInARow,
            ["pvp_streak"] = Enumerable.Range(1, 100).LastOrDefault(wins => deeds[$"pvp_duel_{wins}"] > 0),
            ["quests_completed"] = deeds["complete_quest"],
            ["unique_bosses"] = gang.Bosses.Count,
            ["unique_weapons"] = gang.Weapons.Count,
            ["researches_completed"] = player.Knowledge.Done.Count,
            ["respect"] = turn.RespectFor(player),
        };
    }

    private static Json DescribeResident(Turn turn, Resident resident)
    {
        // A row grows with each victory, up to the record, and begins anew.
        var wins = resident[Milestone.wins];
        var record = (int)Math.Log(1 + wins, 1.5);
        return new Json
        {
            ["strongest_bosses"] = [.. BossesOf(turn, resident).Select(Describe)],
            ["campaign_progress"] = DescribeCampaign(resident[Milestone.stages]),
            ["headquarter"] = resident[Milestone.headquarter],
            ["crimes_completed"] = resident[Milestone.crimes],
            ["jobs_completed"] = resident[Milestone.jobs],
            ["depots_looted"] = resident[Milestone.depots],
            ["pvp_wins"] = wins,
            ["pvp_current"] = wins % (record + 1),
            ["pvp_streak"] = record,
            ["quests_completed"] = resident[Milestone.quests],
            ["unique_bosses"] = resident[Milestone.bosses],
            ["unique_weapons"] = resident[Milestone.weapons],
            ["researches_completed"] = resident[Milestone.researches],
            ["respect"] = resident[Milestone.respect],
        };
    }

    /// <summary>Two favourites. The further somebody is, the rarer they are.</summary>
    private static IEnumerable<FighterKind<E_BossType>> BossesOf(Turn turn, Resident resident)
    {
        var rarest = (E_RarityType)Math.Min((int)E_RarityType.rarity_legendary, 2 + (resident[Milestone.headquarter] / 5));
        return turn.Economy.Bosses.Bosses.Values
            .Where(boss => boss.Found is BossOrigin.anywhere && boss.Rarity <= rarest)
            .OrderByDescending(boss => boss.Rarity)
            .ThenBy(boss => resident.Luck.In(boss.Name).Share)
            .Take(2);
    }

    private static Json Describe(FighterKind<E_BossType> boss) => new()
    {
        ["name"] = boss.Name,
        ["color"] = boss.Color,
        ["rarity"] = (int)boss.Rarity,
    };

    /// <summary>The stage at which somebody is; who has won all stays at the last.</summary>
    private static Value DescribeCampaign(int stagesWon)
    {
        var (area, stage) = Math.DivRem(Math.Min(stagesWon, Stage.InAll - 1), Stage.InArea);
        return [new Json { ["location"] = "las_vegas", ["area"] = area + 1, ["level"] = stage + 1 }];
    }
}
