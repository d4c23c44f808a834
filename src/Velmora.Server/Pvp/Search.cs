using Velmora.Data;

namespace Velmora.Server.Pvp;

/// <summary>Finds somebody worth fighting.</summary>
internal static class Search
{
    private const int Looked = 60, Remembered = 8;

    public static Json Find(Turn turn)
    {
        var (player, duels) = (turn.Player, turn.Player.Duels);
        var league = turn.Economy.Pvp.LeagueAt(player.Account.Trophies);
        if (turn.Has("skip"))
        {
            player.Purse.Pay(Cash, league.SkipCash);
        }

        var avenged = turn.Has("revenge_id") ? duels.Log.Find(duel => $"{duel.Id}" == turn.Text("revenge_id")) : null;
        Refuse.If(turn.Has("revenge_id") && !turn.CanAvenge(avenged), "no_opponent_found");
        var other = avenged is not null ? turn.PlayerWith(avenged.Other) : (turn.Has("skip") ? null : StillThere(turn)) ?? Choose(turn);
        Refuse.If(other is null || turn.DefendersOf(other).Count == 0, "no_opponent_found");
        duels.Found = new Target(other.Id, other.Account.Trophies, avenged?.Id);
        duels.Offered = avenged is null ? other.Id : duels.Offered;
        duels.Met = [.. duels.Met.Except([other.Id]).Append(other.Id).TakeLast(Remembered)];
        return Describe(turn, other, league);
    }

    private static Json Describe(Turn turn, Player other, League league)
    {
        var (pvp, own, theirs) = (turn.Economy.Pvp, turn.Player.Account.Trophies, other.Account.Trophies);
        var team = turn.DefendersOf(other);
        var loot = new Json { ["trophies"] = [pvp.TrophiesFor(true, own, theirs), Math.Min(own, -pvp.TrophiesFor(false, own, theirs))] };
        foreach (var (item, amount) in league.Loot)
        {
            loot[WireWords.NameOf(item)] = turn.Worth(amount);
        }

        return turn.Name(other).Add(new Json
        {
            ["trophies"] = theirs,
            ["corvane_power"] = team.Sum(unit => unit.CorvanePower),
            ["skip_cost"] = league.SkipCash,
            ["bosses"] =
            [
                .. team.Select(unit => unit.Boss!).OrderByDescending(boss => boss.rarity).ThenByDescending(boss => boss.CorvanePower)
                    .Select(boss => (Value)new Json { ["name"] = boss.name, ["rarity"] = boss.rarity, ["color"] = boss.color }),
            ],
            ["loot"] = loot,
            ["error"] = "",
        });
    }

    /// <summary>The one who was offered already, if he can be attacked.</summary>
    private static Player? StillThere(Turn turn) =>
        turn.Player.Duels.Offered is { } id && turn.PlayerWith(id) is var other && IsWorthIt(turn, other) ? other : null;

    /// <summary>Somebody with about as many trophies who wasn't offered lately. If there is nobody, those who are nearest will do.</summary>
    private static Player? Choose(Turn turn)
    {
        var (own, duels) = (turn.Player.Account.Trophies, turn.Player.Duels);
        var found = turn.Near(Account.ByTrophies, own, Looked).Select(turn.PlayerWith).Where(other => IsWorthIt(turn, other)).ToList();
        var near = found.FindAll(other => Math.Abs(other.Account.Trophies - own) <= turn.Economy.Pvp.Rules[BattleRule.TrophiesApart]);
        var choices = near.FindAll(other => !duels.Met.Contains(other.Id));
        return choices.Count > 0 ? turn.Chance.Draw(choices) : near.Concat(found).MinBy(other => duels.Met.LastIndexOf(other.Id));
    }

    private static bool IsWorthIt(Turn turn, Player other)
    {
        if (other.Id == turn.Player.Id || turn.ObstacleTo(other) is not null)
        {
            return false;
        }

        if (other.Account.Home is not null)
        {
            return true;
        }

        // Residents are as strong as their trophies say. Of real players those are offered who are.
        var (pvp, team) = (turn.Economy.Pvp, turn.DefendersOf(other));
        return team.Count > 0 && Defenders.StrengthOf(team) / pvp.StrengthAt(turn.Player.Account.Trophies) * 100 is var share
            && share >= pvp.Rules[BattleRule.OpponentWeakest] && share <= pvp.Rules[BattleRule.OpponentStrongest];
    }
}
