using System.Diagnostics;
using Tmds.DBus.Protocol;

namespace Velmora.Engine;

/// <summary>What the system shows of a program that nobody is looking at. On Windows only installed programs may do that.</summary>
internal static class Notices
{
    private const string Service = "org.freedesktop.Notifications";

    public static bool ArePossible => OperatingSystem.IsMacOS() || (OperatingSystem.IsLinux() && DBusAddress.Session is not null);

    public static async Task Show(string text)
    {
        try
        {
            if (OperatingSystem.IsMacOS())
            {
                // The text is an argument, so nothing in it can become a command.
                using var _ = Process.Start("osascript",
                    ["-e", "on run words", "-e", "display notification (item 1 of words) with title \"Velmora\"", "-e", "end run", text]);
            }
            else if (DBusAddress.Session is { } address)
            {
                using var connection = new DBusConnection(address);
                await connection.ConnectAsync();
                await connection.CallMethodAsync(Write(connection, text));
            }
        }
        catch (Exception problem)
        {
            Log.Warning($"[Notices] {problem.Message}");
        }
    }

    private static MessageBuffer Write(DBusConnection connection, string text)
    {
        using var writer = connection.GetMessageWriter();
        writer.WriteMethodCallHeader(
            Service, "/org/freedesktop/Notifications", Service, "Notify", "susssasa{sv}i");
        writer.WriteString("Velmora");
        writer.WriteUInt32(0);
        writer.WriteString("");
        writer.WriteString("Velmora");
        writer.WriteString(text);
        writer.WriteArray(Array.Empty<string>());
        writer.WriteDictionary(new Dictionary<string, VariantValue>());
        writer.WriteInt32(-1);
        return writer.CreateMessage();
    }
}
