using Velmora.Driving;
using Velmora.Engine;
using Velmora.Gallery;

namespace Velmora.Commands;

/// <summary>Pictures of fights in the middle of things.</summary>
internal static class FightShots
{
    private const double Scale = 0.5;
    private const double UntilTheyFight = 9;

    public static void Take(string folder)
    {
        Take(folder, "duel", SampleFights.PrepareDuel, E_ItemType.item_c4, secondsAfterThrow: 1.5);
        Take(folder, "stage", SampleFights.PrepareStage, E_ItemType.item_energy_drink, secondsAfterThrow: 0.9);
        Take(folder, "tank", SampleFights.PrepareTank, E_ItemType.item_grenade_he, secondsAfterThrow: 1.3);
    }

    private static void Take(string folder, string name, Action prepare, E_ItemType booster, double secondsAfterThrow)
    {
        var clock = new DrivenClock(DrivenClock.Start);
        var stage = Game.CreateStage(new Device(TemporaryFolder.Create()) { Chance = new Random(1), Clock = clock }, Scale);
        prepare();
        stage.Scenes.Add(new FightScene());
        using var driver = new Driver(stage, folder, clock);
        driver.Wait(UntilTheyFight);
        driver.Tap($"{booster}");
        driver.Wait(secondsAfterThrow);
        driver.Shot($"fight_{name}.png");
        stage.Close();
    }
}
