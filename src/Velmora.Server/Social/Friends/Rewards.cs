namespace Velmora.Server.Social.Friends;

/// <summary>What friends bring: gold for each, and more when they have become powerful.</summary>
internal static class Rewards
{
    /// <summary>Friends grow without the player, so somebody has to look.</summary>
    public static void Announce(Turn turn)
    {
        var (circle, powerful) = (turn.Player.Circle, CountPowerful(turn));
        foreach (var reward in turn.Economy.Social.FriendRewards.Values.Where(reward => reward.Friends <= powerful && circle.Promised.Add(reward.Friends)))
        {
            turn.Tell(
                turn.Player,
                E_InboxMessageType.friend_power_reward,
                new Notice
                {
                    Words = { ["item_name"] = WireWords.NameOf(reward.Thing.Item) },
                    Numbers = { ["num_friends"] = reward.Friends, ["gold"] = reward.Gold, ["item_amount"] = reward.Thing.Amount.Pieces },
                },
                isClaimable: true);
        }
    }

    /// <summary>Each message is worth something once.</summary>
    public static Json Claim(Turn turn)
    {
        var (inbox, id) = (turn.Player.Inbox, turn.Number("claim_id"));
        if (turn.Text("type") is "gold")
        {
            var message = inbox.Claim(E_InboxMessageType.friend_recruited, id);
            return new Json { ["reward"] = TakeGold(turn, message.Content.Numbers["gold"]) };
        }

        var reward = turn.Economy.Social.FriendRewards[inbox.Claim(E_InboxMessageType.friend_power_reward, id).Content.Numbers["num_friends"]];
        turn.Player.Circle.Taken.Add(reward.Friends);
        return new Json { ["reward"] = [TakeGold(turn, reward.Gold), .. turn.Give([reward.Thing])] };
    }

    public static Json Describe(Turn turn, Player player)
    {
        var circle = player.Circle;
        return new Json
        {
            ["friend_stats"] = new Json
            {
                ["recruited"] = circle.Friends.Count,
                ["powered"] = CountPowerful(turn),
                ["assigned"] = circle.Friends.Count(friend => turn.WorkplaceOf(friend) is not null),
            },
            ["friend_rewards"] =
            [
                .. turn.Economy.Social.FriendRewards.Values.Select(reward => new Json
                {
                    ["friends"] = reward.Friends,
                    ["reward"] =
                    [
                        turn.Describe(E_ItemType.item_gold, reward.Gold), turn.Describe(reward.Thing.Item, reward.Thing.Amount.Pieces),
                    ],
                    ["claimed"] = Value.Boolean(circle.Taken.Contains(reward.Friends)),
                }),
            ],
            ["friend_reward_gold"] = circle.Gold,
        };
    }

    private static int CountPowerful(Turn turn) => turn.Player.Circle.Friends
        .Count(friend => turn.PlayerWith(friend).Account.Power >= turn.Economy.Social.Friends[FriendRule.PowerfulFrom]);

    private static Json TakeGold(Turn turn, int gold)
    {
        turn.Player.Circle.Gold += gold;
        return turn.Give(E_ItemType.item_gold, gold);
    }
}

/// <param name="Friends">How many have to be powerful.</param>
public sealed record FriendReward(int Friends, int Gold, Portion Thing)
{
    internal static FriendReward Read(Row row) =>
        new(row.Number("friends", least: 1), row.Number("gold", least: 1), row.Portion("item", "amount"));
}
