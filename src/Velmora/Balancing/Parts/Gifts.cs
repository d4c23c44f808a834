using Velmora.Server.Casino;
using Velmora.Server.Guidance;
using Velmora.Server.Inventory;
using Velmora.Server.Shop;
using Velmora.Server.Tables;
using Velmora.Server.Turns;
using static Velmora.E_ItemType;

namespace Velmora.Balancing.Parts;

/// <summary>Takes the points and the free chest of every day.</summary>
internal sealed class VipClub(Life life) : Part(life)
{
    private int _days;

    public override void Play(Turn turn)
    {
        if (_days > (int)Life.Days)
        {
            return;
        }

        turn.EarnVipPoints(Vip.PointsOfDay(_days++));
        turn.Happened(Deed.vip_points_collect);
        turn.Give(turn.Economy.VipChests[turn.Player.Account.VipLevel].Free);
    }
}

/// <summary>What comes for looking in and staying: the golden machine, and rewards by the minute.</summary>
internal sealed class Gifts(Life life) : Part(life)
{
    public override void Play(Turn turn)
    {
        turn.Player.Presence.Played += TimeSpan.FromMinutes(1);
        turn.Ask(turn.Player, "quests_claim_reward");
        if (turn.SecondsUntilFree(Wait.GoldenMachine) == 0)
        {
            turn.Ask(turn.Player, "golden_machine_spin");
            turn.Ask(turn.Player, "golden_machine_chest_collect");
        }
    }
}

/// <summary>Gold goes into builders, and what is left over into the next VIP level.</summary>
internal sealed class GoldShop(Life life) : Part(life)
{
    private const int Reserve = 50;

    /// <summary>The smallest pack of VIP points.</summary>
    private const int PackPrice = 50, PackPoints = 100;

    public override void Play(Turn turn)
    {
        var gold = turn.Player.CountOf(item_gold);
        if (turn.Player.Account.VipLevel < Builders.VIP_LEVEL_OF_SECOND_BUILDER && gold >= PackPrice + Reserve)
        {
            turn.Player.Pay(item_gold, PackPrice);
            turn.EarnVipPoints(PackPoints);
        }
        else if (gold >= turn.Economy.ShopThings[item_builder_contract_2d].Gold + Reserve
            && turn.Player.CountOf(item_builder_contract_2d) == 0)
        {
            turn.Ask(turn.Player, "shop_buy_misc", ("item", "builder_contract_2d"));
        }
    }
}
