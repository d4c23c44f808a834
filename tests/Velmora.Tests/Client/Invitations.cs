using Velmora.Managers;

namespace Velmora.Tests;

/// <summary>Friends bring each other along by what one has copied.</summary>
public sealed class Invitations
{
    [Fact]
    public void ACopiedLinkMakesAFriendOnce()
    {
        using var game = new OnlineGame();
        InviteLinks.Share();
        var (link, code) = (Game.Device.Clipboard, SharedData.friends.FriendCode);
        Assert.Contains(code, link);
        game.Server.AskAs("Ben", "friends_add_firebase", ("friend_code", code));
        game.Server.AskAs("Ben", "user_data");
        var ben = game.Server.Read(SharedData.userId, player => player.Circle.Friends.Single());

        // The player's own link means nothing.
        game.Driver.Pause(5);
        Assert.Null(game.Server.Read(SharedData.userId, player => player.Circle.InvitedBy));

        Game.Device.Clipboard = link.Replace(code, game.Server.Read($"{ben}", player => player.Circle.Name));
        game.Driver.Pause(5);
        game.Driver.Until("Ben has vouched for you");
        Assert.Equal(ben, game.Server.Read(SharedData.userId, player => player.Circle.InvitedBy));

        game.Driver.Wait(5);
        game.Driver.Pause(5);
        game.Driver.Wait(3);
        game.Driver.Gone("Ben has vouched for you");
    }
}
