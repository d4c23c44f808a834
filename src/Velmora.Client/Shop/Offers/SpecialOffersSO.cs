using System.Globalization;

namespace Velmora.Data;

/// <summary>The special offers that the player has, or soon will have.</summary>
public sealed class SpecialOffersSO
{
    public static readonly Signal OnSpecialOffersDataUpdate = new();

    private const string COOLDOWN = "OffersCooldownDateTime";
    private const string SHOWN = "OfferShown";

    /// <summary>After an offer was looked at, none opens by itself for so long.</summary>
    private static readonly TimeSpan peace = TimeSpan.FromMinutes(60);

    public readonly List<SpecialOfferData> specialOffersList = [];

    /// <summary>The one that the player looks at.</summary>
    public SpecialOfferData? OfferOnShow { get; set; }

    public SpecialOfferData? FirstAllowedOffer => specialOffersList.Find(offer => offer.IsActive && !offer.IsOutOfStock);

    /// <summary>Never two of the same kind.</summary>
    public SpecialOfferData? SecondAllowedOffer => specialOffersList.Find(offer =>
        offer.IsActive && !offer.IsOutOfStock && offer.specialOfferType != FirstAllowedOffer?.specialOfferType);

    /// <summary>Whether one may open by itself. Who is here for the first time has other things to look at.</summary>
    public static bool CanOffersBeShown
    {
        get
        {
            if (SharedData.IsPlayerFirstSession)
            {
                Remember(COOLDOWN, Now - peace);
                return false;
            }

            return Now - Remembered(COOLDOWN) >= peace;
        }
    }

    private static DateTimeOffset Now => Game.Device.Clock.GetUtcNow();

    public static void StartCooldown() => Remember(COOLDOWN, Now);

    public void SetSpecialOffersData(JSONNode p_offers)
    {
        specialOffersList.Clear();
        var offers = p_offers.Select(offer => new SpecialOfferData(offer));
        specialOffersList.AddRange(offers.Where(offer => offer.specialOfferType != E_SpecialOfferType.none));
        OfferOnShow = specialOffersList.Find(offer => offer.offerID == OfferOnShow?.offerID) ?? OfferOnShow;
        OnSpecialOffersDataUpdate.Raise();
    }

    public void Open(SpecialOfferData p_offer)
    {
        OfferOnShow = p_offer;
        ScreensManager.Instance.ShowScreen(p_offer.Screen);
    }

    /// <summary>Each opens by itself just once. After that the player knows where to find it.</summary>
    public static async Routine C_ShowSpecialOffers()
    {
        var offers = SharedData.specialOffers;
        if (!CanOffersBeShown)
        {
            return;
        }

        foreach (var offer in (SpecialOfferData?[])[offers.FirstAllowedOffer, offers.SecondAllowedOffer])
        {
            if (offer is not null && NoteAsShown(offer))
            {
                offers.Open(offer);
                await Wait.Until(() => ScreensManager.Instance.IsMapInSight);
            }
        }
    }

    private static void Remember(string p_name, DateTimeOffset p_time) =>
        Game.Device.Preferences.Set(p_name, p_time.UtcDateTime.ToString(CultureInfo.InvariantCulture));

    private static DateTimeOffset Remembered(string p_name) => DateTimeOffset.TryParse(
        Game.Device.Preferences.Get(p_name), CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var time) ? time : default;

    /// <returns>Whether it is the first time. An offer that comes again after it has ended counts as another one.</returns>
    private static bool NoteAsShown(SpecialOfferData p_offer)
    {
        var name = $"{SHOWN}{p_offer.offerID}";
        var isFirst = Remembered(name) < Now;
        Remember(name, Now.AddSeconds(p_offer.timeLeftDateTimeTimer.AccurateTimeLeft));
        return isFirst;
    }
}
