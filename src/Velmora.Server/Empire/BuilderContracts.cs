namespace Velmora.Server.Empire;

/// <summary>Contracts with one more builder. Whoever uses a second one meanwhile has him for longer.</summary>
internal static class BuilderContracts
{
    public static Json Use(Turn turn)
    {
        var item = turn.One<E_ItemType>("item", prefix: "item_");
        Refuse.Unless(item.IsBuilderContract, "bad_item");
        turn.Player.Bag.Use(item);
        turn.Happened(Deed.builder_hire);

        var city = turn.Player.City;
        var start = city.BuilderContract.IsRunning(turn.Now) ? city.BuilderContract.Ends!.Value : turn.Now;
        city.BuilderContract = new Countdown(start + TimeSpan.FromHours(item.ContractHours));
        return new Json { ["builder_contract_left"] = city.BuilderContract };
    }
}
