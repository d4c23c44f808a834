namespace Velmora.Server.Guidance;

/// <summary>Rewards for staying: each is there after so many minutes of play.</summary>
internal static class Attendance
{
    /// <summary>Looks whether the player is still there.</summary>
    public const string Look = "attendance";

    private static readonly TimeSpan BetweenLooks = TimeSpan.FromMinutes(1);

    /// <summary>The player has come, or come back.</summary>
    public static Json Begin(Turn turn)
    {
        var presence = turn.Player.Presence;
        if (presence.Since is null)
        {
            (presence.Taken, presence.Day, presence.Since) = (turn.IsToday(presence.Day) ? presence.Taken : 0, turn.Now, turn.Now);
            turn.Wake(turn.Player, Look, BetweenLooks);
        }

        return new Json { ["online_reward"] = DescribeReward(turn) };
    }

    public static Json GoOn(Turn turn)
    {
        var presence = turn.Player.Presence;
        presence.Played = Played(turn);
        presence.Since = turn.IsOnline(turn.Player) ? turn.Now : null;
        if (presence.Since is not null)
        {
            Vip.CountVisit(turn);
            turn.Wake(turn.Player, Look, BetweenLooks);
        }

        return new Json();
    }

    public static Json Describe(Turn turn) => new()
    {
        ["online_reward"] = DescribeReward(turn),
        ["next_reward_in"] = Next(turn) is null ? Tomorrow(turn) : Countdown.None,
        ["skip_ad"] = Value.Boolean(Hall.MaySkipAds(turn)),
    };

    public static Json Collect(Turn turn)
    {
        var (presence, reward) = (turn.Player.Presence, Next(turn));
        Refuse.If(reward is null || Played(turn) + Countdown.Slack < reward.Wait, "too_soon");
        (presence.Taken, presence.Day) = (turn.IsToday(presence.Day) || reward.Number == 1 ? reward.Number : 0, turn.Now);
        (presence.Played, presence.Since) = (TimeSpan.Zero, presence.Since is null ? null : turn.Now);
        return new Json { ["rewards"] = turn.Give([turn.Economy.Chests.DrawOne(reward.Chest, turn.Chance)]) };
    }

    /// <summary>
    /// None if the player has had all of today's. Whoever stays for something over midnight gets that first, and then what the new
    /// day brings.
    /// </summary>
    private static OnlineReward? Next(Turn turn)
    {
        var (presence, rewards) = (turn.Player.Presence, turn.Economy.Quests.OnlineRewards);
        return rewards.GetValueOrDefault(presence.Taken + 1) ?? (turn.IsToday(presence.Day) ? null : rewards[1]);
    }

    /// <summary>Nobody is there while nobody looks, such as the night for which the server was off.</summary>
    private static TimeSpan Played(Turn turn)
    {
        var (presence, longest) = (turn.Player.Presence, 2 * BetweenLooks);
        var now = presence.Since is { } since ? turn.Now - since : TimeSpan.Zero;
        return presence.Played + (now < longest ? now : longest);
    }

    private static Countdown Tomorrow(Turn turn) => new(turn.Tomorrow);

    /// <summary>After the last one of a day, what is awaited is the next day.</summary>
    private static Json DescribeReward(Turn turn)
    {
        var reward = Next(turn);
        var wait = reward?.Wait ?? turn.Tomorrow - turn.Now;
        var played = reward is null ? TimeSpan.Zero : Played(turn);
        reward ??= turn.Economy.Quests.OnlineRewards[1];
        return new Json
        {
            ["minutes"] = (int)reward.Wait.TotalMinutes,
            ["rarity"] = reward.Stars,
            ["progress"] = played < wait ? played : wait,
            ["target"] = wait,
        };
    }
}
