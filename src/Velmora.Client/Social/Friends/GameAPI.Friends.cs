namespace Velmora.API;

public sealed partial class GameAPI
{
    public static readonly Signal onFriendsOverviewReceived = new();

    /// <summary>Nothing waits in this message any more.</summary>
    public static readonly Signal<InboxMessageData> onFriendsClaimRewardReceived = new();

    public WssRequest FriendsOverview() => AskFor("friends_overview", reply =>
    {
        SharedData.friends.UpdateRecruitedFriends(reply["friends"]);
        onFriendsOverviewReceived.Raise();
    });

    public WssRequest FriendsClaimReward(InboxMessageData p_message, E_FriendReward p_type) => AskFor(
        "friends_claim_reward",
        reply =>
        {
            ApplyTotals(reply, E_ItemType.item_gold);
            ItemDataParser.ParseJsonList(reply["reward"], p_updateLocalData: true, p_blockMainResourcesUpdate: true);
            p_message.claimable = false;
            onFriendsClaimRewardReceived.Raise(p_message);

            // More of it shows on the list of the friends.
            CommunicationOverview();
        },
        refusal =>
        {
            ApplyTotals(refusal);
            CommunicationOverview();
        },
        ("claim_id", p_message.claimId),
        ("type", p_type));

    /// <summary>Tells whose code has brought the player. The server decides whether he is new enough.</summary>
    public WssRequest FriendsAddFirebase(string p_friendCode) => Ask(
        "friends_add_firebase", reply => InviteLinks.OnCodeRegistered(p_friendCode, reply), ("friend_code", p_friendCode));
}
