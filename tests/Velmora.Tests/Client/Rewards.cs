using SkiaSharp;
using Utility.Localization;
using Velmora.Data;
using Velmora.Driving;
using Velmora.Managers;

namespace Velmora.Tests;

public sealed class Rewards : IDisposable
{
    private readonly OfflineGame _game = new();

    private static RewardsScreenManager Screen => ScreensManager.Instance.Screen<RewardsScreenManager>();

    private IEnumerable<string> Texts => _game.Stage.Shown.Select(node => node.ReadableText ?? "");

    /// <summary>The last taps are too many. They hit the place of the key that claims, and claim nothing.</summary>
    [Fact]
    public void WhoeverTapsLikeMadSeesAllTen()
    {
        Screen.ShowRewards(RewardSource.Recruits, [.. Enumerable.Range(1, 10).Select(boss => Boss((E_BossType)boss, rarity: boss / 2))]);
        _game.Driver.Until("1 / 10");
        var seen = new Dictionary<string, double>();
        while (ScreensManager.Instance.currentScreenName == E_ScreenName.BossReveal)
        {
            TapQuickly();
            var step = Texts.First(text => text.EndsWith(" / 10", StringComparison.Ordinal));
            seen[step] = seen.GetValueOrDefault(step) + 0.1;
        }

        Assert.Equal(10, seen.Count);
        Assert.True(seen.Values.Min() > 1.2, $"Somebody was there for only {seen.Values.Min():0.0} seconds.");
        TapQuickly();
        TapQuickly();
        _game.Driver.Wait(1);
        _game.Driver.See("Welcome aboard");
        _game.Driver.Tap("CLAIM");
        _game.Driver.Wait(1);
        Assert.True(ScreensManager.Instance.AreAllScreensClosed);

        void TapQuickly()
        {
            _game.Stage.Pointer.Tap((621, 340));
            _game.Driver.Wait(0.1);
        }
    }

    /// <summary>Nobody of thirty is overlooked: a wide window has room for all, and in a narrow one the fourth line is cut.</summary>
    [Fact]
    public void WhoLiesBelowIsNoticed()
    {
        Screen.ShowRewards(RewardSource.JobBox, [.. Enumerable.Range(1, 30).Select(amount => Thing(E_ItemType.item_cash, amount, rarity: 1))]);
        _game.Driver.Wait(1);
        var list = _game.Stage.Shown.OfType<ItemsRewardScroller>().Single();
        Assert.Equal((4, 3.5), (list.Columns, Lines()));
        var narrow = _game.Stage.Pixels;
        _game.Stage.Fit(new SKSizeI(1920, 1080));
        Assert.Equal((10, 3), (list.Columns, Lines()));
        _game.Stage.Fit(narrow);
        Assert.Equal((4, 3.5), (list.Columns, Lines()));

        double Lines() => Math.Round(list.Height / list.CellAt(0)!.Height, 2);
    }

    [Fact]
    public void WhatIsWonMeanwhileWaitsForItsTurn()
    {
        var claimed = new List<string>();
        Screen.ShowRewards(RewardSource.JobBox, [Thing(E_ItemType.item_cash, 7_000, rarity: 1)], () => claimed.Add("job"));
        Screen.ShowRewards(
            RewardSource.ShopPack(E_ShopPackType.quick_fix), [Thing(E_ItemType.item_c4, 3, rarity: 4), Boss(E_BossType.boss_otto, rarity: 5)], () => claimed.Add("pack"));
        _game.Driver.Until("x7 000");
        _game.Driver.Wait(0.6);
        _game.Driver.Tap("CLAIM");
        _game.Driver.Wait(0.1);
        Assert.Equal(["job"], claimed);
        _game.Driver.Until("LEGENDARY", 10);
        _game.Driver.Wait(7);
        _game.Driver.Until("All yours", 10);
        _game.Driver.Until("x3", 10);
        _game.Driver.Wait(3);

        // It closes like everything else, and says the same.
        ScreensManager.Instance.CurrentScreen!.Leave();
        _game.Driver.Wait(0.1);
        Assert.Equal(["job", "pack"], claimed);
        Assert.Contains(Texts, text => text.EndsWith("is all in your bag.", StringComparison.Ordinal));
    }

    public void Dispose() => _game.Dispose();

    private static ItemBossData Boss(E_BossType type, int rarity) => new()
    {
        bossType = type, attributeType = BossRank.Of(type).Color, itemName = LocalizationManager.GetKeyValue($"{type}"), itemRarity = rarity, isNewBoss = true,
    };

    private static ItemResourcesData Thing(E_ItemType type, int amount, int rarity) => new(type, amount, rarity);
}
