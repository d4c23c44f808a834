namespace Velmora.Server.Social;

internal static class SocialFeature
{
    public static readonly Feature Feature = new()
    {
        Requests =
        [
            new("chat_overview", Chat.Overview),
            new("chat_send", Chat.Send),
            new("chat_block_add", Moderation.Block),
            new("chat_block_remove", Moderation.Unblock),
            new("chat_block_list", Moderation.List),
            new("chat_report", Moderation.Report),
            new("player_profile", Profile.Show) { CanBeAskedAgain = true },
            new("avatar_list", Portraits.List),
            new("avatar_update", Portraits.Update),
            new("communication_overview", Communication.Show),
            new("friends_overview", Friendships.List),
            new("friends_claim_reward", Rewards.Claim, Gold),
            new("friends_add_firebase", Friendships.Accept),
        ],
        UserData = Greet,
        Watch = Watch,
    };

    private static Json Greet(Turn turn)
    {
        Rewards.Announce(turn);
        Communication.RingIfNew(turn);
        return new Json
        {
            ["chat_unlock_hq_level"] = Chat.LevelOfHeadquarterThatOpens,
            ["friend_code"] = Friendships.CodeOf(turn),
        };
    }

    private static void Watch(Turn turn, Happening happening)
    {
        StreetNews.Watch(turn, happening);
        Friendships.Watch(turn, happening);
    }
}
