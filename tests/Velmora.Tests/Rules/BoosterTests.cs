using Velmora.API.PVP;
using static Velmora.E_BattleFighter;
using static Velmora.E_ItemType;

namespace Velmora.Tests;

/// <summary>What boosters do, and when they can't be thrown.</summary>
public sealed class BoosterTests
{
    /// <summary>In per cent, from left to right.</summary>
    private static readonly int[] Hurt = [100, 100, 50, 40, 0];

    private const string Same = "100 100 50 40 0";
    private const string Unhurt = "100 100 100 100 100";

    [Theory]
    [InlineData(item_bandages, 20, "100 100 70 40 0", Unhurt, 1.5)]
    [InlineData(item_first_aid_kit, 60, "100 100 100 40 0", Unhurt, 1.5)]
    [InlineData(item_med_kit, 0, "100 100 100 40 0", Unhurt, 1.5)]
    [InlineData(item_team_recovery, 30, "100 100 80 70 0", Unhurt, 1.5)]
    [InlineData(item_team_recovery_xl, 75, "100 100 100 100 0", Unhurt, 1.5)]
    [InlineData(item_grenade, 400, Same, "100 100 60 100 100", 2)]
    [InlineData(item_grenade_he, 700, Same, "100 100 30 100 100", 2)]
    [InlineData(item_homemade_bomb, 100, Same, "90 90 90 90 90", 2)]
    [InlineData(item_c4, 200, Same, "80 80 80 80 80", 2)]
    [InlineData(item_dynamite, 300, Same, "70 70 70 70 70", 2)]
    [InlineData(item_explosive_belt, 400, "100 100 0 40 0", "60 60 60 60 60", 2)]
    [InlineData(item_revive_kit, 30, "100 100 50 40 30", Unhurt, 1.5)]
    [InlineData(item_revive_kit_team, 0, "100 100 50 40 100", Unhurt, 1.5)]
    public void Work(E_ItemType item, float effect, string player, string opponent, double seconds)
    {
        var booster = new TeamOverviewBooster(item, effect);
        var battle = new Battle(Teams.Of("rrrrr", booster), Teams.Of("rrrrr"), 10, new FixedChance(1));
        foreach (var (unit, health) in battle.Player.Units.Zip(Hurt))
        {
            unit.ChangeShare(health / 100f - 1);
        }

        Assert.True(battle.Throw(Player, booster));
        Assert.Equal((player, opponent), (HealthOf(battle.Player), HealthOf(battle.Opponent)));
        Assert.Equal((true, 1), (booster.used, booster.usedAmount));
        Assert.Equal(seconds, Assert.Single(battle.Step()).Seconds);
    }

    /// <param name="attack">Of the one whose attack it changes, in the seconds after the throw.</param>
    [Theory]
    [InlineData(item_energy_drink, Player, 10.4, 1250)]
    [InlineData(item_energy_drink, Player, 10.6, 1000)]
    [InlineData(item_flashbang, Opponent, 10.9, 750)]
    [InlineData(item_flashbang, Opponent, 11.1, 1000)]
    public void ChangeTheAttackForTenSeconds(E_ItemType item, E_BattleFighter whose, double seconds, float attack)
    {
        var booster = new TeamOverviewBooster(item, 25, 2);
        var battle = new Battle(Teams.Of("rrrrr", booster), Teams.Of("rrrrr"), 100, new FixedChance(1));
        battle.Throw(Player, booster);
        for (var step = 0; step < Battle.StepsIn(seconds); step++)
        {
            battle.Step();
        }

        Assert.Equal(attack, battle[whose].Main.TotalAttackPower);
        Assert.Equal(attack == 1000, battle.Throw(Player, booster));
    }

    /// <param name="health">Of the thrower's five, in per cent.</param>
    [Theory]
    [InlineData(item_explosive_belt, "0 0 100 0 0", false)]
    [InlineData(item_explosive_belt, "0 10 100 0 0", true)]
    [InlineData(item_revive_kit, "100 100 100 100 100", false)]
    [InlineData(item_revive_kit_team, "100 100 100 100 100", false)]
    [InlineData(item_med_kit, "0 0 4 0 0", false)]
    [InlineData(item_med_kit, "0 0 6 0 0", true)]
    [InlineData(item_med_kit, "0 1 4 0 0", true)]
    public void DependOnWhoIsLeft(E_ItemType item, string health, bool canBeThrown)
    {
        var own = Teams.Of("rrrrr");
        foreach (var (unit, percent) in own.Units.Zip(health.Split(' ')))
        {
            unit.ChangeShare(int.Parse(percent) / 100f - 1);
        }

        Assert.Equal(canBeThrown, BoosterEffects.CanBeThrown(item, own, Teams.Of("rrrrr")));
    }

    [Fact]
    public void FlyOneAfterTheOther()
    {
        var grenades = new TeamOverviewBooster(item_grenade, 10, p_amount: 2);
        var battle = new Battle(Teams.Of("rrrrr", grenades), Teams.Of("rrrrr"), 10, new FixedChance(1));

        Assert.Equal((true, false, 1), (battle.Throw(Player, grenades), battle.Throw(Player, grenades), grenades.usedAmount));
        Assert.False(battle.Switch(Opponent, p_left: true));
    }

    [Fact]
    public void OfTheComputerInTheCampaignAreOnlyLimitedTogether()
    {
        var grenade = new TeamOverviewBooster(item_grenade, 10);
        var opponent = Teams.Of("rrrrr", grenade);
        opponent.BoostersLeft = 2;
        var battle = new Battle(Teams.Of("rrrrr"), opponent, 100, new FixedChance(1));

        var thrown = 0;
        for (var step = 0; step < 1000; step++)
        {
            thrown += battle.Throw(Opponent, grenade) ? 1 : 0;
            battle.Step();
        }

        Assert.Equal((2, 0, false), (thrown, opponent.BoostersLeft, grenade.used));
    }

    private static string HealthOf(BattleSide side) =>
        string.Join(' ', side.Units.Select(unit => Math.Round(unit.defence_percentage * 100)));
}
