namespace Velmora.Server.Workshop;

/// <summary>
/// Makes boosters out of what crimes bring in: one kind at a time, piece after piece. The building keeps what is on it: its stock is the
/// whole batch, and its production ends with the last piece.
/// </summary>
internal static class Workbench
{
    public static Json List(Turn turn)
    {
        var (knowledge, bench) = (turn.Player.Knowledge, turn.Player.City.Buildings.Find(IsWorkshop));
        return Progress(bench ?? new Building()).Add(new Json
        {
            ["items"] = [.. turn.Economy.Research.Recipes.Values.Select(recipe => new Json
            {
                ["item"] = WireWords.NameOf(recipe.Booster),
                ["crafting_time"] = recipe.Time,
                ["cash"] = recipe.Cash,
                ["unlock_requirements"] = new Json
                {
                    ["workshop"] = recipe.Level,
                    ["researches"] = new Json { [$"{recipe.Research}"] = knowledge.Has(recipe.Research) ? "completed" : "available" },
                },
                ["production_materials"] = [.. recipe.Materials.Select(part => new Json
                {
                    ["item"] = WireWords.NameOf(part.Item),
                    ["required"] = part.Amount.Pieces,
                    ["available"] = turn.Player.CountOf(part.Item),
                })],
            })],
        });
    }

    public static Json Start(Turn turn)
    {
        var bench = BenchOf(turn);
        var recipe = turn.Economy.Research.Recipes.GetValueOrDefault(turn.One<E_ItemType>("item", prefix: "item_"));
        Refuse.If(recipe is null, "unknown_recipe");
        Refuse.If(recipe.Level > bench.Level || !turn.Player.Knowledge.Has(recipe.Research), "requirements_not_met");
        Refuse.If(bench.Upgrade.IsSet && !bench.Upgrade.IsOver(turn.Now), "upgrading");
        Refuse.If(bench.Production.IsSet, "already_producing");

        PayFor(turn, recipe);
        (bench.Product, bench.Stock, bench.Production) = (recipe.Booster, 1, turn.In(recipe.Time));
        return Progress(bench);
    }

    public static Json AddPiece(Turn turn)
    {
        var (bench, recipe) = Running(turn);
        PayFor(turn, recipe);
        bench.Stock++;
        bench.Production = new(bench.Production.Ends + recipe.Time);
        return Progress(bench);
    }

    /// <summary>Only one that hasn't been begun.</summary>
    public static Json TakePieceBack(Turn turn)
    {
        var (bench, recipe) = Running(turn);
        Refuse.If(PiecesLeft(turn, bench, recipe) < 2, "last_piece");
        turn.Player.Purse.Earn(Cash, recipe.Cash);
        foreach (var part in recipe.Materials)
        {
            turn.Player.Bag.Add(part.Item, part.Amount.Pieces);
        }

        bench.Stock--;
        bench.Production = new(bench.Production.Ends - recipe.Time);
        return Progress(bench);
    }

    /// <summary>What isn't done is lost. Pieces that are done can be collected.</summary>
    public static Json Cancel(Turn turn)
    {
        var (bench, recipe) = Running(turn);
        bench.Stock -= PiecesLeft(turn, bench, recipe);
        bench.Production = turn.In(TimeSpan.Zero);
        if (bench.Stock == 0)
        {
            Clear(bench);
        }

        return Progress(bench);
    }

    public static Json Collect(Turn turn)
    {
        var bench = BenchOf(turn);
        Refuse.Unless(bench.Production.IsOver(turn.Now), "nothing_to_collect");
        var reward = turn.Give(bench.Product, bench.Stock);
        turn.Happened(Deed.workshop_produce, times: bench.Stock);
        Clear(bench);
        return Progress(bench).Add(new Json { ["reward"] = [reward] });
    }

    public static Json Finish(Turn turn)
    {
        var (bench, _) = Running(turn);
        turn.PayToFinish(bench.Production);
        bench.Production = turn.In(TimeSpan.Zero);
        return Collect(turn);
    }

    /// <summary>What is on it, if anything.</summary>
    public static Json Progress(Building bench) => new()
    {
        ["produce_item"] = bench.Product is E_ItemType.item_unknown ? "" : WireWords.NameOf(bench.Product),
        ["produce_amount"] = bench.Stock,
        ["produce_time_left"] = bench.Production,
    };

    private static bool IsWorkshop(Building building) => building.Type is E_EmpireBuildingType.workshop;

    private static Building BenchOf(Turn turn)
    {
        var bench = turn.Player.City.Buildings.Find(IsWorkshop) ?? throw new Refusal("not_built");
        turn.Truth = Progress(bench);
        return bench;
    }

    private static (Building Bench, Recipe Recipe) Running(Turn turn)
    {
        var bench = BenchOf(turn);
        Refuse.Unless(bench.Production.IsRunning(turn.Now), "not_producing");
        return (bench, turn.Economy.Research.Recipes[bench.Product]);
    }

    private static int PiecesLeft(Turn turn, Building bench, Recipe recipe) =>
        (int)Math.Ceiling((bench.Production.Ends!.Value - turn.Now) / recipe.Time);

    private static void PayFor(Turn turn, Recipe recipe)
    {
        turn.Player.Purse.Pay(Cash, recipe.Cash);
        turn.Pay(recipe.Materials);
    }

    private static void Clear(Building bench) =>
        (bench.Product, bench.Stock, bench.Production) = (E_ItemType.item_unknown, 0, Countdown.None);
}
