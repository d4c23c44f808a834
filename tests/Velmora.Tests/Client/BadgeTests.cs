using Velmora.Managers;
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

    public void Dispose() => _game.Dispose();
}
