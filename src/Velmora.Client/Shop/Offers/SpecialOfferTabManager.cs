namespace Velmora.Managers;

/// <summary>A day of an offer, or how long it is until then.</summary>
internal sealed class SpecialOfferTabManager : TweenButton
{
    private readonly SpecialOfferData offer;
    private readonly int day;
    private readonly Image icon;
    private readonly TimePlate startsIn;

    public SpecialOfferTabManager(SpecialOfferData p_offer, int p_day, bool p_isChosen)
    {
        (offer, day) = (p_offer, p_day);
        (Name, Width, Height) = ($"day_{p_day + 1}", 198, 220);
        Look = new SkinLook(new Skin.Slot(p_isChosen ? Tone.Gold : Tone.Violet));
        Tapped = () => Chosen!(p_day);
        Children =
        [
            new Label(LocalizationManager.GetKeyValue("special_offer_day", ("{number}", p_day + 1)), Letters.Name) { Top = 16 },
            icon = new Image(Pictures.Icon(p_offer.stockDataList[p_day].stock > 0 ? "gift" : "check")) { Width = 100, Y = -12 },
            startsIn = new TimePlate { Bottom = 12 },
        ];
        if (p_offer.tabButtonIconUrl.Length > 0)
        {
            RestClient.LoadUISpriteFromUrl(p_offer.tabButtonIconUrl, icon);
        }
    }

    public required Action<int> Chosen { get; init; }

    protected override void OnCreated() => WhileEnabled(GameManager.OnTimersUpdate, ShowTime);

    protected override void OnStarted() => ShowTime();

    private void ShowTime()
    {
        var left = offer.StartOfDay(day);
        (IsInteractable, icon.Tint) = (left == 0, left == 0 ? null : Tint.Grey(0.8));
        startsIn.Text = left > 0 ? Notation.ShortDate(left) : "";
    }
}
