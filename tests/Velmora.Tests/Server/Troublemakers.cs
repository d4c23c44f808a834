using Velmora.Server.Clans;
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
