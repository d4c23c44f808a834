namespace Velmora.Server.Services;

/// <summary>The address by which a player can get the account back. It has the player's number.</summary>
public sealed class Mailbox : IDocument<Mailbox>, INamed
{
    public static DocumentKind<Mailbox> Kind { get; } = new("mailbox", StoredForms.Default.Mailbox);

    /// <summary>The address. Empty until the player has proved one.</summary>
    public string Name { get; set; } = "";
}
