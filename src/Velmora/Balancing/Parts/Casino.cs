using Velmora.Server.Casino;
using Velmora.Server.Guidance;
using Velmora.Server.Inventory;
using Velmora.Server.Tables;
using Velmora.Server.Turns;
using static Velmora.E_ItemType;

namespace Velmora.Balancing.Parts;

/// <summary>Spins the wheel while it is free, takes the chips, and spends them in the shop, permits first.</summary>
internal sealed class Casino(Life life) : Part(life)
{
    /// <summary>With so many chips somebody spins once more.</summary>
    private const int EnoughForSpin = 700;

    /// <summary>What is left over of a free game after guessing well.</summary>
    private const int WonByGuessing = 46, AreasForGuessing = 10;

    private static readonly E_ItemType[] Wanted = [item_building_permit, item_book_rare, item_book_epic];

    private DateTime _game;

    public override void Play(Turn turn)
    {
        var casino = turn.Player.City.Buildings.Find(building => building is { Type: E_EmpireBuildingType.casino, Level: > 0 });
        if (casino is null)
        {
            return;
        }

        turn.Ask(turn.Player, "building_produce_collect", ("building_id", casino.Id));
        if (turn.SecondsUntilFree(Wait.FreeChips) == 0)
        {
            turn.Ask(turn.Player, "casino_collect_free_chips");
        }

        if (turn.SecondsUntilFree(Wait.FreeWheel) == 0)
        {
            Spin(turn, E_CasinoGamesCurrency.free);
        }
        else if (turn.SecondsUntilFree(Wait.BonusWheel) == 0)
        {
            Spin(turn, E_CasinoGamesCurrency.bonus);
        }
        else if (turn.Player.CountOf(item_casino_chips) > EnoughForSpin)
        {
            Spin(turn, E_CasinoGamesCurrency.casino_chips);
        }

        if (turn.Player.Journey.Areas >= AreasForGuessing && _game <= turn.Now)
        {
            _game = turn.Now + turn.Economy.Waits[Wait.FreeHigherLower];
            turn.Give(item_casino_chips, WonByGuessing);
            turn.Happened(Deed.play_higher_lower);
        }

        Shop(turn);
    }

    private static void Spin(Turn turn, E_CasinoGamesCurrency currency)
    {
        turn.Ask(turn.Player, "casino_prepare");
        turn.Ask(turn.Player, "casino_wheel_of_fortune", ("currency", currency));
    }

    /// <summary>One thing a minute. What is sold out the server knows.</summary>
    private static void Shop(Turn turn)
    {
        turn.Ask(turn.Player, "casino_shop_items");
        var offer = turn.Economy.Casino.Shop.FirstOrDefault(offer =>
            offer.Content is { } content && Wanted.Contains(content.Item)
            && turn.Player.Gambler.Bought.GetValueOrDefault(NameOf(content)) < offer.Stock
            && turn.Player.CountOf(item_casino_chips) >= offer.Chips);
        if (offer is not null)
        {
            turn.Ask(turn.Player, "casino_shop_buy", ("item", NameOf(offer.Content!.Value)));
        }
    }

    private static string NameOf(Portion content) => $"{content.Item}"["item_".Length..];
}
