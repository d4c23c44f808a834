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
            new("player_profile", Profile.Show),
            new("avatar_list", Portraits.List),
            new("avatar_update", Portraits.Update),
        ],
        Watch = StreetNews.Watch,
    };
}
