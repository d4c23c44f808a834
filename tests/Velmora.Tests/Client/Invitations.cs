using System.Text.RegularExpressions;
using Velmora.Commands;
using Velmora.Managers;
using Velmora.WSS;

namespace Velmora.Tests;

/// <summary>Friends bring each other along by what one has copied.</summary>
public sealed partial class Invitations
{
    private const string Elsewhere = "192.0.2.7:8443#0123ABCD";

    [Fact]
    public void ACopiedLinkMakesAFriendOnce()
    {
        using var game = new OnlineGame();
        var (link, code) = (Share(game), SharedData.friends.FriendCode);
        var address = Address().Match(link).Groups[1].Value;
        Assert.Equal(PlayCommand.ReadAddress(Elsewhere.Replace("#", $"/?code={code}#")), PlayCommand.ReadAddress(address));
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

    [Theory]
    [InlineData("BENS2345", "{0}")]
    [InlineData("bens2345", "“{0}”")]
    public void WhoStartsWithALinkIsAFriendWhateverHeCopiesThen(string code, string quoted)
    {
        using var game = new OnlineGame();
        game.Server.AskAs("Ben", "user_data");
        game.Server.Do(turn => turn.PlayerNamed("Ben").Circle.Name = "BENS2345");
        ServerAddress.Set(Task.FromResult(PlayCommand.ReadAddress(string.Format(quoted, ServerAddress.InvitationWith(code)))));
        Game.Device.Clipboard = "something else";
        game.Driver.Pause(5);
        game.Driver.Until("Ben has vouched for you");
    }

    [Theory]
    [InlineData("NOBODY22", 0, "invitation is for another server")]
    [InlineData("BENS2345", 30, "Invitations are for newcomers")]
    public void WhoseCodeIsRefusedHearsWhy(string code, int days, string why)
    {
        using var game = new OnlineGame();
        game.Server.AskAs("Ben", "user_data");
        game.Server.Do(turn => turn.PlayerNamed("Ben").Circle.Name = "BENS2345");
        game.Driver.SetPlayer([$"days={days}"]);
        Game.Device.Clipboard = Share(game).Replace(SharedData.friends.FriendCode, code);

        // Not in the middle of a fight.
        SharedData.currentScene = E_GameScenes.PVPBattleArena;
        game.Driver.Pause(5);
        game.Driver.Wait(1);
        game.Driver.Gone(why);
        SharedData.currentScene = E_GameScenes.EmpireMap;
        game.Driver.Until(why);
    }

    [Fact]
    public void ANewLetterIsInSightWhereverThePlayerHasReadLast()
    {
        using var game = new OnlineGame();
        foreach (var friend in Enumerable.Range(1, 12))
        {
            Write(friend);
        }

        game.Driver.Tap("mail");
        game.Driver.Until("Friend_12");
        game.Driver.Wait(1);
        game.Driver.Wheel("Friend_8", -20);
        game.Driver.Wait(1);
        game.Driver.Gone("Friend_12");
        game.Driver.Tap("Close");
        game.Driver.Wait(1);

        Write(13);
        game.Driver.Tap("mail");
        game.Driver.Until("Friend_13");

        void Write(int friend) =>
            game.Server.AskAs($"Friend_{friend}", "friends_add_firebase", ("friend_code", SharedData.friends.FriendCode));
    }

    /// <summary>As if the game played on a server that others can reach.</summary>
    private static string Share(OnlineGame game)
    {
        ServerAddress.Set(Task.FromResult(PlayCommand.ReadAddress(Elsewhere)));
        InviteLinks.Share();
        ServerAddress.Set(Task.FromResult(game.Server.Address));
        return Game.Device.Clipboard;
    }

    [GeneratedRegex("--server \"(.*)\"")]
    private static partial Regex Address();
}
