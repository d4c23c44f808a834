using System.Globalization;

namespace Velmora.Data;

/// <summary>The special offers that the player has, or soon will have.</summary>
public sealed class SpecialOffersSO
{
    public static readonly Signal OnSpecialOffersDataUpdate = new();

    private const string COOLDOWN = "OffersCooldownDateTime";
    private const string SHOWN = "OffersShown";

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
                Remember(Now - peace);
                return false;
            }

            var isKnown = DateTimeOffset.TryParse(
                Game.Device.Preferences.Get(COOLDOWN), CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var last);
            return !isKnown || Now - last >= peace;
        }
    }

    private static DateTimeOffset Now => Game.Device.Clock.GetUtcNow();

    public static void StartCooldown() => Remember(Now);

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
                await Wait.Until(() => ScreensManager.Instance.AreAllScreensClosed);
            }
        }
    }

    private static void Remember(DateTimeOffset p_time) =>
        Game.Device.Preferences.Set(COOLDOWN, p_time.UtcDateTime.ToString(CultureInfo.InvariantCulture));

    /// <returns>Whether it is the first time. When an offer comes again, it counts as another one, by the day after its last midnight.</returns>
    private static bool NoteAsShown(SpecialOfferData p_offer)
    {
        var name = $"{p_offer.offerID}:{Now.AddSeconds(p_offer.timeLeftDateTimeTimer.AccurateTimeLeft).AddHours(1):yyMMdd}";
        var shown = Game.Device.Preferences.Get(SHOWN).Split(',');
        Game.Device.Preferences.Set(SHOWN, string.Join(',', shown.Append(name).Distinct().TakeLast(10)));
        return !shown.Contains(name);
    }
}
