using Velmora.Managers;

namespace Velmora.Tests;

/// <summary>Who is strong enough can be sent to the library, where he finds books.</summary>
public sealed class FriendsAtWork
{
    private static readonly string[] StrongTeam = ["boss_enzo=20", "boss_harry=20", "boss_echo=20", "boss_artie=20", "boss_hilda=20"];

    [Fact]
    public void AFriendIsSentToTheLibrary()
    {
        using var game = new OnlineGame();
        game.Server.SetPlayer(SharedData.userId, ["library=1"]);
        MakeStrongFriend(game);
        GameManager.API.GetUserBuildingsData();
        game.Driver.Wait(1);

        ScreensManager.Instance.ShowScreen(E_ScreenName.Library);
        game.Driver.Until("3 books a day");
        game.Driver.Wait(1);
        game.Driver.Tap("chair_3");
        game.Driver.Until("Ben");
        game.Driver.Wait(0.5);
        game.Driver.Tap("ASSIGN");
        game.Driver.Until("Put Ben in charge of the library?");
        game.Driver.Wait(0.5);
        game.Driver.Tap("YES");
        game.Driver.Until("Ben works in your library now");
        game.Driver.Until("4 books a day");
        Assert.Equal(3, SharedData.friends.FriendsBuilding.Single().position);

        // Nobody can be in two places.
        game.Driver.Wait(1);
        game.Driver.Tap("chair_1");
        game.Driver.Until("Already at work");
    }

    [Fact]
    public void AStrongFriendSendsMoreThanGold()
    {
        using var game = new OnlineGame();
        MakeStrongFriend(game);
        ScreensManager.Instance.ShowScreen(E_ScreenName.Communication);
        game.Driver.Until("5x Instant flight pass");
        game.Driver.Wait(1);
        game.Driver.Tap("claim");
        game.Driver.Until("It's all in your bag");
    }

    private static void MakeStrongFriend(OnlineGame game)
    {
        game.Server.AskAs("Ben", "friends_add_firebase", ("friend_code", SharedData.friends.FriendCode));
        game.Server.SetPlayer($"{game.Server.Read(SharedData.userId, player => player.Circle.Friends.Single())}", StrongTeam);
        game.Server.AskAs("Ben", "corvane_power");
    }
}
