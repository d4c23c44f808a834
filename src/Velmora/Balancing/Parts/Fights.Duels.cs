using Velmora.API.PVP;
using Velmora.Data;
using Velmora.Server.Battles;
using Velmora.Server.Guidance;
using Velmora.Server.Inventory;
using Velmora.Server.Pvp;
using Velmora.Server.Turns;
using static Velmora.E_ItemType;

namespace Velmora.Balancing.Parts;

/// <summary>Fights against other players, and what the leagues bring.</summary>
internal sealed partial class Fights
{
    private const int MostTurns = 3, WinsForChest = 25;

    /// <summary>Before so many fights, opponents only stand there.</summary>
    private const int Lessons = 10;

    private static readonly TimeSpan TurnReturns = TimeSpan.FromHours(1);

    private double _turns = MostTurns;
    private int _duels, _inChest;
    private DateTime _chestRests;

    private double Duel(Turn turn, IReadOnlyList<Pair> team)
    {
        var (theirs, strength) = Search(turn);
        for (var skips = 0; skips < 2 && strength > StrengthOf(turn, team) * 1.02; skips++)
        {
            (theirs, strength) = Search(turn);
        }

        _turns--;
        var (account, pvp) = (turn.Player.Account, turn.Economy.Pvp);
        var league = pvp.LeagueAt(account.Trophies);
        var boosters = Opponents.BoostersIn(league).Select(item => Booster(item));
        var opponent = BattleSide.Fresh(_opponents!.Team(strength, turn.Chance), boosters);
        var isLesson = _duels++ < Lessons;
        var seconds = Fight(turn, team, opponent, battle => isLesson ? () => { } : Mind(turn, battle, E_BattleFighter.Opponent), out var battle);
        var hasWon = battle.Result is E_BattleResult.win;
        Change(turn, pvp.TrophiesFor(hasWon, account.Trophies, theirs));
        if (hasWon)
        {
            turn.Happened(Deed.pvp_attack);
            turn.Happened(Deed.defeat_boss, times: 5);
            turn.Give(league.Loot);
            OpenChestAfterWins(turn, pvp.Chests[$"{league.Type}"]);
        }

        return seconds;
    }

    private void OpenChestAfterWins(Turn turn, WeaponChest chest)
    {
        _inChest += _chestRests <= turn.Now ? 1 : 0;
        if (_inChest >= WinsForChest)
        {
            (_inChest, _chestRests) = (0, turn.Now.AddHours(turn.Economy.Pvp.Rules[BattleRule.ChestRestHours]));
            Open(turn, chest);
            turn.Happened(Deed.pvp_chest);
        }
    }

    private static void Open(Turn turn, WeaponChest chest)
    {
        foreach (var weapon in chest.Draw(turn.Economy.Bosses, turn.Chance))
        {
            turn.Player.Gang.Add(weapon);
        }

        turn.Give(chest.Items);
    }

    private void Change(Turn turn, int trophies)
    {
        var account = turn.Player.Account;
        account.Trophies = Math.Max(0, account.Trophies + trophies);
        Reach($"{turn.Economy.Pvp.LeagueAt(account.Trophies).Type}");
    }

    private static (int Trophies, double Strength) Search(Turn turn)
    {
        var (pvp, chance) = (turn.Economy.Pvp, turn.Chance);
        var (apart, weakest, strongest) = (
            pvp.Rules[BattleRule.TrophiesApart], pvp.Rules[BattleRule.OpponentWeakest], pvp.Rules[BattleRule.OpponentStrongest]);
        var trophies = Math.Max(0, turn.Player.Account.Trophies + chance.Next(-apart, apart + 1));
        return (trophies, pvp.StrengthAt(trophies) * (weakest + (strongest - weakest) * chance.NextDouble()) / 100);
    }

    private static Action Mind(Turn turn, Battle battle, E_BattleFighter side)
    {
        var league = turn.Economy.Pvp.LeagueAt(turn.Player.Account.Trophies).Type;
        return new BattleOpponentAI(battle, side, BattleOpponentAI.ReactionOf(league), turn.Chance).Step;
    }

    /// <summary>Others attack the five strongest while the player is away.</summary>
    private void SufferAttacks(Turn turn)
    {
        var (rules, team) = (turn.Economy.Pvp.Rules, turn.BestTeam(health: 0));
        for (var i = 0; i < (_duels < Lessons || team.Count == 0 ? 0 : rules[BattleRule.AttacksADay]); i++)
        {
            var attacker = BattleSide.Fresh(_opponents!.Team(Search(turn).Strength, turn.Chance), []);
            var defender = BattleSide.Fresh([.. team.Select(turn.Unit)], []);
            var battle = new Battle(attacker, defender, rules[BattleRule.BattleDuration], turn.Chance);
            Run(battle, Mind(turn, battle, E_BattleFighter.Player), Mind(turn, battle, E_BattleFighter.Opponent));
            Change(turn, battle.Result is E_BattleResult.win ? -rules[BattleRule.AttackTrophies] : 0);
        }
    }

    /// <summary>The best of a group get something.</summary>
    private void EndWeek(Turn turn)
    {
        var pvp = turn.Economy.Pvp;
        var league = pvp.LeagueAt(turn.Player.Account.Trophies).Type;
        var place = turn.Chance.Next(Life.Habits.Places.Best, Life.Habits.Places.Worst + 1);
        if (pvp.WeeklyPrizes.FirstOrDefault(prize => place <= prize.UpTo)?.ByLeague[league] is { } won)
        {
            turn.Give(item_research_points, won.ResearchPoints);
            if (won.Chest is { } chest)
            {
                Open(turn, pvp.WeeklyChests[chest]);
            }
        }
    }
}
