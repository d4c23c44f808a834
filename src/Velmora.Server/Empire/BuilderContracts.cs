using static Velmora.E_ItemType;

namespace Velmora.Server.Empire;

/// <summary>Contracts with one more builder. Whoever uses a second one meanwhile has him for longer.</summary>
internal static class BuilderContracts
{
    private static readonly Dictionary<E_ItemType, TimeSpan> Lengths = new()
    {
        [item_builder_contract_12h] = TimeSpan.FromHours(12),
        [item_builder_contract_2d] = TimeSpan.FromDays(2),
        [item_builder_contract_7d] = TimeSpan.FromDays(7),
    };

    public static Json Use(Turn turn)
    {
        var item = turn.One<E_ItemType>("item", prefix: "item_");
        Refuse.Unless(Lengths.TryGetValue(item, out var length), "bad_item");
        turn.Player.Bag.Use(item);

        var city = turn.Player.City;
        var start = city.BuilderContract.IsRunning(turn.Now) ? city.BuilderContract.Ends!.Value : turn.Now;
        city.BuilderContract = new Countdown(start + length);
        return new Json { ["builder_contract_left"] = city.BuilderContract };
    }
}
