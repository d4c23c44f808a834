using System.Globalization;
using Velmora.Server;
using Velmora.Server.Crimes;
using Velmora.Server.Storage;
using Velmora.Server.Turns;

namespace Velmora.Tests;

/// <summary>Days that pass in less than a second.</summary>
public sealed class DayInTheCity
{
    [Fact]
    public async Task ProductionOfADay()
    {
        await using var world = await TestWorld.Open();
        await using var client = await Client.Join(world.Server.Address);
        await client.Ask("building_produce_collect", ("building_id", 2));
        for (var i = 0; i < 24 * 4; i++)
        {
            await client.Ask("building_produce", ("building_id", 2), ("produce", 15));
            await client.Ask("city_block_sell");
            await world.Pass(TimeSpan.FromMinutes(15));
            await client.Ask("building_produce_collect", ("building_id", 2));
        }

        // 75 from the start and 96 harvests of 25. The block bought 60 an hour for 6 each, until its 2000 were full.
        await client.Ask("city_block_sell");
        var sold = 2000 / 6;
        var data = await client.Ask("user_data");
        Assert.Equal(75 + 96 * 25 - sold, (int)data["weed"]!);
        Assert.Equal(5000 + sold * 6, (int)(await client.Ask("building_produce_collect", ("building_id", 3)))["cash"]!);
    }

    [Fact]
    public async Task WhoKnowsAPlaceByHeartHasNothingLeftToLearnThere()
    {
        await using var world = await TestWorld.Open();
        await using var client = await Client.Join(world.Server.Address);
        await world.Server.Do(turn =>
        {
            var places = turn.PlayerWith(long.Parse(client.Id!)).Record.Places;
            places[E_CrimeBuildingType.jewelry] = new RobbedPlace { Level = turn.Economy.Crimes.Skills.Keys.Max(), Crimes = 1 };
            return true;
        });
        Assert.Equal(100, (int)(await client.Ask("crime_info", ("location", "jewelry")))["level_progress"]!);
    }

    [Fact]
    public async Task NobodyWaitsTwiceWhenTheClockIsSetBack()
    {
        var folder = Directory.CreateTempSubdirectory("velmora");
        string id, token;
        await using (var world = await TestWorld.Open(folder.FullName))
        {
            world.Skip(TimeSpan.FromHours(5));
            await using var client = await Client.Join(world.Server.Address);
            (id, token) = (client.Id!, client.Token!);
            await client.Ask("building_produce_collect", ("building_id", 2));
            world.SetClock(TimeSpan.FromHours(-2));
            await client.Ask("building_produce", ("building_id", 2), ("produce", 15));
            Assert.Contains("The machine's clock was set back by 2:00:00. The world's time carries on.", world.Log);
            world.Log.Clear();
        }

        // It starts again at the time before all this.
        await using (var world = await TestWorld.Open(folder.FullName))
        {
            await using var client = await Client.Join(world.Server.Address, id, token);
            Assert.NotNull((await client.Ask("building_produce_collect", ("building_id", 2)))["error"]);
            await world.Pass(TimeSpan.FromMinutes(15));
            Assert.Null((await client.Ask("building_produce_collect", ("building_id", 2)))["error"]);

            // Once the machine has caught up they agree again.
            world.Skip(TimeSpan.FromDays(1));
            var start = new ManualClock().GetUtcNow().UtcDateTime;
            Assert.Equal(start + new TimeSpan(days: 1, 0, minutes: 15, 0), await world.Server.Do(turn => turn.Now));
        }

        folder.Delete(recursive: true);
    }

    /// <summary>Put right by hand it misses some seconds, and some set the year, the month, the day and the hour one after the other.</summary>
    [Theory]
    [InlineData("-365.00:00:00", "364.23:59:55")]
    [InlineData("-1.03:00:00", "1.00:00:00", "02:59:55")]
    [InlineData("-4000.11:05:00", "3650.00:00:00", "350.00:00:00", "11:00:00", "00:04:55")]
    [InlineData("-34.00:00:00", "4.00:00:00", "30.00:00:00")]
    [InlineData("-20.00:00:00", "5.00:00:00", "5.00:00:00", "5.00:00:00", "4.23:59:59")]
    [InlineData("-365.00:00:00", "closed 00:00:00", "365.00:00:00")]
    [InlineData("-2.03:00:00", "closed 2.00:00:00", "03:00:00")]
    [InlineData("365.00:00:00", "-300.00:00:00", "-65.00:00:05")]
    [InlineData("30.00:00:00", "closed 00:00:00", "-30.00:00:00")]
    [InlineData("closed 365.00:00:00", "closed 00:00:00", "-365.00:00:00")]
    [InlineData("asleep 365.00:00:00", "00:00:00", "-365.00:00:00")]
    public void AClockThatWasWrongForAMomentDoesntTakeTheWorldAlong(params string[] steps)
    {
        var (folder, machine) = (Directory.CreateTempSubdirectory("velmora"), new ManualClock());
        var (start, night) = (machine.GetUtcNow().UtcDateTime, TimeSpan.FromHours(8));
        var settings = new ServerSettings { DataFolder = folder.FullName, Clock = machine };
        var database = new Database(settings);
        var world = new WorldClock(machine, database, _ => { });
        world.Keep();
        foreach (var step in steps)
        {
            var isClosed = step.StartsWith("closed ");
            if (isClosed)
            {
                database.Dispose();
            }

            if (step.StartsWith("asleep "))
            {
                // Some machines count it as passed.
                machine.Pass(night);
                start += night;
            }

            machine.Set(TimeSpan.Parse(step.Split(' ')[^1], CultureInfo.InvariantCulture));
            if (isClosed)
            {
                database = new Database(settings);
                world = new WorldClock(machine, database, _ => { });
            }

            world.Keep();
            machine.Pass(TimeSpan.FromSeconds(1));
        }

        Assert.InRange(world.Now - start, TimeSpan.Zero, TimeSpan.FromSeconds(steps.Length));
        database.Dispose();
        folder.Delete(recursive: true);
    }

    /// <summary>Whoever comes back after more than half a year, but only for some minutes a day, would always find his city as he left it.</summary>
    [Fact]
    public void AClockThatIsStillAheadOnTheNextDayIsRight()
    {
        var (folder, machine, now) = (Directory.CreateTempSubdirectory("velmora"), new ManualClock(), default(DateTime));
        var settings = new ServerSettings { DataFolder = folder.FullName, Clock = machine };
        foreach (var daysAway in new[] { 0, 200, 1 })
        {
            machine.Set(TimeSpan.FromDays(daysAway));
            using var database = new Database(settings);
            var world = new WorldClock(machine, database, _ => { });
            world.Keep();
            now = world.Now;
        }

        Assert.Equal(machine.GetUtcNow().UtcDateTime, now);
        folder.Delete(recursive: true);
    }

    /// <summary>By hours, days or years, put right or not. A machine that sleeps for a whole day looks like one that is set day by day.</summary>
    [Fact]
    public void SomeDaysAfterTheClockWasWrongEachNightCounts()
    {
        var folder = Directory.CreateTempSubdirectory("velmora");
        var (day, sitting) = (TimeSpan.FromDays(1), TimeSpan.FromMinutes(3));
        using (var database = new Database(new ServerSettings { DataFolder = folder.FullName }))
        {
            foreach (var hours in new[] { 3, 30, 5 * 24, 40 * 24, 400 * 24, -3, -30, -5 * 24, -40 * 24, -400 * 24 })
            {
                foreach (var (isPutRight, isClosed) in new[] { (true, true), (true, false), (false, true), (false, false) })
                {
                    database.Prepare("DELETE FROM clock").Run();
                    var machine = new ManualClock();
                    var world = new WorldClock(machine, database, _ => { });
                    world.Keep();
                    machine.Set(TimeSpan.FromHours(hours));
                    world.Keep();
                    machine.Set(isPutRight ? TimeSpan.FromHours(-hours) : TimeSpan.Zero);
                    var evening = default(DateTime);
                    for (var night = 0; night < 5; night++)
                    {
                        evening = world.Now;
                        machine.Set(day);
                        world = isClosed ? new WorldClock(machine, database, _ => { }) : world;
                        world.Keep();
                        machine.Pass(sitting);
                        world.Keep();
                    }

                    var what = $"{hours} hours, {(isPutRight ? "put right" : "for good")}, {(isClosed ? "closed" : "asleep")}";
                    Assert.Equal((what, day + sitting), (what, world.Now - evening));
                    Assert.True(world.Now >= machine.GetUtcNow().UtcDateTime, what);
                }
            }
        }

        folder.Delete(recursive: true);
    }

    /// <summary>Whoever is away would be out of his clan, and there would be no way back.</summary>
    [Fact]
    public async Task AClockThatIsAYearAheadIsOnlyBelievedIfItStaysSo()
    {
        await using var world = await TestWorld.Open();
        var (start, year) = (new ManualClock().GetUtcNow().UtcDateTime, TimeSpan.FromDays(365));
        await world.Server.Do(turn => turn.Now);
        world.SetClock(year);
        Assert.Equal(start, await world.Server.Do(turn => turn.Now));
        await world.Pass(TimeSpan.FromMinutes(1));
        Assert.Equal(start.AddMinutes(1), await world.Server.Do(turn => turn.Now));
        world.SetClock(-year);
        Assert.Equal(start.AddMinutes(1), await world.Server.Do(turn => turn.Now));
        Assert.StartsWith("The machine's clock has jumped 365 days ahead.", Assert.Single(world.Log));

        // After the night a machine that has slept is right at once.
        world.SetClock(TimeSpan.FromHours(8));
        Assert.Equal(start.AddMinutes(8 * 60 + 1), await world.Server.Do(turn => turn.Now));

        await using var client = await Client.Join(world.Server.Address);
        world.SetClock(year);
        Assert.Equal(start.AddMinutes(8 * 60 + 1), await world.Server.Do(turn => turn.Now));
        await world.Pass(TimeSpan.FromMinutes(9));
        Assert.Equal(start.AddMinutes(8 * 60 + 10), await world.Server.Do(turn => turn.Now));
        await world.Pass(TimeSpan.FromMinutes(1));
        Assert.Equal(start.AddMinutes(8 * 60 + 11) + year, await world.Server.Do(turn => turn.Now));
        world.Log.Clear();

        // Who was there meanwhile hears anew how things are.
        await client.Ask("user_data");
        Assert.Equal(2, client.LogIns);

        // If it is put right that late, the world stays ahead, and the nights still count.
        world.SetClock(-year);
        var evening = await world.Server.Do(turn => turn.Now);
        world.SetClock(TimeSpan.FromHours(8));
        Assert.Equal(evening.AddHours(8), await world.Server.Do(turn => turn.Now));
        world.Log.Clear();
    }
}
