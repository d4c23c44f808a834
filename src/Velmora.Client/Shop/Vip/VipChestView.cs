namespace Velmora.Managers;

/// <summary>A chest of a VIP level, and what to do for it. A tap on it tells what is inside.</summary>
public abstract class VipChestView : Node
{
    private const double CHEST_SIZE = 290;

    protected readonly Button button;

    private readonly Image chestImage;
    private readonly SpecialOfferIconVfxManager chestEffect;
    private readonly Label levelText, infoText;

    /// <param name="p_titleKey">What it is called.</param>
    /// <param name="p_picture">The name of its picture.</param>
    /// <param name="p_tone">Of its light and its button.</param>
    /// <param name="p_buttonKey">Of the text on the button; none if it shows a price.</param>
    protected VipChestView(string p_titleKey, string p_picture, Tone p_tone, string p_buttonKey = "")
    {
        (Grow, Look) = (1, new SkinLook(new Skin.InnerPanel()));
        Children =
        [
            new LocalizeString(p_titleKey, Letters.Name) { Left = 20, Right = 20, Top = 22, Shrinks = true },
            levelText = new Label("", Letters.Hint) { Top = 78 },
            new Node { Width = 470, Height = 330, Top = 104, Opacity = 0.5, Look = new SkinLook(new Skin.Puff(Skin.ToneColours.Of(p_tone).Top)) },
            new TweenButton
            {
                Name = p_picture,
                Width = CHEST_SIZE,
                Height = CHEST_SIZE,
                Top = 122,
                Tapped = () => TooltipManager.Instance.ShowMultiItemsTooltip(Content, chestImage!),
                Children =
                [
                    chestEffect = new SpecialOfferIconVfxManager(
                        chestImage = new Image(Pictures.Icon(p_picture)) { Left = 0, Right = 0 }, CHEST_SIZE),
                ],
            },
            button = new Button(p_buttonKey, p_tone) { Left = 36, Right = 36, Bottom = 30 },
            infoText = new Label("", Letters.Sentence with { Size = 38 }) { Left = 30, Right = 30, Bottom = 44, Height = 84, MaxLines = 2 },
        ];
    }

    protected static VipInfoSO VipInfo => SharedData.vipInfo;

    /// <summary>The VIP level that it is of.</summary>
    protected int ChestLevel { get; private set; }

    protected abstract IReadOnlyList<ItemData> Content { get; }

    public void DisplayChestInfo(int p_level)
    {
        ChestLevel = p_level;
        levelText.Text = $"{LocalizationManager.GetKeyValue("vip_upper")} {p_level}";
        ShowState();
    }

    /// <summary>To be called whenever it may have changed.</summary>
    protected abstract void ShowState();

    /// <param name="p_hindrance">Why it can't be had now; none if it can.</param>
    /// <param name="p_isEmpty">Whether the player has had it.</param>
    protected void ShowState(string? p_hindrance, bool p_isEmpty)
    {
        (button.IsActive, infoText.IsActive, infoText.Text) = (p_hindrance is null, p_hindrance is not null, p_hindrance ?? "");
        chestImage.Tint = p_isEmpty ? Tint.Grey(0.8) : null;
        chestEffect.IsCalling = p_hindrance is null;
    }
}
