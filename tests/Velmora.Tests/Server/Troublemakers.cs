using System.Text.Json.Nodes;
using Velmora.Driving;
using Velmora.Server.Clans;
using Velmora.Server.Players;
using Velmora.Server.Services;
using Velmora.Server.Social;

namespace Velmora.Tests;

/// <summary>What one player could do to others with requests that are all in order.</summary>
public sealed class Troublemakers
{
    [Fact]
    public async Task NobodyTakesTheNameOfTheNextNewcomer()
    {
        await using var world = await TestWorld.Open();
        await using var taker = await Client.Join(world.Server.Address);
        var next = $"Boss_{long.Parse(taker.Id!) + 1}";
        Assert.Equal(next, (string?)(await taker.Ask("settings_update", ("username", next)))["username"]);
        await using var newcomer = await Client.Join(world.Server.Address);
        Assert.Equal($"Boss_{newcomer.Id}", (string?)newcomer.Data["username"]);
    }

    [Fact]
    public async Task NobodyLooksLikeSomebodyElse()
    {
        await using var world = await TestWorld.Open();
        await using var impostor = await Client.Join(world.Server.Address);
        foreach (var name in new[] { "Mira_Sand\n", "Mira_S\u0430nd", "mira_sand" })
        {
            Assert.NotNull((await impostor.Ask("settings_update", ("username", name)))["username_error"]);
        }

        await world.Server.Do(turn => turn.PlayerWith(long.Parse(impostor.Id!)).Purse[Total.Gold] = 1000);
        foreach (var name in new[] { "Night\u200B Owls", "Night\u00A0Owls", "\u3164Night Owls\uFE0F", "Night \u202EOwls\u202C", "Night Owls\U000E0041" })
        {
            var reply = await impostor.Ask(
                "clan_create", ("clan", name), ("description", "We are the others."), ("emblem_pattern", 1), ("emblem_symbol", 1),
                ("clan_type", "open"), ("req_trophies", 0), ("language", "en"));
            Assert.Equal("name_taken", (string?)reply["error"]);
        }
    }

    [Fact]
    public async Task WordsStayInTheirLine()
    {
        await using var world = await TestWorld.Open();
        await using var speaker = await Client.Join(world.Server.Address);
        await world.Server.Do(turn =>
        {
            PlayerValues.Set(turn.PlayerWith(long.Parse(speaker.Id!)), "headquarter=5");
            return true;
        });
        await speaker.Ask("chat_send", ("section", "global"), ("message", "\u202Eolleh\r\n\0 \u2028all\u0007 👩\u200D🚀❤\uFE0F"));
        var heard = await speaker.Push("chat_receive", _ => true);
        Assert.Equal("olleh all 👩\u200D🚀❤\uFE0F", (string?)heard["chat"]!["message"]);
    }

    [Fact]
    public async Task WhoComesAndGoesDoesntWipeTheTalk()
    {
        await using var world = await TestWorld.Open();
        await using var visitor = await Client.Join(world.Server.Address);
        await visitor.Ask("clan_join", ("clan", "Soup Kitchen"));
        await visitor.Ask("chat_send", ("section", "clan"), ("message", "Remember this"));
        for (var i = 0; i < 30; i++)
        {
            await visitor.Ask("clan_leave");
            await visitor.Ask("clan_join", ("clan", "Soup Kitchen"));
        }

        var lines = (JsonArray)(await visitor.Ask("chat_overview"))["clan"]!;
        Assert.Contains(lines, line => (string?)line!["message"] == "Remember this");
        Assert.InRange(lines.Count, 20, 51);
    }

    /// <summary>For a month strangers ask for letters whenever they can, and try some codes at each.</summary>
    [Theory]
    [InlineData(35, true)]
    [InlineData(500, false)]
    public void NobodyGuessesCodesOrLocksTheOwnerOut(int strangers, bool ownerGetsHis)
    {
        const string Anna = "anna@example.org";
        var (letters, now, guesses) = (new Correspondence(), new DateTime(2027, 1, 1), 0);
        for (var end = now.AddDays(30); now < end; now = now.AddHours(4))
        {
            foreach (var place in Enumerable.Range(1, strangers).Select(i => $"192.0.2.{i}"))
            {
                while (letters.NewCode(Anna.ToUpperInvariant(), place, now) is not null)
                {
                    for (var error = ""; error != "too_many_failures"; guesses++)
                    {
                        error = letters.ProblemWith("wrong", Anna.ToUpperInvariant(), place, now);
                    }
                }
            }
        }

        // When the last letters of the strangers still count.
        now = now.AddHours(-1);
        Assert.InRange(guesses / Math.Pow(32, 4), 0.001, 0.01);
        var code = letters.NewCode(Anna, "198.51.100.7", now);
        Assert.Equal(ownerGetsHis, code is not null);
        if (code is not null)
        {
            Assert.Matches("^[A-HJ-NP-Z2-9]{4}$", code);
            Assert.NotNull(letters.ProblemWith(code, Anna, "192.0.2.1", now));
            Assert.Null(letters.ProblemWith(code.ToLowerInvariant(), Anna, "198.51.100.7", now));
        }
    }

    [Fact]
    public async Task AClanHearsOfEachApplicantOnce()
    {
        await using var world = await TestWorld.Open();
        await using var applicant = await Client.Join(world.Server.Address);
        for (var i = 0; i < 20; i++)
        {
            await applicant.Ask("clan_join", ("clan", "Night Owls"), ("message", $"Please {i}"));
        }

        await world.Server.Do(turn =>
        {
            var clan = turn.Find<Clan>("Night Owls")!.Value;
            Assert.Single(turn.Get<ChatRoom>(clan).Lines, line => line.Author == long.Parse(applicant.Id!));
            Assert.Equal("Please 19", turn.Get<Clan>(clan).Requests[long.Parse(applicant.Id!)]);
            return true;
        });
    }
}
