namespace Velmora.Managers;

/// <summary>The way to a special offer, with the time that it stays. Without one it isn't there.</summary>
public sealed class OfferShortcut : TweenButton
{
    private const double SECONDS_TO_COME = 0.5;

    private readonly Func<SpecialOffersSO, SpecialOfferData?> find;
    private readonly Image icon = new() { Width = 76 };
    private readonly SpecialOfferIconVfxManager effect;
    private readonly TimePlate timeLeft;
    private readonly Label title;

    private SpecialOfferData? offer;

    /// <param name="p_name">For the tests and the tutorial.</param>
    /// <param name="p_find">Which offer it is for.</param>
    public OfferShortcut(string p_name, Func<SpecialOffersSO, SpecialOfferData?> p_find)
    {
        (Name, find, IsActive) = (p_name, p_find, false);
        (Width, Height, Look) = (112, 112, new SkinLook(new Skin.RoundKey(true)));
        Tapped = OpenOffer;
        Children =
        [
            effect = new SpecialOfferIconVfxManager(icon, p_size: 92),
            timeLeft = new TimePlate { Anchor = (0.5, 0), Y = -4 },
            title = new Label("", Letters.OnMap with { Size = 24 }) { Left = -12, Width = 160, Top = 138, Shrinks = true },
        ];
    }

    protected override void OnCreated()
    {
        WhileAlive(SpecialOffersSO.OnSpecialOffersDataUpdate, SetOffersData);
        WhileAlive(GameManager.OnTimersUpdate, SetOffersData);
    }

    protected override void OnStarted() => effect.IsCalling = true;

    /// <summary>It can go under the player's finger.</summary>
    private void OpenOffer()
    {
        if (offer is not null)
        {
            SharedData.specialOffers.Open(offer);
        }
    }

    private void SetOffersData()
    {
        var found = TutorialManager.isMainTutorialCompleted ? find(SharedData.specialOffers) : null;
        if (found != offer && found is not null)
        {
            icon.Look = found.specialOfferType == E_SpecialOfferType.START
                ? Pictures.Icon("gift")
                : found.ItemsList.FirstOrDefault()?.ItemSprite ?? Pictures.Icon("gift");
            title.Text = LocalizationManager.GetKeyValue(found.mainUiTitle);
            if (found.masterCanvasIconUrl.Length > 0)
            {
                RestClient.LoadUISpriteFromUrl(found.masterCanvasIconUrl, icon);
            }
        }

        var isOther = found is not null && found.offerID != offer?.offerID;
        (offer, IsActive) = (found, found is not null);
        if (isOther)
        {
            Scale = 1;
            ScaleFrom(0, SECONDS_TO_COME, Ease.OutBack);
        }

        timeLeft.Text = found is null ? "" : Notation.ShortDate(found.timeLeftDateTimeTimer.AccurateTimeLeft);
    }
}
