namespace Velmora.Managers;

/// <summary>The badges that say where something new waits. They stay over a restart until the player has looked.</summary>
public static class NotificationManager
{
    public static readonly Signal<E_NotificationZoneType> onExclamationMarkAsyncReceived = new();
    public static readonly Signal<E_NotificationZoneType> onNotificationDeleted = new();

    /// <summary>Lights a badge by the name of its zone, which may come from the server; unknown names do nothing.</summary>
    public static void EnableExclamationMark(string p_exclamationMarkType, string p_extraInfo)
    {
        var zone = WireWords.Read<E_NotificationZoneType>(p_exclamationMarkType);
        if (zone != E_NotificationZoneType.None)
        {
            Game.Device.Preferences.Set(Key(zone), p_extraInfo);
            onExclamationMarkAsyncReceived.Raise(zone);
        }
    }

    public static void NotificationHasBeenViewed(E_NotificationZoneType p_notificationType)
    {
        if (IsLit(p_notificationType))
        {
            Game.Device.Preferences.Delete(Key(p_notificationType));
            onNotificationDeleted.Raise(p_notificationType);
        }
    }

    public static bool IsLit(E_NotificationZoneType p_notificationType) =>
        Game.Device.Preferences.Has(Key(p_notificationType));

    private static string Key(E_NotificationZoneType p_zone) => $"badge_{p_zone}";
}
