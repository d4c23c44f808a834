namespace Velmora.Server.Inventory;

/// <summary>How things come to a player and go, whichever part of the game keeps them.</summary>
internal static class Belongings
{
    extension(Player player)
    {
        public int CountOf(E_ItemType item) =>
            item.Total is { } total ? player.Purse[total] : player.Bag.Items.GetValueOrDefault(item);

        /// <summary>Refuses if there isn't enough.</summary>
        public void Pay(E_ItemType item, int amount)
        {
            if (item.Total is { } total)
            {
                player.Purse.Pay(total, amount);
            }
            else
            {
                player.Bag.Use(item, amount);
            }
        }
    }

    extension(Turn turn)
    {
        public bool CanPay(IEnumerable<Portion> price) =>
            price.All(part => turn.Player.CountOf(part.Item) >= turn.Worth(part.Amount));

        /// <summary>Refuses if anything is missing.</summary>
        public void Pay(IEnumerable<Portion> price)
        {
            foreach (var part in price)
            {
                turn.Player.Pay(part.Item, turn.Worth(part.Amount));
            }
        }

        /// <summary>What something is made of, and how much of it the player has.</summary>
        public Value DescribeMaterials(IEnumerable<Portion> materials) => [.. materials.Select(part => new Json
        {
            ["item"] = WireWords.NameOf(part.Item),
            ["required"] = part.Amount.Pieces,
            ["available"] = turn.Player.CountOf(part.Item),
        })];

        public Value Give(IEnumerable<Portion> portions) => [.. portions.Select(portion => turn.Give(portion.Item, turn.Worth(portion.Amount)))];

        /// <summary>To the player who asks.</summary>
        /// <returns>How the client reads it.</returns>
        public Json Give(E_ItemType item, int amount)
        {
            if (item.Total is { } total)
            {
                turn.Player.Purse.Earn(total, Math.Min(amount, turn.RoomFor(total)));
            }
            else if (item is E_ItemType.item_vip_points)
            {
                turn.EarnVipPoints(amount);
            }
            else
            {
                turn.Player.Bag.Add(item, amount);
            }

            return turn.Describe(item, amount);
        }

        public Json Describe(E_ItemType item, int amount)
        {
            var kind = turn.Economy.Items[item];
            return new Json
            {
                ["type"] = kind.List,
                ["item"] = $"{item}"["item_".Length..],
                ["amount"] = amount,
                ["rarity"] = kind.Rarity,
            };
        }

        /// <summary>The training camp has a safe for the bosses' coins. What doesn't fit in is lost.</summary>
        public int RoomFor(Total total)
        {
            if (total is not BossCoins)
            {
                return int.MaxValue;
            }

            var camp = turn.Player.City.Buildings.Find(building => building.Type is E_EmpireBuildingType.boss_training_camp);
            var capacity = camp is null ? 0 : turn.KindOf(camp).At(camp.Level)?[Yield.boss_coin_capacity] ?? 0;
            return Math.Max(0, capacity - turn.Player.Purse[BossCoins]);
        }
    }
}
