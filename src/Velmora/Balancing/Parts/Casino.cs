using Velmora.Server.Buildings;
using Velmora.Server.Casino;
using Velmora.Server.Empire;
using Velmora.Server.Guidance;
using Velmora.Server.Inventory;
using Velmora.Server.Tables;
using Velmora.Server.Turns;
using static Velmora.E_ItemType;

namespace Velmora.Balancing.Parts;

/// <summary>Spins the free wheel, takes the chips, and spends them in the shop, permits first.</summary>
internal sealed class Casino(Life life) : Part(life)
{
    private const int FreeChips = 10;

    /// <summary>Chips for another spin, and for how many somebody allows it.</summary>
    private const int SpinPrice = 250, EnoughForSpin = 700;

    /// <summary>What is left over of a free game after guessing well.</summary>
    private const int WonByGuessing = 46, AreasForGuessing = 10;

    private static readonly E_ItemType[] Wanted = [item_building_permit, item_book_rare, item_book_epic];

    private readonly Dictionary<CasinoOffer, int> _boughtToday = [];
    private DateTime _wheel, _chips, _game, _collected;

    public override void Play(Turn turn)
    {
        var casino = turn.Player.City.Buildings.Find(building => building is { Type: E_EmpireBuildingType.casino, Level: > 0 });
        if (casino is null)
        {
            return;
        }

        CollectChips(turn, turn.LevelOf(casino));
        if (IsDue(turn, ref _chips, Wait.FreeChips))
        {
            turn.Give(item_casino_chips, FreeChips);
        }

        if (IsDue(turn, ref _wheel, Wait.FreeWheel))
        {
            Spin(turn);
        }
        else if (turn.Player.CountOf(item_casino_chips) > EnoughForSpin)
        {
            turn.Player.Pay(item_casino_chips, SpinPrice);
            Spin(turn);
        }

        if (turn.Player.Journey.Areas >= AreasForGuessing && IsDue(turn, ref _game, Wait.FreeHigherLower))
        {
            turn.Give(item_casino_chips, WonByGuessing);
            turn.Happened(Deed.play_higher_lower);
        }

        foreach (var offer in turn.Economy.Casino.Shop.Where(offer => offer.Content is { } content && Wanted.Contains(content.Item)))
        {
            if (_boughtToday.GetValueOrDefault(offer) < offer.Stock && turn.Player.CountOf(item_casino_chips) >= offer.Chips)
            {
                turn.Player.Pay(item_casino_chips, offer.Chips);
                turn.Give([offer.Content!.Value]);
                turn.Happened(Deed.casino_shop_buy);
                _boughtToday[offer] = _boughtToday.GetValueOrDefault(offer) + 1;
            }
        }
    }

    public override void EndDay(Turn turn) => _boughtToday.Clear();

    private static bool IsDue(Turn turn, ref DateTime next, Wait wait)
    {
        var isDue = next <= turn.Now;
        next = isDue ? turn.Now + turn.Economy.Waits[wait] : next;
        return isDue;
    }

    private static void Spin(Turn turn)
    {
        turn.Give([turn.Chance.Draw(turn.Economy.Casino.Wheel, prize => prize.Weight).Content]);
        turn.Happened(Deed.spin_wheel_of_fortune);
    }

    /// <summary>The house earns by the hour, as long as there is room.</summary>
    private void CollectChips(Turn turn, Level level)
    {
        _collected = _collected == default ? turn.Now : _collected;
        var hours = (turn.Now - _collected).TotalHours;
        var chips = (int)Math.Min(hours * level[Yield.chips_per_hour], level[Yield.chips_capacity]);
        if (chips > 0)
        {
            _collected = turn.Now;
            turn.Give(item_casino_chips, chips);
            turn.Happened(Deed.casino_claim_chips, times: chips);
        }
    }
}
