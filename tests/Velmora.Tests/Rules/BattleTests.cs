using Velmora.Data;
using static Velmora.E_BattleFighter;

namespace Velmora.Tests;

/// <summary>How a fight goes on. Without luck a unit loses a tenth of its 1000 defence in a second, to an equal.</summary>
public sealed class BattleTests
{
    private const int Duration = 10;
    private const double Opening = 0.62;

    [Theory]
    [InlineData("rrrrr", 900)]
    [InlineData("bbbbb", 875)]
    [InlineData("ggggg", 925)]
    public void ASecondHurtsAsTheColoursSay(string player, float left)
    {
        var battle = Begin(player, "rrrrr");
        Play(battle, Opening);
        Assert.Equal(1000, battle.Opponent.Main.BattleDefence);

        Play(battle, 1);
        Assert.Equal(left, battle.Opponent.Main.BattleDefence, tolerance: 2);
    }

    [Fact]
    public void CriticalHitsLastASecondAndThenPause()
    {
        var battle = new Battle(Teams.Of("rrrrr"), Teams.Of("rrrrr"), Duration, new FixedChance(0));
        Play(battle, Opening);

        var lost = new List<int>();
        for (var second = 0; second < 4; second++)
        {
            var before = battle.Player.Main.BattleDefence;
            Play(battle, 1);
            lost.Add((int)Math.Round(before - battle.Player.Main.BattleDefence));
        }

        Assert.Equal([100, 300, 100, 300], lost);
    }

    /// <param name="alive">Who lives, from left to right.</param>
    /// <param name="order">Who stands where once the one in the middle has died, by the places of before.</param>
    [Theory]
    [InlineData("+++++", "01342")]
    [InlineData("-++++", "01342")]
    [InlineData("++++-", "20134")]
    [InlineData("--+++", "01342")]
    [InlineData("+-+-+", "10432")]
    public void SomebodyFromTheStrongerSideTakesOver(string alive, string order)
    {
        var battle = new Battle(Teams.Of("rrrrr"), Teams.Of("rrrrr"), Duration, new FixedChance(0.4));
        var before = battle.Player.Units.ToArray();
        KillAllBut(alive, battle.Player);
        Play(battle, 1.5);
        battle.Player.Main.InflictDamage(999);
        battle.Opponent.Main.ChangeShare(1);

        var happened = Play(battle, 1);
        Assert.Single(happened.OfType<BattleEvent.Died>(), died => died.Side == Player && died.Unit == before[2]);
        Assert.Equal(order, string.Concat(battle.Player.Units.Select(unit => Array.IndexOf(before, unit))));
    }

    [Fact]
    public void BothCanDieAtOnce()
    {
        var battle = Begin("rrrrr", "rrrrr");
        Play(battle, 1);
        battle.Player.Main.InflictDamage(899);
        battle.Opponent.Main.InflictDamage(899);

        var died = Play(battle, 3).OfType<BattleEvent.Died>();
        Assert.Equal([Player, Opponent], died.Select(one => one.Side));
    }

    [Theory]
    [InlineData("+++++", true, "40123")]
    [InlineData("+++++", false, "12340")]
    [InlineData("-+++-", true, "03124")]
    [InlineData("--+--", true, "01234")]
    public void TheLivingMoveOn(string alive, bool left, string order)
    {
        var battle = Begin("rrrrr", "rrrrr");
        var before = battle.Player.Units.ToArray();
        KillAllBut(alive, battle.Player);
        Play(battle, 1);

        Assert.Equal(order != "01234", battle.Switch(Player, left));
        Assert.False(battle.Switch(Player, left));
        Assert.Equal(order, string.Concat(battle.Player.Units.Select(unit => Array.IndexOf(before, unit))));
        Assert.Equal([0, 1, 2, 3, 4], battle.Player.Units.Select(unit => unit.slot_id));
    }

    [Theory]
    [InlineData("--+--", "--+--", E_BattleResult.lose)]
    [InlineData("-++--", "--+--", E_BattleResult.win)]
    public void WhoHasNobodyLeftLoses(string player, string opponent, E_BattleResult result)
    {
        var battle = Begin("rrrrr", "rrrrr");
        KillAllBut(player, battle.Player);
        KillAllBut(opponent, battle.Opponent);

        Assert.Equal(result, Assert.Single(Play(battle, 20).OfType<BattleEvent.Ended>()).Result);
        battle.Lose();
        Assert.Equal(result, battle.Result);
    }

    [Fact]
    public void WhoTakesTooLongLosesEverybody()
    {
        var battle = Begin("rrrrr", "rrrrr");
        battle.Lose();

        Assert.Equal((true, E_BattleResult.lose, 0), (battle.IsOver, battle.Result, battle.Player.Alive));
    }

    private static Battle Begin(string player, string opponent) => new(Teams.Of(player), Teams.Of(opponent), Duration, new FixedChance(1));

    private static void KillAllBut(string alive, BattleSide side)
    {
        foreach (var (unit, _) in side.Units.Zip(alive).Where(one => one.Second == '-').ToArray())
        {
            unit.InstantKill();
        }
    }

    private static List<BattleEvent> Play(Battle battle, double seconds) =>
        [.. Enumerable.Range(0, Battle.StepsIn(seconds)).SelectMany(_ => battle.Step())];
}
