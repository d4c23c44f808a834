using System.Text.Json.Nodes;

namespace Velmora.Server.Social.Friends;

/// <summary>Whom a player can count on.</summary>
public sealed class Circle : IDocument<Circle>, INamed
{
    public static DocumentKind<Circle> Kind { get; } = new("circle", StoredForms.Default.Circle)
    {
        Steps = [BefriendInviter],
    };

    /// <summary>The player's code: whoever brings it along is his friend. Empty until he has been in the game.</summary>
    public string Name { get; set; } = "";

    /// <summary>In the order in which they came.</summary>
    public List<long> Friends { get; set; } = [];

    /// <summary>What residents and the player have done for each other, as far as they aren't friends yet.</summary>
    public Dictionary<long, int> Favours { get; set; } = [];

    /// <summary>All of it since the last one became a friend.</summary>
    public int FavoursInAll { get; set; }

    /// <summary>Whose code has brought the player.</summary>
    public long? InvitedBy { get; set; }

    /// <summary>Both get something for it once the player has settled in.</summary>
    public bool IsInvitationOpen { get; set; }

    /// <summary>The rewards for powerful friends that have been promised, by how many there had to be, and those that were taken.</summary>
    public HashSet<int> Promised { get; set; } = [];
    public HashSet<int> Taken { get; set; } = [];

    /// <summary>What friends have brought so far.</summary>
    public int Gold { get; set; }

    public bool Knows(long player) => Friends.Contains(player);

    /// <summary>Whoever came by invitation once had no friend; only the other one had. Before, it also said where each works.</summary>
    private static void BefriendInviter(JsonObject circle)
    {
        var friends = circle["friends"]!.AsArray().Select(one => (long)(one is JsonObject friend ? friend["id"] : one)!).ToList();
        if ((long?)circle["invited_by"] is { } inviter && !friends.Contains(inviter))
        {
            friends.Insert(0, inviter);
        }

        circle["friends"] = new JsonArray([.. friends]);
    }
}
