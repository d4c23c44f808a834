using Velmora.API.PVP;
using static Velmora.E_BattleFighter;
using static Velmora.E_ItemType;

namespace Velmora.Tests;

/// <summary>What the computer does, for an opponent, for the player and for a boss in a tank.</summary>
public sealed class MindTests
{
    /// <param name="opponent">Blue beats red, green loses to it.</param>
    [Theory]
    [InlineData("rbgbr", "left")]
    [InlineData("rrgbr", "right")]
    [InlineData("rrggr", "left")]
    [InlineData("bgggb", "")]
    [InlineData("rgrbr", "right")]
    [InlineData("rrrrr", "")]
    [InlineData("rbbbr", "")]
    public void AnOpponentBringsInWhoIsBetterAgainstRed(string opponent, string way)
    {
        var battle = new Battle(Teams.Of("rrrrr"), Teams.Of(opponent), 20, new FixedChance(1));
        var mind = new BattleOpponentAI(battle, Opponent, (1, 3), new FixedChance(1));

        Assert.Equal(way, FirstSwitch(battle, mind.Step, seconds: 4));
    }

    [Theory]
    [InlineData("rbgbr", "left")]
    [InlineData("rrgbr", "right")]
    [InlineData("ggggb", "right")]
    [InlineData("bgggg", "left")]
    [InlineData("ggggg", "")]
    [InlineData("rrbrr", "")]
    [InlineData("brrrg", "left")]
    public void AutoBattleLooksTwoPlacesFarAgainstRed(string player, string way)
    {
        var battle = new Battle(Teams.Of(player), Teams.Of("rrrrr"), 20, new FixedChance(1));
        var mind = new BattlePlayerAI(battle, new SwitchButtons(battle, Player));

        Assert.Equal(way, FirstSwitch(battle, mind.Step, seconds: 4));
    }

    [Fact]
    public void WhoThrowsHisFirstBoosterGetsABombBackSixSecondsLater()
    {
        var bandages = new TeamOverviewBooster(item_bandages, p_effect: 20);
        var battle = new Battle(Teams.Of("rrrrr", bandages), Teams.Of("rrrrr"), 1000, new FixedChance(1));
        var mind = new Retaliation(battle);
        Assert.Empty(BombsIn(seconds: 10));
        Assert.True(battle.Throw(Player, bandages));
        Assert.Equal([6], BombsIn(seconds: 20));

        List<double> BombsIn(int seconds)
        {
            var bombs = new List<double>();
            for (var step = 0; step < seconds * Battle.STEPS_A_SECOND; step++)
            {
                mind.Step();
                if (battle.Step().OfType<BattleEvent.BoosterThrown>().Any(thrown => thrown.By == Opponent))
                {
                    bombs.Add(Math.Round(step * Battle.STEP, 1));
                }
            }

            return bombs;
        }
    }

    [Fact]
    public void AButtonRestsForFiveSeconds()
    {
        var battle = new Battle(Teams.Of("rrrrr"), Teams.Of("rrrrr"), 100, new FixedChance(1));
        var buttons = new SwitchButtons(battle, Player);
        var pressed = new List<double>();
        for (var step = 0; step < 600; step++)
        {
            buttons.PassTime();
            if (buttons.Press(p_left: true))
            {
                pressed.Add(step * Battle.STEP);
            }

            battle.Step();
        }

        Assert.Equal([0, 5, 10], pressed);
    }

    [Fact]
    public void AnOpponentThrowsWhatHelpsMost()
    {
        var opponent = Teams.Of("rrrrr", new(item_bandages, 20), new(item_med_kit, 100), new(item_revive_kit, 50));
        var battle = new Battle(Teams.Of("rrrrr"), opponent, 100, new FixedChance(1));
        var mind = new BattleOpponentAI(battle, Opponent, (1, 1), new FixedChance(1));
        opponent.Main.ChangeShare(-0.8f);

        Assert.Equal(item_med_kit, First<BattleEvent.BoosterThrown>(battle, mind.Step, seconds: 3)?.Booster);
    }

    /// <param name="share">Of the boss who is hit.</param>
    [Theory]
    [InlineData(1, 0.8)]
    [InlineData(10, 0.15)]
    public void ATankShootsHarderInLaterAreas(int area, float share)
    {
        var battle = new Battle(Teams.Of("rrrrr"), Teams.Of("r"), 1000, new FixedChance(1));
        var tank = new BossTankManager(battle, area, new Random(1));

        var first = First<BattleEvent.TankShot>(battle, tank.Step, seconds: 14)!;
        Assert.Equal(share, first.Hit.Unit.defence_percentage, tolerance: 0.02);
        Assert.InRange(first.Aims.Length, 2, 5);
        Assert.All(first.Aims.Zip(first.Aims.Skip(1)), two => Assert.NotEqual(two.First.Unit, two.Second.Unit));
    }

    [Fact]
    public void ATankPrefersAGoodBooster()
    {
        var opponent = Teams.Of("r", new(item_bandages, 20), new(item_med_kit, 100), new(item_revive_kit_team, 100));
        opponent.BoostersLeft = 1;
        opponent.Main.ChangeShare(-0.85f);
        var battle = new Battle(Teams.Of("rrrrr"), opponent, 1000, new FixedChance(1));
        var tank = new BossTankManager(battle, p_area: 1, new Random(1));

        Assert.Equal(item_med_kit, First<BattleEvent.BoosterThrown>(battle, tank.Step, seconds: 14)?.Booster);
        Assert.NotNull(First<BattleEvent.TankShot>(battle, tank.Step, seconds: 16));
    }

    private static string FirstSwitch(Battle battle, Action think, double seconds) =>
        First<BattleEvent.Moved>(battle, think, seconds) is { } moved ? moved.Left ? "left" : "right" : "";

    private static T? First<T>(Battle battle, Action think, double seconds)
        where T : BattleEvent
    {
        for (var step = 0; step < Battle.StepsIn(seconds); step++)
        {
            think();
            if (battle.Step().OfType<T>().FirstOrDefault() is { } happened)
            {
                return happened;
            }
        }

        return null;
    }
}
