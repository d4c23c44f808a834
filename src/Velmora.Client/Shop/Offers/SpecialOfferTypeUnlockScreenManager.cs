namespace Velmora.Managers;

/// <summary>Every day there is something else. What was there yesterday stays until the end.</summary>
public sealed class SpecialOfferTypeUnlockScreenManager : SpecialOfferScreenManager
{
    private readonly Row tabsList, items;
    private readonly SpecialOfferPurchase purchase;

    private int currentDayTabIndex;

    public SpecialOfferTypeUnlockScreenManager()
        : base(p_height: 1060, p_hasMascot: false) => content.Refill(
        [
            tabsList = new Row { Top = 0, Height = 230, Gap = 14 },
            items = new Row { Top = 266, Height = 220, Gap = 40 },
            purchase = new SpecialOfferPurchase { Width = 560, Bottom = 0 },
        ]);

    private int Today => Enumerable.Range(0, Offer.stockDataList.Count).Last(day => day == 0 || Offer.StartOfDay(day) == 0);

    protected override void OnShown()
    {
        currentDayTabIndex = Today;
        base.OnShown();
    }

    protected override void ShowOffer()
    {
        tabsList.Refill([.. Offer.stockDataList.Select((_, day) =>
            new SpecialOfferTabManager(Offer, day, day == currentDayTabIndex) { Chosen = ChangeDayTab })]);
        items.Refill(
            [.. Offer.itemsListPerDay.Skip(currentDayTabIndex).Take(1).SelectMany(day => day).Select(item => Slot(item, p_size: 210))]);
        purchase.Show(Offer, Offer.stockDataList[currentDayTabIndex], currentDayTabIndex);
    }

    private void ChangeDayTab(int p_day)
    {
        currentDayTabIndex = p_day;
        ShowOffer();
    }
}
