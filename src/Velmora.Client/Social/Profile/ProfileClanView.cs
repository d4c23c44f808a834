namespace Velmora.Utility.UI;

/// <summary>Whose clan somebody is in, and as what; and what the player may do about that.</summary>
public sealed class ProfileClanView : Column
{
    private readonly TweenButton clanButton;
    private readonly ClanEmblem emblem;
    private readonly Label clanNameLabel, clanRoleLabel;
    private readonly Row powers;
    private readonly Button promoteButton, demoteButton, kickButton;

    private PlayerProfileData player = new();

    public ProfileClanView()
    {
        (Left, Right, Gap) = (0, 0, 14);
        Children =
        [
            clanButton = new TweenButton
            {
                Left = 0,
                Right = 0,
                Height = 150,
                animationTargetScale = 0.98,
                Tapped = () => ClanJoinInfoCellview.ShowProfile(player.clan.clan),
                Children =
                [
                    new ListRow(),
                    emblem = new ClanEmblem(p_width: 110) { Left = 36 },
                    new Column
                    {
                        Left = 180,
                        Right = 30,
                        Gap = 4,
                        Children =
                        [
                            clanNameLabel = new WrittenLabel(Letters.Name),
                            clanRoleLabel = new Label("", Letters.Hint) { Left = 0, Right = 0, Align = Align.Left },
                        ],
                    },
                ],
            },
            powers = new Row
            {
                Gap = 20,
                Children =
                [
                    kickButton = new Button("kick_uppercase", Tone.Red) { Width = 400, Tapped = KickButton },
                    demoteButton = new Button("demote_uppercase", Tone.Red) { Width = 400, Tapped = DemoteButton },
                    promoteButton = new Button("promote_uppercase") { Width = 400, Tapped = PromoteButton },
                ],
            },
        ];
    }

    /// <summary>Whoever is in no clan has none to show.</summary>
    public void SetData(PlayerProfileData p_player)
    {
        player = p_player;
        var clan = p_player.clan;
        IsActive = clan.clan.Length > 0;
        (clanButton.Name, clanNameLabel.Text) = (clan.clan, clan.clan);
        emblem.Show(clan.emblem_pattern, clan.emblem_symbol);
        clanRoleLabel.Text = LocalizationManager.GetKeyValue(
            "profile_joined_clan_time_ago",
            ("{clan_role}", $"<b>{LocalizationManager.GetKeyValue($"clan_role_{clan.role}")}</b>"),
            ("{time}", Notation.SingleLongDate(clan.join_time)));
        powers.IsActive = clan.buttons.Count > 0;
        promoteButton.IsActive = clan.buttons.Contains("promote");
        demoteButton.IsActive = clan.buttons.Contains("demote");
        kickButton.IsActive = clan.buttons.Contains("kick");
    }

    protected override void OnCreated()
    {
        WhileAlive(GameAPI.onPlayerWasPromoted, AskAnew);
        WhileAlive(GameAPI.onPlayerWasDemoted, AskAnew);
        WhileAlive(GameAPI.onPlayerWasKicked, AskAnew);
    }

    /// <summary>What may be done next depends on what has become of him.</summary>
    private void AskAnew()
    {
        if (IsEnabled)
        {
            GameManager.API.PlayerProfile(SharedData.playerData.currentProfileRequested);
        }
    }

    /// <summary>Whoever makes a co-leader a leader hands over to him.</summary>
    private void PromoteButton() => Confirm(
        player.clan.ClanRole is E_ClanRole.co_leader
            ? E_simpleDialogType.ClanPromoteToLeaderConfimation
            : E_simpleDialogType.ClanPromoteConfirmation,
        GameManager.API.ClanPromote);

    private void DemoteButton() => Confirm(E_simpleDialogType.ClanDemoteConfirmation, GameManager.API.ClanDemote);

    private void KickButton() => Confirm(E_simpleDialogType.ClanKickConfirmation, GameManager.API.ClanKick);

    private void Confirm(E_simpleDialogType p_question, Func<string, WssRequest> p_request) =>
        ScreensManager.Instance.ShowSimpleDialog(p_question, () =>
        {
            ScreensManager.Instance.CloseCurrentScreen();
            p_request(player.username);
        });
}
