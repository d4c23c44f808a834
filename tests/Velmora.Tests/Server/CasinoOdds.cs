using Velmora.Server.Casino;
using Velmora.Server.Research;
using Velmora.Server.Tables;

namespace Velmora.Tests;

/// <summary>What the games give back, played very often with the game's own tables.</summary>
public sealed class CasinoOdds
{
    private const int Games = 1_000_000;

    private static readonly CasinoTables Casino = new Economy(Path.Combine(AppContext.BaseDirectory, "assets", "economy")).Casino;

    private readonly Random _chance = new(1);

    [Fact]
    public void TheSlotMachineKeepsTheTwentiethPart() =>
        Assert.InRange(Average(() => Casino.DrawSlotPay(_chance)), 0.9, 1.0);

    /// <summary>A game costs 50 chips.</summary>
    [Fact]
    public void GuessingWellWinsMostOfItBack() => Assert.InRange(Average(GuessWell), 44, 49);

    [Fact]
    public void TheGoldenMachineGivesMoreOnceItIsImproved()
    {
        var improved = new Knowledge { Done = [E_ResearchType.gold_machine_boost] };
        var (before, after) = (Average(() => Casino.DrawGold(new Knowledge(), _chance)), Average(() => Casino.DrawGold(improved, _chance)));
        Assert.InRange(before, 4, 5);
        Assert.InRange(after, before + 1, before + 3);
    }

    private double Average(Func<int> play) => Enumerable.Range(0, Games).Average(_ => play());

    /// <summary>Always the side with more numbers.</summary>
    private int GuessWell()
    {
        var (round, number) = (0, HigherLower.DrawNumber(_chance));
        while (round < HigherLowerRules.ROUNDS)
        {
            var next = HigherLower.DrawNumber(_chance, other: number);
            if (next > number != number <= HigherLowerRules.HIGHEST_NUMBER / 2)
            {
                break;
            }

            (round, number) = (round + 1, next);
        }

        return Casino.HigherLower.GetValueOrDefault(round);
    }
}
