using System.Text.Json;

namespace Velmora;

/// <summary>
/// The texts that were loaded last. With them the game speaks the player's language from its first frame on, also when it
/// has to say that there is no connection.
/// </summary>
internal static class KeptTexts
{
    private static readonly Dictionary<string, string> english =
        Read(Path.Combine(AppContext.BaseDirectory, "assets", "texts", "en.json")) ?? [];

    private static string Kept => Path.Combine(Game.Device.DataFolder, "texts.json");

    public static Dictionary<string, string> Load() => Complete(Read(Kept) ?? []);

    /// <summary>What a newer game says, and these texts don't know yet, is in English.</summary>
    public static Dictionary<string, string> Complete(Dictionary<string, string> p_texts)
    {
        var all = new Dictionary<string, string>(english);
        foreach (var (key, text) in p_texts.Where(text => !string.IsNullOrEmpty(text.Value)))
        {
            all[key] = text;
        }

        return all;
    }

    public static void Keep(IReadOnlyDictionary<string, string> p_texts) =>
        SafeFile.Write(Kept, JsonSerializer.SerializeToUtf8Bytes(p_texts));

    private static Dictionary<string, string>? Read(string p_file)
    {
        try
        {
            return SafeFile.Read(p_file) is { } texts ? JsonSerializer.Deserialize<Dictionary<string, string>>(texts) : null;
        }
        catch (JsonException)
        {
            Log.Warning($"[KeptTexts] {p_file} is damaged.");
            return null;
        }
    }
}
