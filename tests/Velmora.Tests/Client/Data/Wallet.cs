using Velmora.Data;
using Velmora.Managers;

namespace Velmora.Tests;

public sealed class Wallet : GameState
{
    private readonly ResourcesData _resources = SharedData.resourcesData;

    public Wallet()
    {
        _resources.ResetConsumablesValues();
        NotificationManager.NotificationHasBeenViewed(E_NotificationZoneType.inventory_resources);
    }

    [Fact]
    public void EachFormOfSettingATotalAnnouncesItInItsTime()
    {
        Listen(ResourcesData.OnCashModify, "cash");
        Listen(ResourcesData.OnCashModifyCheck, "check");

        _resources.ModifyCashLive(100);
        _resources.ModifyCashLive(100);
        Assert.Equal(["cash", "check", "cash", "check"], Heard);
        Heard.Clear();

        _resources.ModifyCashRoll(200);
        Assert.Equal(["check"], Heard);
        Heard.Clear();

        _resources.ModifyDelayedCash(300);
        Assert.Empty(Heard);
        _resources.RunDelayedCash();
        Assert.Equal(["cash"], Heard);
        Assert.Equal(300, _resources.GetResourceValue(E_ResourceType.Cash));
    }

    [Theory]
    [InlineData(E_ItemType.item_bandages, 0, 2, 2, true)]
    [InlineData(E_ItemType.item_bandages, 3, 2, 5, false)]
    [InlineData(E_ItemType.item_pvp_ticket, 1, -1, 0, false)]
    [InlineData(E_ItemType.item_tnt_depot_bomb, 0, 1, 1, true)]
    [InlineData(E_ItemType.item_shield_1d, 0, 1, -1, true)]
    [InlineData(E_ItemType.item_cash, 0, 1, -1, false)]
    public void SomethingNewLightsTheBadgeOfTheBag(E_ItemType item, int before, int change, int after, bool isLit)
    {
        _resources.SetConsumablesValue(item, before);
        _resources.ModifyConsumablesValue(item, change);
        Assert.Equal(after, _resources.GetItemAmount(item));
        Assert.Equal(isLit, NotificationManager.IsLit(E_NotificationZoneType.inventory_resources));
    }

    [Fact]
    public void MainValuesCanBeBlockedWhereTheirTotalsComeToo()
    {
        _resources.ModifyGoldLive(10);
        _resources.ModifyConsumablesValue(E_ItemType.item_gold, 5, p_blockMainResourcesUpdate: true);
        Assert.Equal(10, _resources.Gold);
        _resources.ModifyConsumablesValue(E_ItemType.item_gold, 5);
        Assert.Equal(15, _resources.Gold);
    }

    [Fact]
    public void AFullPurseStaysFull()
    {
        _resources.ModifyCashLive(int.MaxValue);
        _resources.ModifyConsumablesValue(E_ItemType.item_cash, 150);
        Assert.Equal(int.MaxValue, _resources.Cash);
    }

    [Fact]
    public void BooksAndTicketsTellThoseWhoWaitForThem()
    {
        Listen(ResourcesData.OnItemModify(E_ItemType.item_book_rare), "rare book");
        Listen(ResourcesData.OnBooksModifyCheck, "books");
        Listen(ResourcesData.OnNewPvPTicketAdded, "new ticket");
        _resources.ModifyConsumablesValue(E_ItemType.item_book_rare, 1);
        _resources.ModifyConsumablesValue(E_ItemType.item_pvp_ticket, 1);
        _resources.ModifyConsumablesValue(E_ItemType.item_pvp_ticket, -1);
        Assert.Equal(["rare book", "books", "new ticket"], Heard);
    }

    [Fact]
    public void ListsShowOnlyWhatIsOwned()
    {
        _resources.SetConsumablesValue(E_ItemType.item_hospital_pack_m, 2);
        _resources.SetConsumablesValue(E_ItemType.item_hospital_pack_xl, 1);
        Assert.Equal(
            [(E_ItemType.item_hospital_pack_m, 2), (E_ItemType.item_hospital_pack_xl, 1)],
            _resources.GetHospitalItemList().Select(item => (item.itemType, item.itemAmount)));
    }

    [Fact]
    public void TimerFollowsTheClock()
    {
        var timer = new DateTimeTimer();
        Assert.Equal((-1, 0), (timer.timerValue, timer.AccurateTimeLeft));
        timer.SetTimerValue = 90;
        Clock.Pass(TimeSpan.FromSeconds(30));
        Assert.Equal((60, 60), (timer.AccurateTimeLeft, timer.AccurateTimeLeftNotClamped));
        Clock.Pass(TimeSpan.FromSeconds(70));
        Assert.Equal((0, -10), (timer.AccurateTimeLeft, timer.AccurateTimeLeftNotClamped));
    }
}
