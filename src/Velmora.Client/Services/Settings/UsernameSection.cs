namespace Velmora.Managers;

/// <summary>Where the player takes another name: free the first time, for gold from then on.</summary>
public sealed class UsernameSection : Column
{
    private readonly InputField changeUsernameInputField;
    private readonly Button changeUsernameFreeButton, changeUsernameGoldButton;

    private WssRequest? renaming;

    public UsernameSection()
    {
        (Left, Right, Gap) = (0, 0, 8);
        Children =
        [
            new Row
            {
                Left = 0,
                Right = 0,
                Gap = 24,
                Children =
                [
                    changeUsernameInputField = new InputField
                    {
                        Name = "username", Grow = 1, MaxLength = NameRules.MOST_CHARACTERS, Submitted = ChangeUsername,
                    },
                    changeUsernameFreeButton = new Button("settings_button_change_username")
                    {
                        Width = 360,
                        Tapped = ChangeUsername,
                    },
                    changeUsernameGoldButton = new Button("settings_button_change_username", Tone.Gold)
                    {
                        Width = 440,
                        Price = NameRules.RENAME_PRICE,
                        Tapped = ChangeUsername,
                    },
                ],
            },
            new LocalizeString("settings_username_rule", Letters.Hint) { Left = 20, Right = 20, Align = Align.Left },
        ];
    }

    /// <param name="p_settings">The settings, or the reply to a new name.</param>
    public void UpdateChangeUsernameSection(JSONNode p_settings)
    {
        changeUsernameInputField.Text = "";
        changeUsernameInputField.Placeholder = SharedData.username;
        var isFree = p_settings["username_free_change"] == 1;
        (changeUsernameFreeButton.IsActive, changeUsernameGoldButton.IsActive) = (isFree, !isFree);
    }

    protected override void OnCreated() => WhileAlive(GameAPI.OnUsernameAnswered, OnUsernameAnswered);

    /// <summary>The buttons rest while the server thinks, and come back even if no reply ever does.</summary>
    protected override void OnFrame()
    {
        var isFree = renaming is null or { IsOver: true };
        if (changeUsernameFreeButton.IsInteractable != isFree)
        {
            changeUsernameFreeButton.IsInteractable = changeUsernameGoldButton.IsInteractable = isFree;
        }
    }

    private void ChangeUsername()
    {
        var name = SharedData.tempUsername = changeUsernameInputField.Text;
        if (name.Length == 0 || name == SharedData.username || renaming is { IsOver: false })
        {
            return;
        }

        ScreensManager.Instance.ShowSimpleDialog(
            !NameRules.IsValid(name) ? E_simpleDialogType.SettingsUsernameInvalidUsername
            : changeUsernameFreeButton.IsActive ? E_simpleDialogType.SettingsUsernameConfirm
            : SharedData.resourcesData.Gold < NameRules.RENAME_PRICE ? E_simpleDialogType.SettingsUsernameNotEnoughGold
            : E_simpleDialogType.SettingsUsernameConfirmForGold,
            () => TakeUsername(name));
    }

    private void TakeUsername(string p_name)
    {
        SharedData.tempUsername = p_name;
        renaming = GameManager.API.UpdateSettings("username", p_name);
    }

    private void OnUsernameAnswered(JSONNode p_reply)
    {
        if (p_reply["username"].Exists)
        {
            UpdateChangeUsernameSection(p_reply);
        }

        ScreensManager.Instance.ShowSimpleDialog(
            p_reply["username"].Exists ? E_simpleDialogType.SettingsUsernameChanged
            : p_reply["error"] == "not_enough_gold" ? E_simpleDialogType.SettingsUsernameNotEnoughGold
            : p_reply["username_error"] != "already_exists" ? E_simpleDialogType.SettingsUsernameInvalidUsername
            : changeUsernameFreeButton.IsActive ? E_simpleDialogType.SettingsUsernameAlreadyInUse
            : E_simpleDialogType.SettingsUsernameAlreadyInUseForGold,
            () => TakeUsername(SharedData.tempUsernameProposal));
    }
}
