using System.Text.Json;

namespace Velmora;

/// <summary>
/// The texts that were loaded last. With them the game speaks the player's language from its first frame on, also when it
/// has to say that there is no connection.
/// </summary>
internal static class KeptTexts
{
    private static readonly string Installed = Path.Combine(AppContext.BaseDirectory, "assets", "texts", "en.json");

    private static string Kept => Path.Combine(Game.Device.DataFolder, "texts.json");

    /// <summary>What a newer game says that the kept ones don't know yet is in English.</summary>
    public static Dictionary<string, string> Load()
    {
        var texts = Read(Installed) ?? [];
        foreach (var (key, text) in Read(Kept) ?? [])
        {
            texts[key] = text;
        }

        return texts;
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
