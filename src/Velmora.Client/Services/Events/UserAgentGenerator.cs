using System.Runtime.InteropServices;

namespace Velmora.Utility;

/// <summary>What the game calls itself, once, when it gets an account: the way browsers do.</summary>
public static class UserAgentGenerator
{
    public static string GetUserAgent()
    {
        var device = Game.Device;
        var system = Environment.OSVersion;
        return $"velmora/5.4.0 ({system.Platform} {system.Version}; {device.Language}; {RuntimeInformation.OSArchitecture}; {device.OperatingSystem})";
    }
}
