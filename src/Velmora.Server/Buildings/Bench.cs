namespace Velmora.Server.Buildings;

/// <summary>What one piece takes.</summary>
internal sealed record Work(TimeSpan Time, IReadOnlyList<Portion> Materials, int Cash, int BossCoins = 0);

/// <summary>
/// A building that makes one thing at a time, piece after piece: boosters or bosses. It keeps what is on it: its stock is the whole
/// batch, and its production ends with the last piece.
/// </summary>
internal sealed class Bench(E_EmpireBuildingType type, Func<Turn, Building, Work> workOn)
{
    /// <summary>What is on it, if anything.</summary>
    public static Json Progress(Building? bench) => new()
    {
        ["produce_item"] = bench is null ? "" : ProductOf(bench),
        ["produce_amount"] = bench?.Stock ?? 0,
        ["produce_time_left"] = bench?.Production ?? Countdown.None,
    };

    /// <summary>On the wire.</summary>
    public static string ProductOf(Building bench) =>
        bench.Product is not E_ItemType.item_unknown ? WireWords.NameOf(bench.Product)
        : bench.Training is not E_BossTrainingType.unknown ? $"{bench.Training}"
        : "";

    public Building? Find(Turn turn) => turn.Player.City.Buildings.Find(building => building.Type == type);

    /// <summary>Free to begin something.</summary>
    public Building Free(Turn turn)
    {
        var bench = Own(turn);
        Refuse.If(bench.Upgrade.IsSet && !bench.Upgrade.IsOver(turn.Now), "upgrading");
        Refuse.If(bench.Production.IsSet, "already_producing");
        return bench;
    }

    /// <param name="turn">The turn.</param>
    /// <param name="bench">On which it says already what is made.</param>
    public Json Begin(Turn turn, Building bench)
    {
        var work = workOn(turn, bench);
        PayFor(turn, work);
        (bench.Stock, bench.Production) = (1, turn.In(work.Time));
        return Progress(bench);
    }

    public Json AddPiece(Turn turn)
    {
        var (bench, work) = Running(turn);
        PayFor(turn, work);
        bench.Stock++;
        bench.Production = new(bench.Production.Ends + work.Time);
        return Progress(bench);
    }

    /// <summary>Only one that hasn't been begun.</summary>
    public Json TakePieceBack(Turn turn)
    {
        var (bench, work) = Running(turn);
        Refuse.If(PiecesLeft(turn, bench, work) < 2, "last_piece");
        turn.Player.Purse.Earn(Cash, work.Cash);
        turn.Player.Purse.Earn(BossCoins, work.BossCoins);
        foreach (var part in work.Materials)
        {
            turn.Player.Bag.Add(part.Item, part.Amount.Pieces);
        }

        bench.Stock--;
        bench.Production = new(bench.Production.Ends - work.Time);
        return Progress(bench);
    }

    /// <summary>What isn't done is lost. Pieces that are done can be collected.</summary>
    public Json Cancel(Turn turn)
    {
        var (bench, work) = Running(turn);
        bench.Stock -= PiecesLeft(turn, bench, work);
        bench.Production = turn.In(TimeSpan.Zero);
        if (bench.Stock == 0)
        {
            Clear(bench);
        }

        return Progress(bench);
    }

    /// <param name="turn">The turn.</param>
    /// <param name="take">Gives the player the pieces, as clients read them.</param>
    public Json Collect(Turn turn, Func<Building, Value> take)
    {
        var bench = Own(turn);
        Refuse.Unless(bench.Production.IsOver(turn.Now), "nothing_to_collect");
        var reward = take(bench);
        Clear(bench);
        return Progress(bench).Add(new Json { ["reward"] = reward });
    }

    public Json Finish(Turn turn, Func<Building, Value> take)
    {
        var (bench, _) = Running(turn);
        turn.PayToFinish(bench.Production);
        bench.Production = turn.In(TimeSpan.Zero);
        return Collect(turn, take);
    }

    private Building Own(Turn turn)
    {
        var bench = Find(turn) ?? throw new Refusal("not_built");
        turn.Truth = Progress(bench);
        return bench;
    }

    private (Building Bench, Work Work) Running(Turn turn)
    {
        var bench = Own(turn);
        Refuse.Unless(bench.Production.IsRunning(turn.Now), "not_producing");
        return (bench, workOn(turn, bench));
    }

    private static int PiecesLeft(Turn turn, Building bench, Work work) =>
        (int)Math.Ceiling((bench.Production.Ends!.Value - turn.Now) / work.Time);

    private static void PayFor(Turn turn, Work work)
    {
        turn.Player.Purse.Pay(Cash, work.Cash);
        turn.Player.Purse.Pay(BossCoins, work.BossCoins);
        turn.Pay(work.Materials);
    }

    private static void Clear(Building bench) => (bench.Product, bench.Training, bench.Stock, bench.Production) =
        (E_ItemType.item_unknown, E_BossTrainingType.unknown, 0, Countdown.None);
}
