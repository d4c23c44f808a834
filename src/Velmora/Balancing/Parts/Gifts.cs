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

        _days++;
        turn.Ask(turn.Player, "vip_points_collect");
        turn.Ask(turn.Player, "vip_chest_collect");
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

    public override void Play(Turn turn)
    {
        var (gold, pack) = (turn.Player.CountOf(item_gold), VipPoints.Packs[0]);
        if (Builders.Permanent(turn.Player.Account.VipLevel) == 1 && gold >= pack.Gold + Reserve)
        {
            turn.Ask(turn.Player, "vip_points_buy", ("amount", pack.Points));
        }
        else if (gold >= turn.Economy.ShopThings[item_builder_contract_2d].Gold + Reserve
            && turn.Player.CountOf(item_builder_contract_2d) == 0)
        {
            turn.Ask(turn.Player, "shop_buy_misc", ("item", "builder_contract_2d"));
        }
    }
}
