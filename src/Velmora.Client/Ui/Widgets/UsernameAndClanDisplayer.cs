namespace Velmora.Utility.UI;

/// <summary>A player's name, and the clan's below if there is one.</summary>
public sealed class UsernameAndClanDisplayer : Column
{
    private readonly Label usernameText, clanText;

    public UsernameAndClanDisplayer() =>
        Children = [usernameText = new WrittenLabel(Letters.Name), clanText = new WrittenLabel(Letters.Hint with { Size = 30 })];

    /// <summary>Under a portrait instead of beside it.</summary>
    public bool IsCentred
    {
        init => usernameText.Align = clanText.Align = value ? Align.Centre : Align.Left;
    }

    public void DisplayUsernameAndClan(string p_username, string? p_clan)
    {
        (usernameText.Text, clanText.Text) = (p_username, p_clan ?? "");
        clanText.IsActive = clanText.Text.Length > 0;
    }
}
