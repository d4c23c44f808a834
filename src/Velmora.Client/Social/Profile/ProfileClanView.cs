namespace Velmora.Utility.UI;

/// <summary>Whose clan somebody is in, and as what.</summary>
public sealed class ProfileClanView : Node
{
    private readonly Image shieldImage, symbolImage;
    private readonly Label clanNameLabel, clanRoleLabel;

    public ProfileClanView()
    {
        (Left, Right, Height) = (0, 0, 150);
        Children =
        [
            new ListRow(),
            new Node
            {
                Left = 36,
                Width = 110,
                Height = 110,
                Children = [shieldImage = new Image { Width = 110 }, symbolImage = new Image { Width = 110 }],
            },
            new Column
            {
                Left = 180,
                Right = 30,
                Gap = 4,
                Children =
                [
                    clanNameLabel = new Label("", Letters.Name) { Left = 0, Right = 0, Align = Align.Left, IsPlain = true, Shrinks = true },
                    clanRoleLabel = new Label("", Letters.Hint) { Left = 0, Right = 0, Align = Align.Left },
                ],
            },
        ];
    }

    /// <summary>Whoever is in no clan has none to show.</summary>
    public void SetData(PlayerProfileData p_player)
    {
        var clan = p_player.clan;
        IsActive = clan.clan.Length > 0;
        shieldImage.Look = Pictures.Icon($"clan_pattern_{clan.emblem_pattern}");
        symbolImage.Look = clan.emblem_symbol > 0 ? Pictures.Icon($"clan_symbol_{clan.emblem_symbol}") : null;
        clanNameLabel.Text = clan.clan;
        clanRoleLabel.Text = LocalizationManager.GetKeyValue(
            "profile_joined_clan_time_ago",
            ("{clan_role}", $"<b>{LocalizationManager.GetKeyValue($"clan_role_{clan.role}")}</b>"),
            ("{time}", Notation.SingleLongDate(clan.join_time)));
    }
}
