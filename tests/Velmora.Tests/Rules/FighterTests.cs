using Velmora.API.PVP;
using Velmora.Data;
using Velmora.Managers;
using static Velmora.E_AttributeColor;

namespace Velmora.Tests;

/// <summary>What a boss and a weapon are worth together.</summary>
public sealed class FighterTests
{
    [Theory]
    [InlineData(green, 165, 330)]
    [InlineData(blue, 150, 300)]
    public void OneColourMakesStronger(E_AttributeColor weapon, float attack, float defence)
    {
        var unit = Pair(green, 100, 200, weapon, 50, 100);

        Assert.Equal((attack, defence), (unit.TotalAttackPower, unit.BattleDefence), (a, b) =>
            MathF.Abs(a.Item1 - b.Item1) < 0.01 && MathF.Abs(a.Item2 - b.Item2) < 0.01);
    }

    [Theory]
    [InlineData(blue, 28)]
    [InlineData(red, 30)]
    public void PowerIsRoundedByMember(E_AttributeColor weapon, int power) =>
        Assert.Equal(power, Pair(red, 11.5f, 10.5f, weapon, 3.5f, 2.5f).CorvanePower);

    [Theory]
    [InlineData(green, 2)]
    [InlineData(blue, 3)]
    [InlineData(red, 2)]
    [InlineData(none, 2)]
    public void ColoursDecideHowMuchAHitTakes(E_AttributeColor enemy, int damage) =>
        Assert.Equal(damage, Pair(green, 150, 1, none, 0, 0).GetDamagePerSecond(enemy, p_duration: 60));

    [Fact]
    public void EveryColourBeatsOneAndLosesToOne()
    {
        E_AttributeColor[] circle = [green, blue, red];
        for (var i = 0; i < 3; i++)
        {
            Assert.Equal(E_ConfrontationResult.Beats, BattleMechanics.GetResult(circle[i], circle[(i + 1) % 3]));
            Assert.Equal(E_ConfrontationResult.Loses, BattleMechanics.GetResult(circle[(i + 1) % 3], circle[i]));
            Assert.Equal(E_ConfrontationResult.Equals, BattleMechanics.GetResult(circle[i], circle[i]));
        }
    }

    [Fact]
    public void DefenceStaysBetweenNothingAndAll()
    {
        var unit = Pair(red, 1, 300, none, 0, 0);

        unit.InflictDamage(1000);
        Assert.Equal((0, 0, false), (unit.BattleDefence, unit.defence_percentage, unit.IsAlive));
        unit.ChangeShare(0.5f);
        Assert.Equal((150, 0.5f, true), (unit.BattleDefence, unit.defence_percentage, unit.IsAlive));
        unit.ChangeShare(0.8f);
        Assert.Equal((300, 1), (unit.BattleDefence, unit.defence_percentage));
    }

    [Fact]
    public void BoostersMultiplyAndRunOut()
    {
        var unit = Pair(red, 1000, 300, none, 0, 0);
        unit.SetActiveBooster(E_ItemType.item_energy_drink, 0.5f, 10, p_delay: 0);
        unit.SetActiveBooster(E_ItemType.item_energy_drink, 0.2f, 2, p_delay: 0);
        unit.SetActiveBooster(E_ItemType.item_flashbang, -0.3f, 3, p_delay: 25);
        Assert.Equal(840, unit.TotalAttackPower, tolerance: 0.01);

        Assert.Equal([125, 175], Enumerable.Range(1, 500).Where(_ => unit.LetBoostersRunOut()));
        Assert.Equal(1000, unit.TotalAttackPower);
    }

    private static BossWeaponPairData Pair(
        E_AttributeColor boss, float attack, float defence, E_AttributeColor weapon, float more, float moreDefence)
    {
        var unit = new BossWeaponPairData(
            new TeamOverviewItem { color = boss, attack = attack, defence = defence },
            new TeamOverviewItem { color = weapon, attack = more, defence = moreDefence });
        unit.InitializeBattleValues();
        return unit;
    }
}
