using Velmora.Art;

namespace Velmora.Managers;

/// <summary>The back room where bosses wait for somebody to hire them.</summary>
public sealed partial class BossCenterScreenManager : BaseScreenManager
{
    private readonly RequestLoader loaderObject;
    private readonly ScrollArea scrollRect;
    private readonly TweenButton bossOfTheMonthButton;
    private readonly Label bossNameLabel;
    private readonly StarRow starsList;
    private readonly TimePlate botmExpireTimeLabel;
    private readonly RecruitBanner[] pools;

    private static BossCenterDatabase Center => SharedData.bossCenterDatabase;

    protected override void OnCreated()
    {
        WhileAlive(GameAPI.OnBossCenterReceived, UpdateBossCenter);
        WhileEnabled(GameManager.OnTimersUpdate, UpdateTimers);
    }

    protected override void OnShown()
    {
        scrollRect.NormalizedPosition = 0;
        UpdateBossCenter();
        loaderObject.Start();
    }

    protected override void OnReturned() => UpdateBossCenter();

    private void UpdateBossCenter()
    {
        scrollRect.IsActive = Center.bossCenterDataLoaded;
        Array.ForEach(pools, pool => pool.Show());
        pools[0].IsActive = Center.IsWorldRecruitEventActive;
        bossOfTheMonthButton.IsActive = Center.BossOfTheMonth is not null;
        if (Center.BossOfTheMonth is { } boss)
        {
            bossOfTheMonthButton.Look = new SkinLook(new Skin.GuestBanner(
                Tone.Red, Catalogue.Bosses.First(one => $"boss_{one.Name}" == $"{boss.bossType}")));
            (bossNameLabel.Text, starsList.Earned) = (boss.bossName, boss.bossRarityValue);
        }

        UpdateTimers();
    }

    /// <summary>When the guest or the event goes, everything is asked anew, once.</summary>
    private void UpdateTimers()
    {
        botmExpireTimeLabel.Text = Notation.ShortDate(Center.BossOfTheMonthTimer.AccurateTimeLeft);
        Array.ForEach(pools, pool => pool.ShowTimeLeft());
        var isGuestGone = Center is { BossOfTheMonth: not null, BossOfTheMonthTimer.AccurateTimeLeft: < 1 };
        if (isScreenOpen && Center.bossCenterDataLoaded && !loaderObject.IsAsking
            && (isGuestGone || pools[0].IsActive != Center.IsWorldRecruitEventActive))
        {
            pools[0].IsActive = Center.IsWorldRecruitEventActive;
            loaderObject.Start();
        }
    }
}
