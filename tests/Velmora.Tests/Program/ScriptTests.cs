using Velmora.Driving;
using Velmora.Managers;
using Velmora.Ui;

namespace Velmora.Tests;

/// <summary>What whoever writes a script relies on.</summary>
public sealed class ScriptTests
{
    [Fact]
    public void TapMeansTheButtonAndNotTheTitleAboveIt()
    {
        var stage = Game.CreateStage(new TestDevice(), p_scale: 0.25);
        var taps = 0;
        var title = new Label("Chat", Letters.Title) { Y = 300 };
        var button = new Button { Text = "Chat", Tapped = () => taps++ };
        stage.Scenes.Add(new EmptyScene { Children = [new Panel { Children = [title, button] }] });
        using var driver = new Driver(stage);
        Script.Run(driver, "tap Chat");
        Assert.Equal(1, taps);
        stage.Close();
    }

    [Fact]
    public void GoneIsWhatShowsNeitherAsTextNorByName()
    {
        var stage = Game.CreateStage(new TestDevice(), p_scale: 0.25);
        var panel = new Panel { Name = "depot", Children = [new Label("Loot", Letters.Title)] };
        stage.Scenes.Add(new EmptyScene { Children = [panel] });
        using var driver = new Driver(stage);
        Assert.Throws<StepFailed>(() => Script.Run(driver, "gone depot"));
        Assert.Throws<StepFailed>(() => Script.Run(driver, "gone loot"));
        panel.IsActive = false;
        Script.Run(driver, "gone depot\ngone loot");
        stage.Close();
    }

    [Fact]
    public void OtherPlayersActToo()
    {
        using var game = new OnlineGame();
        var heard = "";
        GameManager.API.Connection.RegisterAsyncListener("chat_receive", push => heard = push["chat"]["message"]);
        Script.Run(game.Driver, "ask \"Ann Lee\" chat_send section=global message=\"Hello all\"");
        game.Driver.Wait(1);
        Assert.Equal("Hello all", heard);

        var refused = Assert.Throws<StepFailed>(() => Script.Run(game.Driver, "ask \"Ann Lee\" clan_join clan=Nobody"));
        Assert.Contains("clan_not_found", refused.Message);

        game.Server.BeSilent();
        Assert.Throws<StepFailed>(() => Script.Run(game.Driver, "player cash=1"));
    }
}
