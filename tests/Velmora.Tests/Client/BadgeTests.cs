using Velmora.Managers;
using Velmora.Server.Players;
using Velmora.Server.Pvp;
using Velmora.Ui;
using static Velmora.E_NotificationZoneType;

namespace Velmora.Tests;

/// <summary>A badge is lit for a reason, and only until the player is there.</summary>
public sealed class BadgeTests : IDisposable
{
    private readonly OnlineGame _game = new();

    [Fact]
    public void BadgeGoesWhenThePlayerLooks()
    {
        NotificationManager.EnableExclamationMark("pvp_turns", "");
        Assert.True(NotificationManager.IsLit(mainMenu_pvp));
        _game.Driver.Tap("duel");
        Assert.False(NotificationManager.IsLit(mainMenu_pvp));
        NotificationManager.EnableExclamationMark("pvp_turns", "");
        _game.Driver.Tap("Close");
        Assert.False(NotificationManager.IsLit(mainMenu_pvp), "It was told while the player was there.");
    }

    [Fact]
    public void WhoIsThrownOutWhileAwayIsntCalledToTheClan()
    {
        JoinBensClanAndGo();
        NotificationManager.EnableExclamationMark("clan_new_league", "");
        Assert.True(NotificationManager.IsLit(mainMenu_clans));

        _game.Server.AskAs("Ben", "clan_kick", ("username", SharedData.username));
        _game.Stage.IsPaused = false;
        _game.Driver.Wait(2);
        Assert.False(SharedData.IsPlayerOnClan);
        Assert.False(NotificationManager.IsLit(mainMenu_clans));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ClanChatCallsWhoWasAwayUnlessHeDoesntWantToHearIt(bool isBlocked)
    {
        JoinBensClanAndGo(isBlocked);
        NotificationManager.NotificationHasBeenViewed(chat_clan_received);
        _game.Server.AskAs("Ben", "chat_send", ("section", "clan"), ("message", "Pie!"));
        _game.Stage.IsPaused = false;
        _game.Driver.Wait(2);
        Assert.Equal(!isBlocked, NotificationManager.IsLit(chat_clan_received));
    }

    [Fact]
    public void BagSaysOnWhichTabSomethingIsNew()
    {
        NotificationManager.EnableExclamationMark("inventory_resources", "");
        _game.Driver.Tap("bag");
        Assert.Equal("!", BadgeOn("inventory_resources_tab"));
        _game.Driver.Tap("inventory_resources_tab");
        Assert.Equal("", BadgeOn("inventory_resources_tab"));
    }

    [Fact]
    public void ChatAndMailSayOnWhichTabSomethingIsNew()
    {
        JoinBensClanAndGo();
        _game.Stage.IsPaused = false;
        _game.Driver.SetPlayer(["headquarter=9"]);
        _game.Driver.Tap("chat");
        _game.Driver.Tap("chat_global_tab");
        _game.Server.AskAs("Ben", "chat_send", ("section", "clan"), ("message", "Pie!"));
        _game.Driver.Wait(1);
        Assert.Equal("!", BadgeOn("chat_clan_tab"));
        _game.Driver.Tap("chat_clan_tab");
        Assert.Equal("", BadgeOn("chat_clan_tab"));
        _game.Driver.Tap("Close");

        _game.Driver.Tap("mail");
        _game.Driver.Tap("friends_tab");
        NotificationManager.EnableExclamationMark("communication", "");
        _game.Driver.Wait(1);
        Assert.Equal("!", BadgeOn("inbox_tab"));
        _game.Driver.Tap("inbox_tab");
        Assert.Equal("", BadgeOn("inbox_tab"));
    }

    [Fact]
    public void ShopCallsAgainWhenThePlayerLeavesWithoutLookingAtTheOffers()
    {
        NotificationManager.EnableExclamationMark("shop_spotlight", "");
        _game.Driver.Tap("shop");
        _game.Driver.Wait(0.5);
        _game.Driver.Tap("Close");
        var badge = _game.Driver.Screen.Find("shop").Children.OfType<Badge>().Single();
        Assert.Equal("!", badge.Text);
    }

    [Fact]
    public void EnergyThatHasFilledUpBeforeThePlayersEyesDoesntCallHimBack()
    {
        _game.Driver.Tap("Campaign");
        _game.Driver.Wait(2);
        SharedData.campaignInfo.NoteAttack();
        _game.Driver.Wait(2);
        _game.Driver.Tap("Empire");
        _game.Driver.Wait(3);
        Assert.False(NotificationManager.IsLit(campaign_energy_full));
    }

    [Fact]
    public void FullVictoryChestShowsOnTheMap()
    {
        _game.Driver.SetPlayer(["wins=24"]);
        Assert.False(NotificationManager.IsLit(mainMenu_pvp));
        _game.Driver.SetPlayer(["wins=25"]);
        Assert.True(NotificationManager.IsLit(mainMenu_pvp));
    }

    [Fact]
    public void QuestsCallUntilEverythingIsTaken()
    {
        Assert.True(NotificationManager.IsLit(quests_completed), "The first present is there at once.");
        _game.Driver.Tap("list");
        Assert.False(NotificationManager.IsLit(quests_completed));
        _game.Driver.Tap("online reward");
        _game.Driver.Until("Stay for 3 minutes", 20);
        _game.Driver.Tap("Close");
        Assert.False(NotificationManager.IsLit(quests_completed));

        _game.Driver.Wait(180);
        Assert.True(NotificationManager.IsLit(quests_completed));
    }

    [Fact]
    public void TurnsThatCameWhileThePlayerWasAwayCallHim()
    {
        SharedData.battleData.SetTurns(0, 3600);
        Assert.False(NotificationManager.IsLit(pvp_turns));
        _game.Driver.Pause(3 * 3600);
        _game.Driver.Wait(2);
        Assert.True(NotificationManager.IsLit(pvp_turns));
    }

    [Fact]
    public void JobsCallOnceADayAlsoWhoeverNeverQuits()
    {
        NotificationManager.NotificationHasBeenViewed(jobs_center);
        _game.Driver.Pause(3600);
        _game.Driver.Wait(2);
        Assert.False(NotificationManager.IsLit(jobs_center));
        _game.Driver.Pause(86400);
        _game.Driver.Wait(2);
        Assert.True(NotificationManager.IsLit(jobs_center));
    }

    [Fact]
    public void WhatHappensDuringAPauseCallsAlsoWhoeverHasLeftAScreenOpen()
    {
        NotificationManager.NotificationHasBeenViewed(shop_spotlight);
        _game.Driver.SetPlayer(["jail=300"]);
        ScreensManager.Instance.ShowScreen(E_ScreenName.Vip);
        _game.Driver.Wait(1);
        _game.Driver.Pause(86400);
        _game.Driver.Wait(2);
        Assert.True(NotificationManager.IsLit(shop_spotlight), "A new day has begun in the shop.");
        Assert.True(NotificationManager.IsLit(jail_free), "The player is out of jail.");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoIsRobbedSeesWhatIsLeftNowOrWhenHeIsBack(bool isAway)
    {
        _game.Server.SetPlayer(SharedData.userId, ["cash=200000"]);
        _game.Stage.IsPaused = isAway;
        _game.Server.SeeOff();
        var left = _game.Server.Do(turn =>
        {
            var victim = turn.PlayerWith(long.Parse(SharedData.userId));
            turn.SufferAttack(victim, victim, fight: 1, hasHeld: false, turn.Now);
            return victim.Purse[Total.Cash];
        });
        Assert.InRange(left, 1, 199_999);
        _game.Stage.IsPaused = false;
        _game.Driver.Wait(2);
        Assert.True(NotificationManager.IsLit(pvp_logs));
        Assert.Equal(left, SharedData.resourcesData.Cash);
    }

    public void Dispose() => _game.Dispose();

    private string BadgeOn(string tab) => _game.Driver.Screen.Find(tab).Children.OfType<Badge>().Single().Text;

    private void JoinBensClanAndGo(bool isBenBlocked = false)
    {
        _game.Server.AskAs(
            "Ben", "clan_create", ("clan", "Hounds"), ("description", "Woof"), ("emblem_pattern", 1), ("emblem_symbol", 1),
            ("clan_type", "open"), ("req_trophies", 0), ("language", "en"));
        GameManager.API.ClanJoin("Hounds");
        if (isBenBlocked)
        {
            GameManager.API.ChatBlockAdd("Ben");
        }

        _game.Driver.Wait(1);
        _game.Stage.IsPaused = true;
        _game.Server.SeeOff();
        _game.Driver.Wait(1);
    }
}
