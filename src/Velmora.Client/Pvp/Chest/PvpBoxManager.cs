namespace Velmora.Managers;

/// <summary>The chest for victories: how many are in it, or how long it still rests. A tap opens it, or explains why not.</summary>
public sealed class PvpBoxManager : TweenButton
{
    private readonly Image chestImage, iconSkipObject;
    private readonly SpecialOfferIconVfxManager chestEffect;
    private readonly ProgressBar progressBar;
    private readonly Label explanation;

    private WssRequest? request;

    public PvpBoxManager()
    {
        (Name, Height, animationTargetScale, Tapped) = ("pvp chest", 250, 0.97, PvpBoxButton);
        Look = new SkinLook(new Skin.InnerPanel());
        Children =
        [
            chestEffect = new SpecialOfferIconVfxManager(chestImage = new Image(Pictures.Icon("chest_silver")) { Width = 190 }, p_size: 190)
            {
                Left = 40,
            },
            iconSkipObject = new Image(Pictures.Icon("clock")) { Left = 166, Bottom = 24, Width = 76 },
            new Column
            {
                Left = 270,
                Right = 44,
                Gap = 16,
                Children =
                [
                    new LocalizeString("pvp_chest_title", Letters.Name) { Left = 0, Right = 0, Align = Align.Left, Shrinks = true },
                    progressBar = new ProgressBar(Palette.Gold) { Left = 0, Right = 0, Height = 48 },
                    explanation = new Label("", Letters.Hint) { Left = 0, Right = 0, Align = Align.Left, Shrinks = true },
                ],
            },
        ];
    }

    private static SO_PvpBoxInfo Info => SharedData.pvpBoxInfo;

    protected override void OnCreated()
    {
        WhileEnabled(GameManager.OnTimersUpdate, InitPvpBox);
        WhileEnabled(WSSConnectionManager.OnMessageApplied, _ => InitPvpBox());
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        InitPvpBox();
    }

    private void InitPvpBox()
    {
        var (isResting, isReady) = (Info.IsResting, Info.IsReady);
        (iconSkipObject.IsActive, chestEffect.IsCalling) = (isResting, isReady);
        chestImage.Tint = isResting ? Tint.Grey(0.8) : null;
        chestImage.Opacity = isReady || isResting ? 1 : 0.6;
        progressBar.IsActive = !isResting;
        progressBar.Share = (double)Info.pvp_chest_counter / SO_PvpBoxInfo.WINS_FOR_CHEST;
        progressBar.Text = Info.IsFull ? "" : $"{Info.pvp_chest_counter} / {SO_PvpBoxInfo.WINS_FOR_CHEST}";
        explanation.Text = isResting
            ? Notation.ShortDate(Info.pvp_chest_next.AccurateTimeLeft)
            : LocalizationManager.GetKeyValue(isReady ? "pvp_chest_ready" : "pvp_chest_filling");
    }

    private void PvpBoxButton()
    {
        if (Info.IsReady)
        {
            Collect();
        }
        else if (!Info.IsResting)
        {
            TooltipManager.Instance.ShowTooltip(
                LocalizationManager.GetKeyValue(
                    "pvp_box_tooltip_info_message_new",
                    ("{pvp}", Highlighted("pvp")),
                    ("{league}", Highlighted($"league_{SharedData.pvpInfo.League}"))),
                this,
                p_width: 550);
        }
        else
        {
            ChestRestTooltip.Show(this, Info.pvp_chest_next, GameManager.API.PvpBoxInstant);
        }
    }

    /// <summary>Weapons need a place to stay.</summary>
    private void Collect()
    {
        if (request is { IsOver: false })
        {
            return;
        }

        if (BuilderSystem.Instance.DoesBuildingExist(E_EmpireBuildingType.weapon_storage))
        {
            request = GameManager.API.PvpBoxCollect();
        }
        else
        {
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.WeaponStorageNotBuilt);
        }
    }

    private static string Highlighted(string p_key) => LocalizationManager.Marked(LocalizationManager.GetKeyValue(p_key));
}
