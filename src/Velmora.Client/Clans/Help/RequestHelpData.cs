namespace Velmora.Data;

/// <summary>A member of the clan needs a hand. The chat tells of it in the same words as the list.</summary>
public sealed class RequestHelpData(ChatMessage p_request)
{
    public readonly int requestId = p_request.request_id;
    public readonly string profileUsername = p_request.username;
    public readonly string clanRole = p_request.role;
    public readonly int profileAvatarIndex = p_request.avatar;
    public readonly int profileBackgroundIndex = p_request.background;
    public readonly bool avatar_frame = p_request.avatar_frame;
    public readonly int buildingLevel = p_request.level;
    public readonly string building = p_request.building;
    public readonly int maxProgessValue = Math.Max(1, p_request.helpers_max);
    public readonly DateTime timeAgoDateTime = p_request.messageDateTime;

    public int currentProgressValue = p_request.helpers;

    /// <summary>The player has lent a hand, or it is too late.</summary>
    public bool isDone;
}
