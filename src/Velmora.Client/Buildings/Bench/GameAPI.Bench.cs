namespace Velmora.API;

/// <summary>
/// Workshop and training camp. Materials aren't told by the server: what a piece takes is counted here once it has been granted.
/// </summary>
public sealed partial class GameAPI
{
    public WssRequest BenchOverview(BenchData p_bench) => Ask($"{p_bench.Requests}_overview", p_bench.SetRecipes);

    public WssRequest BenchProduce(BenchData p_bench, BenchRecipe p_recipe) =>
        AskAboutBench(p_bench, "produce", () => MoveMaterials(p_recipe, -1), ("item", p_recipe.name));

    public WssRequest BenchProduceMore(BenchData p_bench, BenchRecipe p_recipe) =>
        AskAboutBench(p_bench, "produce_more", () => MoveMaterials(p_recipe, -1));

    public WssRequest BenchProduceLess(BenchData p_bench, BenchRecipe p_recipe) =>
        AskAboutBench(p_bench, "produce_less", () => MoveMaterials(p_recipe, 1));

    public WssRequest BenchProduceCancel(BenchData p_bench) => AskAboutBench(p_bench, "produce_cancel", p_granted: null);

    public WssRequest BenchProduceCollect(BenchData p_bench) => AskForPieces(p_bench, "produce_collect");

    public WssRequest BenchProduceInstant(BenchData p_bench, int p_timeLeft) =>
        AskForPieces(p_bench, "produce_instant", BuildingFinish(p_timeLeft));

    private static void MoveMaterials(BenchRecipe p_recipe, int p_pieces)
    {
        foreach (var material in p_recipe.materials)
        {
            SharedData.resourcesData.ModifyConsumablesValue(material.itemType, p_pieces * material.requiredAmount);
        }
    }

    private WssRequest AskForPieces(
        BenchData p_bench, string p_request, params ReadOnlySpan<(string Key, object? Value)> p_parameters) => AskFor(
        $"{p_bench.Requests}_{p_request}",
        reply =>
        {
            ApplyTotals(reply);
            var pieces = ItemDataParser.ParseJsonList(reply["reward"], p_updateLocalData: true);
            ReadStorage(reply);
            p_bench.SetProduction(reply);
            p_bench.ShowRewards(pieces);
        },
        refusal => TellBenchRefusal(p_bench, refusal),
        p_parameters);

    private WssRequest AskAboutBench(
        BenchData p_bench, string p_request, Action? p_granted, params ReadOnlySpan<(string Key, object? Value)> p_parameters) => AskFor(
        $"{p_bench.Requests}_{p_request}",
        reply =>
        {
            ApplyTotals(reply);
            p_granted?.Invoke();
            p_bench.SetProduction(reply);
        },
        refusal => TellBenchRefusal(p_bench, refusal),
        p_parameters);

    /// <summary>The client knew less than the server, so it asks for everything.</summary>
    private void TellBenchRefusal(BenchData p_bench, JSONNode p_refusal)
    {
        ApplyTotals(p_refusal);
        TellAboutBuilding("building_refused");
        BenchOverview(p_bench);
    }
}
