namespace Velmora.Managers;

/// <summary>When a badge is lit, if not simply because somebody has told that something new waits there.</summary>
internal sealed record BadgeZone
{
    /// <summary>Whether the player is looking at it already.</summary>
    public Func<bool> IsSeen { get; init; } = () => false;

    /// <summary>For what follows from the player's state.</summary>
    public Func<bool> IsDue { get; init; } = () => false;

    /// <summary>It is also lit while one of these is.</summary>
    public E_NotificationZoneType[] Children { get; init; } = [];
}
