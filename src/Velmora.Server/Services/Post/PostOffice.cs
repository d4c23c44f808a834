using System.Text.Json;
using System.Text.RegularExpressions;

namespace Velmora.Server.Services.Post;

/// <summary>Puts letters into words and sends them, while the world goes on.</summary>
internal sealed partial class PostOffice(ServerSettings settings)
{
    private const string ToTheHouse = "velmora";

    private readonly TextDocuments _texts = new(settings.TextsFolder);
    private readonly Lock _folder = new();

    /// <summary>Where letters lie that nobody carries.</summary>
    public static string FolderOf(ServerSettings settings) => Path.Combine(settings.DataFolder, "letters");

    public void Send(Letter letter) => Task.Run(async () =>
    {
        try
        {
            var texts = JsonSerializer.Deserialize<Dictionary<string, string>>(_texts.For(letter.Language))!;
            var (subject, text) = (Fill(texts[letter.Key + "_subject"], letter), Fill(texts[letter.Key], letter));
            if (settings.Mail is not { } server || !await IsSent(server, letter.To ?? server.From, subject, text))
            {
                Keep(letter.To ?? ToTheHouse, $"{subject}\n\n{text}\n");
            }
        }
        catch (Exception problem)
        {
            // What it says is secret, so the log tells only that there was one.
            settings.Log($"A letter couldn't be sent: {problem.Message}");
        }
    });

    private async Task<bool> IsSent(MailServer server, string to, string subject, string text)
    {
        try
        {
            await server.Send(to, subject, text);
            return true;
        }
        catch (Exception problem)
        {
            settings.Log($"A letter couldn't be sent, so it lies in {FolderOf(settings)}: {problem.Message}");
            return false;
        }
    }

    /// <summary>In one pass, so that a value can't hold a placeholder.</summary>
    private static string Fill(string text, Letter letter) => Placeholder().Replace(
        text,
        found => letter.Values.FirstOrDefault(value => value.Placeholder == found.Groups[1].Value).Value ?? found.Value);

    [GeneratedRegex(@"\{(\w+)\}")]
    private static partial Regex Placeholder();

    private void Keep(string to, string text)
    {
        var folder = Directory.CreateDirectory(FolderOf(settings)).FullName;
        var name = string.Concat(to.Select(letter => char.IsAsciiLetterOrDigit(letter) || letter is '@' or '.' or '-' ? letter : '_'));
        lock (_folder)
        {
            // Nobody finds half a letter, and its code is for no other user of this machine.
            var number = Directory.GetFiles(folder, "*.txt").Length + 1;
            var file = Path.Combine(folder, $"{number:0000} {name}");
            File.Create(file).Dispose();
            if (!OperatingSystem.IsWindows())
            {
                File.SetUnixFileMode(file, UnixFileMode.UserRead | UnixFileMode.UserWrite);
            }

            File.WriteAllText(file, $"{to}\n{text}");
            File.Move(file, file + ".txt");
        }
    }
}
