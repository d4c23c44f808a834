using System.Net.Security;
using Microsoft.Data.Sqlite;
using Utility.Localization;
using Velmora.Commands;
using Velmora.Data;
using Velmora.Driving;
using Velmora.Managers;
using Velmora.WSS;

namespace Velmora.Tests;

/// <summary>What scripts can't see of accounts, languages and scenes.</summary>
public sealed class Session
{
    [Fact]
    public void EveryValueOfARequestTravelsAsText() => Assert.Equal(
        """{"request":"x","id":"-1042","type":"weed_farm","bosses":"","items":"item_cash,item_gold","skip":"1","name":"Ann \"好\""}""",
        WssRequest.BuildRequest(
            "x",
            ("id", -1042),
            ("type", E_EmpireBuildingType.weed_farm),
            ("bosses", Array.Empty<string>()),
            ("items", new[] { E_ItemType.item_cash, E_ItemType.item_gold }),
            ("skip", true),
            ("confirm", false),
            ("revenge_id", null),
            ("name", "Ann \"好\"")));

    [Fact]
    public void LanguageComesFromTheDeviceUntilThePlayerChoosesOne()
    {
        using var game = new OnlineGame(language: "pl");
        Assert.Equal("pl", LocalizationManager.LanguageToLoad);
        Assert.Equal("60", game.Stage.Device.Preferences.Get("fpsMode"));

        GameManager.API.UpdateSettings("language", "nl");
        game.Driver.Wait(0.7);
        Assert.Equal(E_GameScenes.Loading, SharedData.currentScene);
        game.Driver.WaitForCity();
        Assert.Equal("nl", LocalizationManager.LanguageToLoad);
        Assert.Equal("nl", game.Server.Read(SharedData.userId, player => player.Account.Language));
    }

    /// <summary>A world can be lost and found again. Each key waits until its own is back.</summary>
    [Fact]
    public void WhoComesIntoAnotherWorldGetsTheOldCityBackWithTheOldWorld()
    {
        using var game = new OnlineGame();
        var invalidated = LocalizationManager.GetKeyValue("notification_title_account_invalidated");
        var oldKey = SharedData.userAccessToken;
        Exchange("world.db", "old.db");
        game.Driver.Until(invalidated);
        Assert.True(GameManager.API.GetUserInventory().IsOver);
        game.Driver.Wait(1);
        game.Driver.See(invalidated);

        SharedData.researchesDatabase.SetBuildingResearchInfo(E_EmpireBuildingType.weed_farm, 3);
        Game.Device.Preferences.Set("old_badge", 1);
        game.Driver.Tap(LocalizationManager.GetKeyValue("create"));
        game.Driver.Wait(1);
        game.Driver.WaitForCity();
        Assert.False(Game.Device.Preferences.Has("old_badge"));
        Assert.Equal(default, SharedData.researchesDatabase.GetBuildingResearchInfo(E_EmpireBuildingType.weed_farm));
        var newKey = SharedData.userAccessToken;
        Assert.NotEqual(oldKey, newKey);

        Exchange("world.db", "new.db", "old.db");
        game.Driver.Wait(5);
        game.Driver.WaitForCity();
        Assert.Equal(oldKey, SharedData.userAccessToken);

        GameManager.ReloadGame();
        Exchange("world.db", "old.db", "new.db");
        game.Driver.Wait(5);
        game.Driver.WaitForCity();
        Assert.Equal(newKey, SharedData.userAccessToken);

        void Exchange(string present, string old, string? next = null)
        {
            game.Server.Stop();
            File.Move(Place(present), Place(old));
            if (next is not null)
            {
                File.Move(Place(next), Place(present));
            }

            game.Server.Start();
        }

        static string Place(string file) => Path.Combine(Game.Device.DataFolder, file);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task OfTwoGamesOnOneAccountTheNewerOneStays(bool olderHasLostItsConnection)
    {
        using var game = new OnlineGame();
        var elsewhere = LocalizationManager.GetKeyValue("notification_title_played_elsewhere");
        if (olderHasLostItsConnection)
        {
            game.Server.Drop();
        }

        await using (var newer = await Client.Join(game.Server.Address, SharedData.userId, SharedData.userAccessToken))
        {
            game.Driver.Until(elsewhere);
            game.Driver.Pause(3600);
            game.Driver.Wait(20);
            game.Driver.See(elsewhere);
            Assert.False(GameManager.API.IsInitialized);
            Assert.Equal(1, newer.LogIns);
        }

        game.Driver.Tap(LocalizationManager.GetKeyValue("reload_button"));
        game.Driver.Wait(1);
        game.Driver.WaitForCity();
        game.Driver.Gone(elsewhere);
    }

    [Fact]
    public async Task OlderGameStaysOutAlsoIfItIsAwayFromAnOpenScreenMeanwhile()
    {
        using var game = new OnlineGame();
        ScreensManager.Instance.ShowScreen(E_ScreenName.Vip);
        game.Driver.Wait(1);
        game.Stage.IsPaused = true;
        await using var newer = await Client.Join(game.Server.Address, SharedData.userId, SharedData.userAccessToken);
        RealTime.Until(() => Thread.Sleep(1), () => GameManager.API.Connection.HasNews);
        game.Stage.IsPaused = false;
        game.Driver.Wait(1);
        game.Driver.See(LocalizationManager.GetKeyValue("notification_title_played_elsewhere"));
        Assert.False(GameManager.API.IsInitialized);
    }

    [Fact]
    public void ReloadLeavesNothingOfOpenScreensAndOldPlayersBehind()
    {
        using var game = new OnlineGame();
        SharedData.playerData.otherPlayerData.username = "Vito";
        ScreensManager.Instance.ShowScreen(E_ScreenName.Inventory);
        MasterCanvasManager.Instance.BlockInteraction(true);
        GameManager.ReloadGame();
        game.Driver.Wait(1);
        game.Driver.WaitForCity();
        Assert.Equal("", SharedData.playerData.otherPlayerData.username);
        Assert.True(GameManager.allowBackButtonBehaviour);
        Assert.All(AudioManager.Instance.Children.OfType<NamedSound>(), sound => Assert.Equal(1, sound.Distance));
    }

    [Fact]
    public void ErrorOfTheServerEndsTheConnectionUntilThePlayerReloads()
    {
        using var server = new RefusingServer();
        var stage = Game.Open(new TestDevice(), p_scale: 0.1, Task.FromResult(server.Address));
        using var game = new Driver(stage);
        for (var i = 1; i <= 2; i++)
        {
            RealTime.Until(() => game.Wait(0.02), () => GameManager.simpleDialogManager.isScreenOpen);
            game.See(LocalizationManager.GetKeyValue("notification_title_server_error"));
            game.Wait(20);
            Assert.Equal(i, server.Connections);
            GameManager.ReloadGame();
            game.Wait(0.01);
        }

        stage.Close();
    }

    [Fact]
    public void FullDiskIsSaidAndCostsNothing()
    {
        using var game = new OnlineGame();
        var gold = SharedData.resourcesData.Gold;
        using var world = new SqliteConnection($"Data Source={Path.Combine(Game.Device.DataFolder, "world.db")};Pooling=False");
        world.Open();
        Run("CREATE TRIGGER full BEFORE INSERT ON document BEGIN SELECT RAISE(ABORT, 'the disk is full'); END");
        GameManager.API.ResourcesExchange(new ResourceExchange(p_cash: 1000));
        game.Driver.Until(LocalizationManager.GetKeyValue("notification_title_not_saved"), 20);

        Run("DROP TRIGGER full");
        game.Driver.Tap(LocalizationManager.GetKeyValue("reload_button"));
        game.Driver.Wait(1);
        game.Driver.WaitForCity();
        Assert.Equal(gold, SharedData.resourcesData.Gold);

        void Run(string sql) => new SqliteCommand(sql, world).ExecuteNonQuery();
    }

    /// <summary>Nobody else vouches for a certificate that its owner has made himself.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task ServerOfAFriendIsKnownByItsPrint(bool isRight)
    {
        using var certificate = ServerCertificate.Take(Path.Combine(TemporaryFolder.Create(), "own.pem"), TemporaryFolder.Create());
        await using var world = await TestWorld.Open(change: settings => settings with { Certificate = certificate });
        var print = isRight ? ServerAddress.PrintOf(certificate) : new string('0', 32);
        var address = new Uri($"velmora://127.0.0.1:{world.Server.Address.Port}#{print}");
        var stage = Game.Open(new TestDevice(), p_scale: 0.1, Task.FromResult(address));
        using var game = new Driver(stage);
        RealTime.Until(
            () => game.Wait(0.02),
            () => isRight ? SharedData.gameDataLoaded : game.Screen.Shows("Is that the right server?"));
        Assert.Equal(isRight, ServerAddress.Trusts(certificate, SslPolicyErrors.None));
        stage.Close();
    }

    [Fact]
    public async Task WhoPlaysWhileAnotherServerTakesTheAddressReadsThatItIsAnother()
    {
        var folder = TemporaryFolder.Create();
        using var right = ServerCertificate.Take(Path.Combine(folder, "right.pem"), TemporaryFolder.Create());
        using var wrong = ServerCertificate.Take(Path.Combine(folder, "wrong.pem"), TemporaryFolder.Create());
        var world = await TestWorld.Open(change: settings => settings with { Certificate = right });
        var port = world.Server.Address.Port;
        var address = new Uri($"velmora://127.0.0.1:{port}#{ServerAddress.PrintOf(right)}");
        var stage = Game.Open(new TestDevice(), p_scale: 0.1, Task.FromResult(address));
        using var game = new Driver(stage);
        RealTime.Until(() => game.Wait(0.02), () => SharedData.gameDataLoaded);
        await world.DisposeAsync();
        RealTime.Until(() => game.Wait(0.02), () => game.Screen.Shows("The line is dead"));

        await using var other = await TestWorld.Open(change: settings => settings with { Certificate = wrong, Port = port });
        RealTime.Until(() => game.Wait(0.02), () => game.Screen.Shows("Is that the right server?"));
        stage.Close();
    }

    [Fact]
    public void BreakThatOpensAgainWhileItStillComesIsInFullView()
    {
        using var game = new OnlineGame();
        for (var i = 1; i <= 2; i++)
        {
            AdsManager.Instance.ShowAd(E_AdPlacement.casino, _ => { });
            game.Driver.Wait(0.1);
            game.Driver.Tap("Close");
        }

        AdsManager.Instance.ShowAd(E_AdPlacement.casino, _ => { });
        game.Driver.Wait(1);
        Assert.Equal(1, AdsManager.Instance.Opacity);
    }

    [Fact]
    public void PictureShowsOnceItIsThereAndABadOneChangesNothing()
    {
        using var server = new RefusingServer();
        var stage = Game.Open(new TestDevice(), p_scale: 0.1, Task.FromResult(server.Address));
        using var game = new Driver(stage);
        var old = new Fill(Palette.Ink);
        foreach (var (address, isGood) in new[]
        {
            ("/good.png", true), ($"http://{server.Address.Authority}/good.png", true),
            ("/bad.png", false), ("/huge.png", false), ("file:///etc/hostname", false),
        })
        {
            var image = new Image(old);
            var isDone = false;
            RestClient.LoadUISpriteFromUrl(address, image, () => isDone = true);
            RealTime.Until(() => game.Wait(0.02), () => isDone);
            Assert.True(isGood != ReferenceEquals(old, image.Look), address);
        }

        stage.Close();
    }

    [Fact]
    public void MapThatWasLeftIsThereAgainUnlessItWasUnloaded()
    {
        var stage = Game.OpenCity(new TestDevice(), p_scale: 0.1);
        using var game = new Driver(stage);
        var built = 0;
        var crimesMap = GameSceneManager.scenes[E_GameScenes.CrimesMap];
        GameSceneManager.scenes[E_GameScenes.CrimesMap] = () => new EmptyMap { Name = $"map {++built}" };
        var city = Empire.EmpireSceneManager.Instance;

        Move(E_GameScenes.CrimesMap);
        Assert.False(city.IsActive);
        Move(E_GameScenes.EmpireMap);
        Assert.True(city.IsActive);
        Move(E_GameScenes.CrimesMap);
        Assert.Equal(1, built);
        Move(E_GameScenes.EmpireMap, unload: true);
        Move(E_GameScenes.CrimesMap);
        Assert.Equal(2, built);

        GameSceneManager.scenes[E_GameScenes.CrimesMap] = crimesMap;
        stage.Close();

        void Move(E_GameScenes target, bool unload = false)
        {
            GameSceneManager.Instance.MoveToScene(target, unload);
            GameSceneManager.Instance.MoveToScene(E_GameScenes.EmpireMap);
            game.Wait(1.2);
            Assert.Equal(target, SharedData.currentScene);
        }
    }
}
