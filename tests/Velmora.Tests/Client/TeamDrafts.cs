using Velmora.API.PVP;
using Velmora.Data;
using Velmora.Managers;
using static Velmora.E_PVPTeamElement;

namespace Velmora.Tests;

/// <summary>A team while it is put together, written as the bosses' letters over the weapons', with dots for gaps.</summary>
public sealed class TeamDrafts
{
    [Theory]
    [InlineData("+A +B", "AB...", ".....")]
    [InlineData("+A +A +B +C +D +E +F", "ABCDE", ".....")]
    [InlineData("+a +b +c +A", "A....", "abc..")]
    [InlineData("+A +B +C -B +D", "ADC..", ".....")]
    [InlineData("+A +a +B +b -A -a", ".B...", ".b...")]
    [InlineData("-A", ".....", ".....")]
    public void WhoIsAddedTakesTheFirstGap(string steps, string bosses, string weapons)
    {
        var draft = new TeamDraft([], [], 0);
        foreach (var step in steps.Split(' '))
        {
            var (element, name) = (char.IsUpper(step[1]) ? Bosses : Weapons, $"{step[1]}");
            if (step[0] == '-')
            {
                draft.Remove(element, name);
            }
            else
            {
                draft.Add(element, new TeamOverviewItem { name = name });
            }
        }

        Assert.Equal(bosses, string.Concat(draft.Pairs.Select(pair => pair.Boss?.name ?? ".")));
        Assert.Equal(weapons, string.Concat(draft.Pairs.Select(pair => pair.Weapon?.name ?? ".")));
        Assert.Equal(steps != "-A", draft.HasChanged);
        Assert.Equal(Math.Max(Count(bosses), Count(weapons)), draft.Team.Count);

        static int Count(string places) => places.Count(char.IsLetter);
    }

    [Fact]
    public void PocketsTakeOneOfEachKindAndNoMoreThanThereAre()
    {
        var draft = new TeamDraft([], [new TeamOverviewBooster { name = "c4" }, new TeamOverviewBooster { name = "grenade" }], 2);
        draft.Add(new TeamOverviewBooster { name = "bandages" });
        Assert.False(draft.HasChanged);
        Assert.True(draft.Remove(Boosters, "c4"));
        draft.Add(new TeamOverviewBooster { name = "grenade" });
        draft.Add(new TeamOverviewBooster { name = "bandages" });
        Assert.Equal(["bandages", "grenade"], draft.Boosters.Select(booster => booster!.name));
    }
}
