using Velmora.Databases;

namespace Velmora.Managers;

/// <summary>
/// What all special offers have in common: somebody who recommends it, its title, how long it stays, and what happens once
/// something was bought.
/// </summary>
public abstract class SpecialOfferScreenManager : BaseScreenManager
{
    private const double MASCOT_ROOM = 520;
    private const double HINT_HEIGHT = 30;

    /// <summary>Below the title.</summary>
    protected readonly Node content;

    private readonly Node box, mascotPlace;
    private readonly Label titleLabel, subtitleLabel;
    private readonly Tag redStar;
    private readonly TimePlate timeLeftLabel;

    private E_AnimatedCharacter shownCharacter;

    /// <param name="p_height">Of the offer itself, without the line about its price.</param>
    /// <param name="p_hasMascot">Whether there is room for somebody who recommends it.</param>
    protected SpecialOfferScreenManager(double p_height, bool p_hasMascot)
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground) => screenRectangle = new Node
        {
            Width = 1170,
            Height = p_height + HINT_HEIGHT + (p_hasMascot ? MASCOT_ROOM : 0),
            Children =
            [
                mascotPlace = new Node { Top = 0, Height = MASCOT_ROOM + 300, IsVisible = p_hasMascot },
                box = new Node
                {
                    Bottom = 0,
                    Height = p_height + HINT_HEIGHT,
                    StopsTouches = true,
                    Children =
                    [
                        titleLabel = new Label("", Letters.Title with { Size = 78 }) { Left = 60, Right = 130, Top = 34, Shrinks = true },
                        subtitleLabel = new Label("", Letters.Message with { Size = 40 }) { Left = 60, Right = 60, Top = 134, MaxLines = 2 },
                        timeLeftLabel = new TimePlate { Top = 246, Scale = 1.3 },
                        redStar = new Tag(p_tone: Tone.Red) { Left = 40, Top = -24 },
                        content = new Node { Left = 40, Right = 40, Top = 316, Bottom = 70 },
                        new LocalizeString("pocket_money_hint", Letters.Sentence with { Size = 30 }) { Bottom = 22 },
                        new CloseButton(),
                    ],
                },
            ],
        };

    public override bool GoesOnOverPauses => true;

    protected SpecialOfferData Offer => SharedData.specialOffers.OfferOnShow!;

    protected override void OnCreated()
    {
        WhileAlive(SpecialOffersSO.OnSpecialOffersDataUpdate, Refresh);
        WhileAlive(Till.OnPricesUpdated, Refresh);
        WhileAlive(GameManager.OnTimersUpdate, ShowTimeLeft);
    }

    protected override void OnShown()
    {
        GameManager.API.TillOverview();
        titleLabel.Text = LocalizationManager.GetKeyValue(Offer.offerTitle);
        titleLabel.Style = titleLabel.Style with { Colour = Palette.White, BottomColour = SpecialOfferLooks.Of(Offer.frameColorType) };
        subtitleLabel.Text = LocalizationManager.GetKeyValue(Offer.offerFirstSubtitle);
        redStar.Text = Offer.redStarLabel.Length > 0 ? LocalizationManager.GetKeyValue(Offer.redStarLabel) : "";
        box.Look = new SkinLook(new Skin.Banner(SpecialOfferLooks.Of(Offer.backgroundColorType)));
        ShowMascot();
        ShowOffer();
        ShowTimeLeft();
    }

    protected override void OnHidden() => SpecialOffersSO.StartCooldown();

    /// <summary>Fills the content. It is called again after each purchase.</summary>
    protected abstract void ShowOffer();

    /// <summary>Once a second.</summary>
    protected virtual void ShowTimes() { }

    protected static ItemSlot Slot(ItemData p_item, double p_size = 150)
    {
        var slot = new ItemSlot { Width = p_size, Height = p_size, Icon = p_item.ItemSprite, Amount = $"x{Notation.SpacedNumber(p_item.itemAmount)}" };
        slot.Tapped = () => Explain(p_item);
        return slot;
    }

    public static void Explain(ItemData p_item) => MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(
        $"{p_item.ItemName}: {LocalizationManager.GetItemDescription(p_item.itemType)}", p_item.ItemSprite);

    private void Refresh()
    {
        if (!isScreenOpen)
        {
            return;
        }

        ShowOffer();
        if (Offer.IsOutOfStock && ScreensManager.Instance.CurrentScreen == this)
        {
            ScreensManager.Instance.CloseCurrentScreen();
        }
    }

    private void ShowTimeLeft()
    {
        if (isScreenOpen)
        {
            var left = Offer.timeLeftDateTimeTimer.AccurateTimeLeft;
            timeLeftLabel.Text = left > 0 ? Notation.ShortDate(left) : LocalizationManager.GetKeyValue("finished_upper");
            ShowTimes();
        }
    }

    private void ShowMascot()
    {
        if (shownCharacter != Offer.animatedCharacter)
        {
            shownCharacter = Offer.animatedCharacter;
            var guide = AnimatedCharactersLocalDatabase.GetAnimatedCharacterTemplate(shownCharacter);
            mascotPlace.Refill(guide is null ? [] : [new AnimatedCharacterManager(guide) { Width = 560, Top = 0 }]);
        }
    }
}
