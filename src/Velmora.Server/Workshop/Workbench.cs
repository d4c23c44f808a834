namespace Velmora.Server.Workshop;

/// <summary>Makes boosters out of what crimes bring in.</summary>
internal static class Workbench
{
    public static readonly Bench Bench = new(E_EmpireBuildingType.workshop, (turn, bench) => WorkOf(turn.Economy.Research.Recipes[bench.Product]));

    public static Json List(Turn turn)
    {
        var knowledge = turn.Player.Knowledge;
        return Bench.Progress(Bench.Find(turn)).Add(new Json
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
                ["production_materials"] = turn.DescribeMaterials(recipe.Materials),
            })],
        });
    }

    public static Json Start(Turn turn)
    {
        var bench = Bench.Free(turn);
        var recipe = turn.Economy.Research.Recipes.GetValueOrDefault(turn.One<E_ItemType>("item", prefix: "item_"));
        Refuse.If(recipe is null, "unknown_recipe");
        Refuse.If(recipe.Level > bench.Level || !turn.Player.Knowledge.Has(recipe.Research), "requirements_not_met");
        bench.Product = recipe.Booster;
        return Bench.Begin(turn, bench);
    }

    public static Json Collect(Turn turn) => Bench.Collect(turn, bench => Take(turn, bench));

    public static Json Finish(Turn turn) => Bench.Finish(turn, bench => Take(turn, bench));

    private static Work WorkOf(Recipe recipe) => new(recipe.Time, recipe.Materials, recipe.Cash);

    private static Value Take(Turn turn, Building bench)
    {
        turn.Happened(Deed.workshop_produce, times: bench.Stock);
        return [turn.Give(bench.Product, bench.Stock)];
    }
}
