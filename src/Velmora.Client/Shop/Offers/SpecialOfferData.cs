namespace Velmora.Data;

/// <summary>Several things for money, for a while.</summary>
public sealed class SpecialOfferData
{
    private const int MOST_DAYS = 5;
    private const int DAY_SECONDS = 24 * 3600;

    public readonly int offerID;
    public readonly E_SpecialOfferType specialOfferType;
    public readonly DateTimeTimer startsInDateTimeTimer = new(), timeLeftDateTimeTimer = new();
    public readonly E_AnimatedCharacter animatedCharacter;
    public readonly E_GradientFrameType frameColorType;
    public readonly E_GradientBackgroundType backgroundColorType;

    /// <summary>Keys of its texts. The star has none mostly.</summary>
    public readonly string redStarLabel, offerTitle, offerFirstSubtitle, offerSecondSubtitle, mainUiTitle;

    /// <summary>Those of each day if there is something else every day, else all together.</summary>
    public readonly List<List<ItemData>> itemsListPerDay;

    /// <summary>From which the player chooses one.</summary>
    public readonly List<ItemData> bonusItemsList;

    /// <summary>What can be bought by itself.</summary>
    public readonly List<SpecialOfferStockData> stockDataList;

    /// <summary>Addresses of pictures, if the server has some.</summary>
    public readonly string masterCanvasIconUrl, tabButtonIconUrl;

    public SpecialOfferData(JSONNode p_offer)
    {
        offerID = p_offer["offer_id"];
        specialOfferType = WireWords.Read<E_SpecialOfferType>(p_offer["offer_type"]);
        startsInDateTimeTimer.SetTimerValue = p_offer["starts_in"];
        timeLeftDateTimeTimer.SetTimerValue = p_offer["ends_in"];
        animatedCharacter = (E_AnimatedCharacter)(int)p_offer["animated_mascot"];
        frameColorType = WireWords.Read<E_GradientFrameType>(p_offer["frame_color"]);
        backgroundColorType = WireWords.Read<E_GradientBackgroundType>(p_offer["deal_background"]);
        (redStarLabel, offerTitle) = (p_offer["red_star"], p_offer["offer_title"]);
        (offerFirstSubtitle, offerSecondSubtitle) = (p_offer["offer_subtitle"], p_offer["list_title"]);
        mainUiTitle = p_offer["main_ui_title"];
        (masterCanvasIconUrl, tabButtonIconUrl) = (p_offer["icon_ui"], p_offer["icon_offer"]);
        itemsListPerDay = specialOfferType == E_SpecialOfferType.D
            ? [.. p_offer["contents"].Select(ReadItems)]
            : [ReadItems(p_offer["contents"])];
        bonusItemsList = ReadItems(p_offer["bonus_contents"]);
        stockDataList = [.. StockNames.Where(name => p_offer[$"pricepoint{name}"].Exists).Select(name =>
            new SpecialOfferStockData(p_offer[$"stock{name}"], p_offer[$"pricepoint{name}"]))];
    }

    public List<ItemData> ItemsList => itemsListPerDay.FirstOrDefault([]);

    public bool IsActive => startsInDateTimeTimer.AccurateTimeLeft == 0 && timeLeftDateTimeTimer.AccurateTimeLeft > 0;

    public bool IsOutOfStock => stockDataList.Sum(entry => entry.stock) == 0;

    public E_ScreenName Screen => specialOfferType switch
    {
        E_SpecialOfferType.START => E_ScreenName.SpecialOfferTypeStarter,
        E_SpecialOfferType.A => E_ScreenName.SpecialOfferTypeList,
        E_SpecialOfferType.B => E_ScreenName.SpecialOfferTypeMultiple,
        E_SpecialOfferType.C => E_ScreenName.SpecialOfferTypeChoose,
        _ => E_ScreenName.SpecialOfferTypeUnlock,
    };

    private IEnumerable<string> StockNames => specialOfferType switch
    {
        E_SpecialOfferType.none => [],
        E_SpecialOfferType.B => ["_small", "_big"],
        E_SpecialOfferType.D => Enumerable.Range(1, MOST_DAYS).Select(day => $"_day{day}"),
        _ => [""],
    };

    /// <summary>The seconds until a day of it begins. The last one is the last of the offer, and the first takes what is left.</summary>
    public int StartOfDay(int p_day) => p_day == 0
        ? startsInDateTimeTimer.AccurateTimeLeft
        : Math.Max(0, timeLeftDateTimeTimer.AccurateTimeLeft - (stockDataList.Count - p_day) * DAY_SECONDS);

    private static List<ItemData> ReadItems(JSONNode p_items) =>
        [.. p_items.Select(item => new ItemData(WireWords.Read<E_ItemType>($"item_{item["item"]}"), p_rarity: 0, item["amount"]))];
}

/// <param name="stock">How often it can still be bought.</param>
/// <param name="pricePoint">Its price, by the name in the till.</param>
public sealed record SpecialOfferStockData(int stock, string pricePoint);
