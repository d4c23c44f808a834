namespace Velmora.Managers;

public sealed partial class SettingsScreenManager
{
    public SettingsScreenManager()
        : base(E_ScreenType.BehindUI)
    {
        screenRectangle = new Panel
        {
            Left = 24,
            Right = 24,
            Children =
            [
                new TitleRibbon("settings_upper"),
                loader = new Loader(),
                scrollRect = new ScrollArea
                {
                    Left = 30,
                    Right = 30,
                    Top = 96,
                    Bottom = 24,
                    Children =
                    [
                        screenContent = new Column
                        {
                            Top = 0,
                            Left = 0,
                            Right = 0,
                            Gap = 14,
                            Padding = 10,
                            Children =
                            [
                                new SettingsHeading("settings_title_username"),
                                usernameSection = new UsernameSection(),
                                new SettingsHeading("settings_title_game"),
                                musicSwitch = new SettingsSwitch("settings_music", "guitar", SwitchMusicBehaviour),
                                sfxSwitch = new SettingsSwitch("settings_sfx", "headphone", SwitchSFXBehaviour),
                                playIn30Or60Switch = new SettingsSwitch("settings_fps", "energy", SwitchFpsMode),
                                showVipInfoSwitch = new SettingsSwitch("settings_show_vip", "crown", SwitchShowVipLevel),
                                eventsSwitch = new SettingsSwitch("settings_events", "xp", state => EventsManager.IsOn = state),
                                new SettingsHeading("settings_title_push"),
                                pushSection = new PushSection(),
                                secureAccountTitleLabel = new SettingsHeading(),
                                secureAccountSecuredInfoLabel = new LocalizeString("settings_account_secured", Letters.Sentence)
                                {
                                    Left = 20,
                                    Right = 20,
                                    Align = Align.Left,
                                },
                                new Row
                                {
                                    Left = 0,
                                    Right = 0,
                                    Gap = 24,
                                    Children =
                                    [
                                        secureAccountSecureButton = new Button("settings_button_secure_account")
                                        {
                                            Grow = 1,
                                            Tapped = SecureAccountButton,
                                        },
                                        secureAccountRecoverButton = new Button(p_colour: Tone.Blue)
                                        {
                                            Grow = 1,
                                            Tapped = RecoverAccountButton,
                                        },
                                    ],
                                },
                                new Divider { Left = 0, Right = 0 },
                                new Row
                                {
                                    Left = 0,
                                    Right = 0,
                                    Gap = 24,
                                    Children =
                                    [
                                        currentLanguageButton = new Button(p_colour: Tone.Blue)
                                        {
                                            Grow = 1,
                                            Tapped = LanguageSelectButton,
                                        },
                                        supportButton = new Button("settings_button_support", Tone.Blue)
                                        {
                                            Grow = 1,
                                            Tapped = AskForSupportButton,
                                        },
                                    ],
                                },
                            ],
                        },
                    ],
                },
                new Node { Name = "recorder", Width = 300, Height = 60, Top = 0, Tapped = ActivateLogsRecorederButton },
                new CloseButton(),
            ],
        };
    }
}
