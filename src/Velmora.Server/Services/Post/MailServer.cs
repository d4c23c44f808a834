using System.Text.Json;
using MailKit.Net.Smtp;
using MailKit.Security;
using MimeKit;

namespace Velmora.Server.Services.Post;

/// <summary>Who carries letters to their addresses. Without one they stay in a folder.</summary>
/// <param name="From">The address that letters come from, and to which players' own letters go.</param>
public sealed record MailServer(string Host, string From, int Port = 587, string User = "", string Password = "")
{
    private const int TlsFromTheStart = 465;

    private static readonly JsonSerializerOptions Names = new() { PropertyNameCaseInsensitive = true };

    /// <exception cref="InvalidDataException">Says what is wrong with the file.</exception>
    public static MailServer Read(string file)
    {
        try
        {
            var server = JsonSerializer.Deserialize<MailServer>(File.ReadAllBytes(file), Names);
            return server is { Host.Length: > 0 } && MailboxAddress.TryParse(server.From, out _)
                ? server
                : throw new InvalidDataException($"{file} must say \"host\" and \"from\", an e-mail address.");
        }
        catch (JsonException problem)
        {
            throw new InvalidDataException($"{file} is not valid: {problem.Message}", problem);
        }
    }

    /// <summary>Only a server on this machine may be spoken to without encryption: letters hold codes.</summary>
    internal async Task Send(string to, string subject, string text)
    {
        using var message = new MimeMessage
        {
            Subject = subject,
            Body = new TextPart("plain") { Text = text },
        };
        message.From.Add(MailboxAddress.Parse(From));
        message.To.Add(MailboxAddress.Parse(to));
        var security = Port == TlsFromTheStart ? SecureSocketOptions.SslOnConnect
            : Host is "localhost" or "127.0.0.1" or "::1" ? SecureSocketOptions.StartTlsWhenAvailable
            : SecureSocketOptions.StartTls;
        using var client = new SmtpClient();
        await client.ConnectAsync(Host, Port, security);
        if (User.Length > 0)
        {
            await client.AuthenticateAsync(User, Password);
        }

        await client.SendAsync(message);
        await client.DisconnectAsync(quit: true);
    }
}
