using Velmora.Server.Crimes;

namespace Velmora.Tests;

/// <summary>A raid goes on while the line of one of the raiders is dead.</summary>
public sealed class RaidsFromAfar
{
    [Theory]
    [InlineData(true, "Your share is in the bag")]
    [InlineData(false, "The raid went wrong")]
    public void WhoComesBackReadsHowItEndedEvenAfterHisTimeInJail(bool isWon, string news)
    {
        using var game = new OnlineGame();
        var place = game.Server.Do(turn =>
        {
            var depot = turn.Port.Standing.Single();
            depot.Type = E_LootDepotType.depot_cash;

            // So many bombs, or so few, that it is certain.
            depot.Bombs = isWon ? 20 : -20;
            return depot.Place;
        });
        game.Driver.Tap("Crimes");
        game.Driver.Wait(2);
        game.Driver.Tap("depot_cash");
        game.Driver.Until("FLY THERE");
        game.Driver.Tap("FLY THERE");
        game.Driver.Until("it's free");
        game.Driver.Tap("ARRIVE NOW, IT'S FREE");
        game.Driver.Wait(4);
        game.Driver.Tap("depot_cash");
        game.Driver.Until("Chance of success");
        foreach (var other in new[] { "Ben", "Cleo" })
        {
            game.Server.AskAs(other, "crime_prepare", ("location", place));
            game.Server.AskAs(other, "crime_travel_instant");
            game.Server.AskAs(other, "crime_depot_attack");
        }

        game.Server.Stop();
        game.Driver.Wait(11 * 60);
        game.Server.Start();
        game.Driver.Until(news);
        game.Driver.Wait(1);
        game.Driver.Gone("Chance of success");
        game.Driver.Gone("IN JAIL");
    }
}
