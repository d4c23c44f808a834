namespace Velmora.Utility.UI;

/// <summary>A player's name, and the clan's below if there is one.</summary>
public sealed class UsernameAndClanDisplayer : Node
{
    private readonly Node usernameWithClanContainer, usernameWithoutClanContainer;
    private readonly Label usernameWithClanText, clanText, usernameWithoutClanText;

    public UsernameAndClanDisplayer()
    {
        Height = 96;
        Children =
        [
            usernameWithClanContainer = new Column
            {
                Left = 0,
                Right = 0,
                Children =
                [
                    usernameWithClanText = Written(Letters.Name),
                    clanText = Written(Letters.Hint with { Size = 30 }),
                ],
            },
            usernameWithoutClanContainer = new Node { Children = [usernameWithoutClanText = Written(Letters.Name)] },
        ];
    }

    public void DisplayUsernameAndClan(string p_username, string? p_clan)
    {
        var hasClan = !string.IsNullOrEmpty(p_clan);
        (usernameWithClanContainer.IsActive, usernameWithoutClanContainer.IsActive) = (hasClan, !hasClan);
        (usernameWithClanText.Text, clanText.Text, usernameWithoutClanText.Text) = (p_username, p_clan ?? "", p_username);
    }

    private static Label Written(TextStyle p_style) => new("", p_style)
    {
        Left = 0,
        Right = 0,
        Align = Align.Left,
        IsPlain = true,
        Shrinks = true,
    };
}
