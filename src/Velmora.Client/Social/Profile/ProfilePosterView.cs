namespace Velmora.Utility.UI;

/// <summary>The face of a player, and what makes the others tremble.</summary>
public sealed class ProfilePosterView : Node
{
    private readonly ProfileUIFrameViewManager profileFrameManager;
    private readonly Label usernameLabel, countryLabel, statusLabel, trophiesLabel, corvaneTeamPowerLabel;
    private readonly Node editAvatarButton, editUsernameButton, viewEmpireButton;
    private readonly VipTag vipTag;
    private readonly BossCard[] bossFrames;

    public ProfilePosterView()
    {
        (Left, Right, Height, Look) = (0, 0, 800, new SkinLook(new Skin.Banner(Tone.Violet)));
        Children =
        [
            profileFrameManager = new ProfileUIFrameViewManager(p_width: 300) { Left = 36, Top = 36, IsTouchable = false },
            editAvatarButton = new SignButton("arrow", Tone.Gold)
            {
                Name = "change_avatar", Left = 274, Top = 270, Width = 76, Height = 76, Tapped = GoToChangeAvatar,
            },
            new Column
            {
                Left = 376,
                Right = 110,
                Top = 40,
                Gap = 14,
                Children =
                [
                    new Row
                    {
                        Left = 0,
                        Height = 76,
                        Gap = 20,
                        Children =
                        [
                            usernameLabel = new Label("", Letters.Title) { IsPlain = true, Shrinks = true, Align = Align.Left },
                            editUsernameButton = new SignButton("gear", Tone.Violet)
                            {
                                Name = "change_username", Tapped = GoToChangeUsername,
                            },
                        ],
                    },
                    new Row
                    {
                        Left = 0,
                        Height = 48,
                        Gap = 20,
                        Children = [vipTag = new VipTag(), countryLabel = new Label("", Letters.Sentence)],
                    },
                    statusLabel = new Label("", Letters.Sentence) { Left = 0, Right = 0, Align = Align.Left },
                    new Row
                    {
                        Left = 0,
                        Gap = 14,
                        Children =
                        [
                            new Image(Pictures.Icon("trophy")) { Width = 60 },
                            trophiesLabel = new Label("", Letters.Number with { Size = 46 }),
                        ],
                    },
                ],
            },
            new Row
            {
                Left = 36,
                Bottom = 40,
                Gap = 26,
                Children = bossFrames = [new BossCard(280) { IsTouchable = false }, new BossCard(280) { IsTouchable = false }],
            },
            new Column
            {
                Right = 36,
                Bottom = 60,
                Width = 440,
                Gap = 20,
                Children =
                [
                    new LocalizeString("profile_power", Letters.Heading),
                    new Row
                    {
                        Gap = 16,
                        Children =
                        [
                            new Image(Pictures.Icon("power")) { Width = 84 },
                            corvaneTeamPowerLabel = new Label("", Letters.Title),
                        ],
                    },
                    viewEmpireButton = new Button("view_empire") { Left = 20, Right = 20, Tapped = ViewPlayerEmpireButton },
                ],
            },
        ];
    }

    public void SetData(PlayerProfileData p_player, bool p_isOwn)
    {
        ShowPerson(p_player, p_isOwn);
        ShowStrength(p_player);
        var isInBattle = SharedData.currentScene == E_GameScenes.PVPBattleArena;
        editAvatarButton.IsActive = editUsernameButton.IsActive =
            p_isOwn && !isInBattle && !ScreensManager.Instance.IsScreenAtQueue(E_ScreenName.PVPResultScreen);
        viewEmpireButton.IsActive = !p_isOwn && !isInBattle;
    }

    private void ShowPerson(PlayerProfileData p_player, bool p_isOwn)
    {
        var vip = !p_isOwn || SharedData.privacySettingsData.showVipInfo ? p_player.vip : -1;
        vipTag.Level = vip;
        profileFrameManager.SetData(p_player.avatar, p_player.background, ProfileUIFrameViewManager.HasGoldenFrame(vip));
        usernameLabel.Text = p_player.username;
        countryLabel.Text = p_player.country.Length > 0
            ? $"{CountryFlag.Of(p_player.country)} {LocalizationManager.GetKeyValue($"country_{p_player.country.ToLowerInvariant()}")}".Trim()
            : "";
        trophiesLabel.Text = Notation.SpacedNumber(p_player.trophies);

        var isOnline = p_isOwn || p_player.last_seen == 0;
        statusLabel.Style = Letters.Sentence with { Colour = isOnline ? Palette.Green : Skin.Glass.DimText };
        statusLabel.Text = isOnline
            ? LocalizationManager.GetKeyValue("online")
            : LocalizationManager.GetKeyValue("last_seen_ago", ("{time}", Notation.ShortDate(p_player.last_seen)));
    }

    private void ShowStrength(PlayerProfileData p_player)
    {
        corvaneTeamPowerLabel.Text = Notation.SpacedNumber(p_player.corvane_power);
        foreach (var (i, frame) in bossFrames.Index())
        {
            frame.IsActive = i < p_player.strongest_bosses.Count;
            if (frame.IsActive)
            {
                var boss = p_player.strongest_bosses[i];
                frame.Display(
                    WireWords.Read<E_BossType>($"boss_{boss.name}"), WireWords.Read<E_AttributeColor>(boss.color), p_level: 0, boss.rarity);
            }
        }
    }

    private void GoToChangeAvatar() => ScreensManager.Instance.ShowScreen(E_ScreenName.ChangeAvatar);

    private void GoToChangeUsername() => ScreensManager.Instance.ShowScreen(E_ScreenName.Settings);

    private void ViewPlayerEmpireButton() => PlayerEmpireSceneManager.Visit(usernameLabel.Text);
}
