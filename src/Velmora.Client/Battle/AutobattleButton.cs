namespace Velmora.Managers;

/// <summary>Lets the team fight by itself, for those who have the VIP level. The others learn what they need.</summary>
public sealed class AutobattleButton : TweenButton
{
    private const string PREFERENCE = "autobattle";

    private readonly Label label;
    private readonly Image lockImage;
    private readonly ShineEffect shine;

    public AutobattleButton()
    {
        (Name, Width, Height, Tapped) = ("auto", 276, 128, AutobattleButtonClicked);
        Children =
        [
            new Node
            {
                Left = 10,
                Right = 10,
                Top = 6,
                Bottom = 6 + Skin.Key.PressDepth,
                Mask = Mask.Box,
                Children = [shine = new ShineEffect { Left = -130 }],
            },
            new Row
            {
                Y = Skin.Key.PressDepth / 2,
                Gap = 12,
                Children = [lockImage = new Image(Pictures.Icon("lock")) { Width = 54 }, label = new Label("", Letters.Name)],
            },
        ];
    }

    public bool IsOn { get; private set; }

    private static bool IsAllowed => E_BenefitType.unlocks_auto_battle.IsFor(SharedData.playerData.selfPlayerData.vip);

    private static int LeastLevel => VipFeatures.Levels[E_BenefitType.unlocks_auto_battle];

    protected override void OnStarted()
    {
        IsOn = IsAllowed && Stage.Device.Preferences.Get(PREFERENCE, 0) == 1;
        SetAutobattleButtonDisplay();
    }

    private void AutobattleButtonClicked()
    {
        if (IsAllowed)
        {
            IsOn = !IsOn;
            if (!Stage.Device.Preferences.Has(PREFERENCE))
            {
                GameManager.API.QuestProgress($"{E_QuestKey.pvp_auto_battle}");
            }

            Stage.Device.Preferences.Set(PREFERENCE, IsOn ? 1 : 0);
            SetAutobattleButtonDisplay();
        }
        else
        {
            var message = LocalizationManager.GetKeyValue(
                "on_vip_level4_you_unlock_auto_battle",
                ("{open_color_tag}", "<b><color=#8bd9f1>"), ("{close_color_tag}", "</color></b>"), ("{num}", LeastLevel));
            TooltipManager.Instance.ShowTooltip(message, this);
        }
    }

    private void SetAutobattleButtonDisplay()
    {
        var tone = IsOn ? Tone.Green : IsAllowed ? Tone.Blue : Tone.Grey;
        Look = new SkinLook(new Skin.Key(tone, Skin.KeyState.Normal));
        lockImage.IsActive = !IsAllowed;
        label.Style = Letters.OnKey(tone) with { Size = 56 };
        label.Text = IsAllowed
            ? LocalizationManager.GetKeyValue("auto_uppercase")
            : $"{LocalizationManager.GetKeyValue("vip_upper")} {LeastLevel}";
        if (IsOn)
        {
            shine.Init(p_finalAnchorPos: 270);
        }
        else
        {
            shine.StopSequence();
        }
    }
}
