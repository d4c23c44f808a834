using System.Text.Json;

namespace Velmora;

/// <summary>What the game loads from the server beside the messages: texts and pictures.</summary>
public static class RestClient
{
    private const int LARGEST = 8 * 1024 * 1024;
    private const int MOST_PIXELS = 4096 * 4096;

    private static readonly SocketsHttpHandler connection =
        WayToServer.Open((_, certificate, _, problems) => ServerAddress.Trusts(certificate, problems));

    private static readonly HttpClient client =
        new(connection) { Timeout = TimeSpan.FromSeconds(20), MaxResponseContentBufferSize = LARGEST };

    private static int running;

    /// <summary>Whether something is still being loaded.</summary>
    public static bool IsAwaitingNews => Volatile.Read(ref running) > 0;

    /// <summary>Loads the texts of a language. If that fails, the game goes on with those that it has.</summary>
    public static void GetLanguageData(string p_languageISOCode) =>
        GameManager.Instance.Run(C_GetLanguageData(p_languageISOCode));

    /// <summary>Shows a picture as soon as it is there. If it can't be loaded, the image keeps what it shows.</summary>
    public static void LoadUISpriteFromUrl(string p_url, Image p_sprite, Action? p_callback = null) =>
        GameManager.Instance.Run(C_LoadUISprite(p_url, p_sprite, p_callback));

    /// <summary>Sends a file to somebody who isn't the game server, encrypted unless it stays on this machine.</summary>
    /// <returns>What went wrong, if anything did.</returns>
    public static async Task<string?> Upload(string p_address, string p_file)
    {
        if (!Uri.TryCreate(p_address, UriKind.Absolute, out var address) || !(address.Scheme == Uri.UriSchemeHttps || address.IsLoopback))
        {
            return $"{p_address} isn't a safe address.";
        }

        try
        {
            using var stranger = new HttpClient();
            using var content = new ByteArrayContent(await File.ReadAllBytesAsync(p_file));
            using var response = await stranger.PutAsync(address, content);
            response.EnsureSuccessStatusCode();
            return null;
        }
        catch (Exception problem) when (problem is HttpRequestException or OperationCanceledException or IOException)
        {
            Log.Error($"[LOGS RECORDER - ERROR] {problem.Message}");
            return problem.Message;
        }
    }

    private static async Routine C_GetLanguageData(string p_languageISOCode)
    {
        var address = new Uri(ServerAddress.Pages, $"/json/velmora/{p_languageISOCode}");
        var loading = Load(() => client.PostAsync(address, content: null), Read);
        await Wait.Until(() => loading.IsCompleted);
        if (loading.Result is { } loaded && KeptTexts.Complete(loaded) is var texts && !IsShown(texts))
        {
            LocalizationManager.CurrentLanguageData = texts;
            KeptTexts.Keep(loaded);
        }

        SharedData.languageDataLoaded = true;

        static async Task<Dictionary<string, string>?> Read(HttpContent p_content) =>
            JsonSerializer.Deserialize<Dictionary<string, string>>(await p_content.ReadAsStringAsync());
    }

    /// <summary>Mostly nothing is new, and then no label has to be written again.</summary>
    private static bool IsShown(Dictionary<string, string> p_texts) =>
        LocalizationManager.CurrentLanguageData is { } shown && shown.Count == p_texts.Count && !p_texts.Except(shown).Any();

    private static async Routine C_LoadUISprite(string p_url, Image p_sprite, Action? p_callback)
    {
        if (Uri.TryCreate(ServerAddress.Pages, p_url, out var address) && address.Scheme is "http" or "https")
        {
            var loading = Load(() => client.GetAsync(address, HttpCompletionOption.ResponseHeadersRead), Read);
            await Wait.Until(() => loading.IsCompleted);
            p_sprite.Look = loading.Result ?? p_sprite.Look;
        }

        p_callback?.Invoke();

        static async Task<PhotoLook?> Read(HttpContent p_content)
        {
            await p_content.LoadIntoBufferAsync(LARGEST);
            return Unpack(await p_content.ReadAsByteArrayAsync());
        }
    }

    /// <summary>Here and not when it is first shown, which would hold up the game. A small file may hold more than fits anywhere.</summary>
    private static PhotoLook? Unpack(byte[] p_file)
    {
        using var file = SKData.CreateCopy(p_file);
        using var codec = SKCodec.Create(file);
        if (codec is null || (long)codec.Info.Width * codec.Info.Height > MOST_PIXELS)
        {
            Log.Warning("[RestClient] What was loaded is no picture, or one that is too large.");
            return null;
        }

        using var packed = SKImage.FromEncodedData(file);
        return new PhotoLook(packed.ToRasterImage(ensurePixelData: true));
    }

    /// <summary>Works in the background. Whatever goes wrong is logged, and the result is nothing.</summary>
    private static async Task<T?> Load<T>(Func<Task<HttpResponseMessage>> p_ask, Func<HttpContent, Task<T?>> p_read)
        where T : class
    {
        Interlocked.Increment(ref running);
        try
        {
            using var response = await p_ask();
            response.EnsureSuccessStatusCode();
            return await p_read(response.Content);
        }
        catch (Exception problem) when (problem is HttpRequestException or OperationCanceledException or JsonException)
        {
            Log.Warning($"[RestClient] {problem.Message}");
            return null;
        }
        finally
        {
            Interlocked.Decrement(ref running);
        }
    }
}
