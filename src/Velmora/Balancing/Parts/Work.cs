using Velmora.Server.Bosses;
using Velmora.Server.Guidance;
using Velmora.Server.Inventory;
using Velmora.Server.Research;
using Velmora.Server.Turns;
using static Velmora.E_EmpireBuildingType;

namespace Velmora.Balancing.Parts;

/// <summary>A building that makes so many pieces of something, one after the other, and then waits to be looked at.</summary>
internal abstract class Maker<T>(Life life) : Part(life)
    where T : class
{
    private (T What, int Pieces, DateTime Ready)? _work;

    protected abstract int Most { get; }

    public override void Play(Turn turn)
    {
        if (_work is { } work && work.Ready <= turn.Now)
        {
            Finish(turn, work.What, work.Pieces);
            _work = null;
        }

        if (_work is null && Choose(turn) is { } next)
        {
            var pieces = PiecesOf(turn, next);
            turn.Player.Pay(E_ItemType.item_cash, CashFor(next) * pieces);
            foreach (var part in PartsOf(next))
            {
                turn.Player.Pay(part.Item, part.Amount.Pieces * pieces);
            }

            _work = (next, pieces, turn.Now + TimeFor(next) * pieces);
        }
    }

    protected abstract T? Choose(Turn turn);

    protected abstract void Finish(Turn turn, T what, int pieces);

    protected abstract TimeSpan TimeFor(T what);

    protected abstract int CashFor(T what);

    /// <summary>What one piece takes besides cash.</summary>
    protected abstract IEnumerable<Portion> PartsOf(T what);

    /// <summary>As many as can be paid and will be done by the next visit.</summary>
    protected int PiecesOf(Turn turn, T what)
    {
        var pieces = (int)Math.Clamp((Life.NextVisit - turn.Now) / TimeFor(what), 1, Most);
        return PartsOf(what).Select(part => turn.Player.CountOf(part.Item) / part.Amount.Pieces)
            .Append(turn.Player.CountOf(E_ItemType.item_cash) / 2 / CashFor(what))
            .Append(pieces)
            .Min();
    }
}

/// <summary>Makes the best booster that there is material for.</summary>
internal sealed class Workshop(Life life) : Maker<Recipe>(life)
{
    private const int Enough = 15;

    protected override int Most => 5;

    protected override Recipe? Choose(Turn turn)
    {
        var (player, level) = (turn.Player, turn.Player.City.HighestLevel(workshop));
        return !IsLastMinute ? null : turn.Economy.Research.Recipes.Values.LastOrDefault(recipe =>
            recipe.Level <= level && player.Knowledge.Has(recipe.Research) && player.CountOf(recipe.Booster) < Enough
            && PiecesOf(turn, recipe) > 0);
    }

    protected override void Finish(Turn turn, Recipe what, int pieces)
    {
        turn.Give(what.Booster, pieces);
        turn.Happened(Deed.workshop_produce, times: pieces);
    }

    protected override TimeSpan TimeFor(Recipe what) => what.Time;

    protected override int CashFor(Recipe what) => what.Cash;

    protected override IEnumerable<Portion> PartsOf(Recipe what) => what.Materials;
}

/// <summary>Trains those bosses that are worth most, for the time that they take.</summary>
internal sealed class TrainingCamp(Life life) : Maker<Training>(life)
{
    protected override int Most => 10;

    protected override Training? Choose(Turn turn)
    {
        var level = turn.Player.City.HighestLevel(boss_training_camp);
        return turn.Economy.Bosses.Trainings.Values
            .Where(training => training.Level <= level && PiecesOf(turn, training) > 0)
            .MaxBy(training => Worth(turn, training));
    }

    protected override void Finish(Turn turn, Training what, int pieces)
    {
        for (var piece = 0; piece < pieces; piece++)
        {
            Life.Fights.Welcome(turn, turn.Economy.Bosses.Recruiting.Draw(what, turn.Chance));
        }

        turn.Happened(Deed.train_bosses, times: pieces);
    }

    protected override TimeSpan TimeFor(Training what) => what.Time;

    protected override int CashFor(Training what) => what.Cash;

    protected override IEnumerable<Portion> PartsOf(Training what) =>
        [new Portion(E_ItemType.item_boss_coins, new(what.BossCoins)), .. what.Materials];

    /// <summary>What the bosses bring when they are merged, by the time until the player can collect them.</summary>
    private double Worth(Turn turn, Training training)
    {
        var pieces = PiecesOf(turn, training);
        var (time, untilNextVisit) = (training.Time * pieces, Life.NextVisit - turn.Now);
        return pieces * training.Chances.Sum(chance => chance.Value * turn.Economy.Bosses.Growth.WorthOf((E_RarityType)chance.Key))
            / (time > untilNextVisit ? time : untilNextVisit).TotalHours;
    }
}
