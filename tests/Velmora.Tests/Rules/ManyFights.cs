using Velmora.API.PVP;
using Velmora.Managers;
using static Velmora.E_BattleFighter;
using static Velmora.E_ItemType;

namespace Velmora.Tests;

/// <summary>Whole fights between all kinds of teams, as the arena and the server play them.</summary>
public sealed class ManyFights
{
    private const int Duration = 8;

    /// <summary>What is usual, from a newcomer to somebody who has played for months.</summary>
    private const float Weakest = 2500, Strongest = 9000;

    [Fact]
    public void TenThousandEndInTimeAndTheirVictoriesAreBelieved()
    {
        var chance = new Random(1);
        var lengths = new List<double>();
        var won = 0;
        for (var i = 0; i < 10_000; i++)
        {
            var strength = Weakest + (Strongest - Weakest) * chance.NextSingle();
            var player = Teams.Random(chance, strength, Boosters(chance));
            var isTank = i % 10 == 0;
            var opponent = isTank ? Tank(strength) : Teams.Random(chance, strength, Boosters(chance));
            var status = Keep(player, opponent);
            var seconds = Play(new Battle(player, opponent, Duration, chance), chance, out var result);
            lengths.Add(seconds);
            won += result is E_BattleResult.win ? 1 : 0;
            if (result is E_BattleResult.win)
            {
                var (before, enemy) = Begin(status);
                Assert.True(BattleResultCheck.CanBeWon(before, enemy, Duration, seconds), $"Fight {i} was won, but nobody believes it.");
            }
        }

        lengths.Sort();
        Assert.InRange(lengths[5_000], 40, 80);
        Assert.InRange(lengths[^1], 40, 300);
        Assert.InRange(won, 3_000, 7_000);
    }

    [Fact]
    public void TheSameChanceBringsTheSameFight()
    {
        Assert.Equal(Once(), Once());

        static string Once()
        {
            var chance = new Random(7);
            var (player, opponent) = (Teams.Random(chance, 3000, Boosters(chance)), Teams.Random(chance, 3000, Boosters(chance)));
            Play(new Battle(player, opponent, Duration, chance), chance, out _);
            return Keep(player, opponent);
        }
    }

    [Fact]
    public void AFightGoesOnWhereItWasLeft()
    {
        var chance = new Random(2);
        var drink = new TeamOverviewBooster(item_energy_drink, 25, p_amount: 3);
        var (player, opponent) = (Teams.Random(chance, 3000, drink), Teams.Random(chance, 3000));
        var battle = new Battle(player, opponent, p_duration: 100, chance);
        battle.Switch(Opponent, p_left: true);
        for (var step = 0; step < 1000; step++)
        {
            battle.Step();
            battle.Throw(Player, drink);
        }

        var kept = Keep(player, opponent);
        var (playerAgain, opponentAgain) = Begin(kept);
        Assert.Equal(kept, Keep(playerAgain, opponentAgain));
        Assert.Equal(player.Units.Select(unit => unit.TotalAttackPower), playerAgain.Units.Select(unit => unit.TotalAttackPower));
        Assert.True(playerAgain.Main.AttackPowerVariation > 1);
    }

    [Theory]
    [InlineData("")]
    [InlineData("{\"player_team\":[{\"Bo")]
    [InlineData("{\"player_team\":7}")]
    public void WhatIsDamagedIsNoFight(string text) => Assert.Null(BattleStatus.Read(text));

    [Theory]
    [InlineData(3000, 3000, 45, true)]
    [InlineData(3000, 3000, 1, false)]
    [InlineData(3000, 7500, 45, false)]
    public void ImpossibleVictoriesAreNot(float player, float opponent, double seconds, bool isPossible)
    {
        var chance = new Random(3);

        Assert.Equal(
            isPossible,
            BattleResultCheck.CanBeWon(Teams.Random(chance, player), Teams.Random(chance, opponent), Duration, seconds));
    }

    private static double Play(Battle battle, Random chance, out E_BattleResult result)
    {
        var buttons = new SwitchButtons(battle, Player);
        var player = new BattlePlayerAI(battle, buttons);
        Action opponent = battle.Opponent.IsTank
            ? new BossTankManager(battle, p_area: 5, chance).Step
            : new BattleOpponentAI(battle, Opponent, BattleOpponentAI.ReactionOf(E_LeagueType.gold), chance).Step;
        var steps = 0;
        for (; !battle.IsOver; steps++)
        {
            Assert.True(steps < Battle.StepsIn(900), "This fight doesn't end.");
            buttons.PassTime();
            player.Step();
            opponent();
            if (steps % 500 == 250 && battle.Player.Boosters.FirstOrDefault(one => !one.used) is { } booster)
            {
                battle.Throw(Player, booster);
            }

            battle.Step();
        }

        result = battle.Result;
        return steps * Battle.STEP;
    }

    private static TeamOverviewBooster[] Boosters(Random chance) =>
        [.. Enumerable.Range(0, chance.Next(5)).Select(_ => Booster((E_ItemType)chance.Next((int)item_bandages, (int)item_revive_kit_team + 1)))];

    private static TeamOverviewBooster Booster(E_ItemType item) =>
        new(item, item is >= item_grenade and <= item_explosive_belt ? 800 : 25);

    private static BattleSide Tank(float strength)
    {
        var tank = Teams.Random(new Random(1), strength).Main;
        (tank.Boss!.attack, tank.Boss.defence) = (strength * 1.9f, strength * 5.7f);
        return BattleSide.Fresh([tank], [Booster(item_grenade), Booster(item_med_kit)]);
    }

    private static string Keep(BattleSide player, BattleSide opponent) => new BattleStatus
    {
        player_team = [.. player.Units],
        player_boosters = [.. player.Boosters],
        opponent_team = [.. opponent.Units],
        opponent_boosters = [.. opponent.Boosters],
    }.SerializeToJson();

    private static (BattleSide, BattleSide) Begin(string kept)
    {
        var status = BattleStatus.Read(kept)!;
        return (new(status.player_team, status.player_boosters), new(status.opponent_team, status.opponent_boosters));
    }
}
