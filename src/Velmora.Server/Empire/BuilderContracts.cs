namespace Velmora.Server.Empire;

/// <summary>Contracts with one more builder. Whoever uses a second one meanwhile has him for longer.</summary>
internal static class BuilderContracts
{
    public static Json Use(Turn turn)
    {
        var (item, length) = turn.Text("item") switch
        {
            "builder_contract_12h" => (E_ItemType.item_builder_contract_12h, TimeSpan.FromHours(12)),
            "builder_contract_2d" => (E_ItemType.item_builder_contract_2d, TimeSpan.FromDays(2)),
            "builder_contract_7d" => (E_ItemType.item_builder_contract_7d, TimeSpan.FromDays(7)),
            _ => throw new Refusal("bad_item"),
        };
        turn.Player.Bag.Use(item);

        var city = turn.Player.City;
        var start = city.BuilderContract.IsRunning(turn.Now) ? city.BuilderContract.Ends!.Value : turn.Now;
        city.BuilderContract = new Countdown(start + length);
        return new Json { ["builder_contract_left"] = city.BuilderContract };
    }
}
