using System.Reflection;
using Velmora.Engine;

namespace Velmora.Driving;

/// <summary>Players start a new program, scripts the next game in the same one: it has to know as little.</summary>
internal static class FormerGame
{
    private static readonly List<FieldInfo> Nodes =
    [
        .. typeof(Game).Assembly.GetTypes()
            .SelectMany(type => type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
            .Where(field => field.FieldType.IsAssignableTo(typeof(Node))),
    ];

    /// <summary>Whoever asks for a part of the game that isn't there yet finds nothing, and not what was there before.</summary>
    public static void Forget() => Nodes.ForEach(field => field.SetValue(null, null));
}
