using System.Collections.Concurrent;
using System.Text.Json;

namespace Velmora.Server.Web;

/// <summary>The texts of each language, as a client loads them. What isn't translated is in English.</summary>
internal sealed class TextDocuments(string folder)
{
    private const string English = "en";

    private readonly ConcurrentDictionary<string, byte[]> _documents = [];

    /// <param name="language">Its two letters.</param>
    public byte[] For(string language) =>
        _documents.GetOrAdd(File.Exists(FileOf(language)) ? language : English, Write);

    private byte[] Write(string language)
    {
        var texts = Read(English);
        foreach (var (key, text) in Read(language))
        {
            texts[key] = text;
        }

        return JsonSerializer.SerializeToUtf8Bytes(texts);
    }

    private Dictionary<string, string> Read(string language) =>
        JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllBytes(FileOf(language)))!;

    private string FileOf(string language) => Path.Combine(folder, language + ".json");
}
