using Velmora.Server.Battles;
using Velmora.Server.Bosses;
using Velmora.Server.Players;
using Velmora.Server.Pvp;
using Velmora.Server.Turns;

namespace Velmora.Tests;

/// <summary>What becomes of the bosses and weapons of a player.</summary>
public sealed class GangTests
{
    [Fact]
    public async Task TheStrongestWhoAreFitFightWithWeaponsOfTheirColour()
    {
        await Play(turn =>
        {
            var gang = turn.Player.Gang;
            Assert.Empty(turn.BestTeam(health: 50));
            Array.ForEach([E_BossType.boss_enzo, E_BossType.boss_finn, E_BossType.boss_earl, E_BossType.boss_bruno, E_BossType.boss_zuri, E_BossType.boss_harry], boss => gang.Add(boss));
            Array.ForEach([E_WeaponType.weapon_bat, E_WeaponType.weapon_golf_club, E_WeaponType.weapon_knuckles, E_WeaponType.weapon_katana, E_WeaponType.weapon_sabre], weapon => gang.Add(weapon));
            gang.Bosses[E_BossType.boss_harry].Wound = 0.6;

            var team = turn.BestTeam(health: 50);
            Assert.Equal(E_BossType.boss_zuri, team[0].Boss);
            Assert.DoesNotContain(team, pair => pair.Boss is E_BossType.boss_harry);
            Assert.Equal(E_WeaponType.weapon_katana, team[0].Weapon);
            Assert.Equal(5, team.Select(pair => pair.Weapon).Distinct().Count());
        });
    }

    [Fact]
    public async Task DuplicatesMakeOthersStronger()
    {
        await Play(turn =>
        {
            var (gang, tables) = (turn.Player.Gang, turn.Economy.Bosses);
            var (enzo, finn) = (tables.Bosses[E_BossType.boss_enzo], tables.Bosses[E_BossType.boss_finn]);
            Assert.True(gang.Add(enzo.Type) && gang.Add(finn.Type));
            Assert.False(gang.Add(finn.Type));
            for (var i = 0; i < 200; i++)
            {
                gang.Add(enzo.Type);
            }

            var before = tables.Growth.PowerOf(enzo, level: 1);
            while (gang.Bosses[enzo.Type].Duplicates > 0)
            {
                tables.Growth.Merge(gang.Bosses, enzo, into: enzo);
            }

            var fighter = gang.Bosses[enzo.Type];
            Assert.InRange(fighter.Level, 10, tables.Growth.LastLevel);
            Assert.InRange(fighter.Experience, 0, tables.Growth.NeededBy(enzo, fighter.Level));
            Assert.True(tables.Growth.PowerOf(enzo, fighter.Level) > before);
            Assert.True(tables.Growth.ExperienceFrom(enzo, enzo) > tables.Growth.ExperienceFrom(finn, enzo));
            Assert.Throws<Refusal>(() => tables.Growth.Merge(gang.Bosses, enzo, into: finn));
        });
    }

    [Fact]
    public async Task SpareBossesTakeRoomUntilNobodyCanGetBetter()
    {
        await Play(turn =>
        {
            turn.Player.City.Add(E_EmpireBuildingType.boss_mansion, level: 1, x: 0, y: 0);
            var enzo = turn.Player.Gang.Bosses[E_BossType.boss_enzo] = new Fighter { Duplicates = 1000 };
            Assert.Throws<Refusal>(() => turn.CheckRoomForBosses(1));

            enzo.Level = turn.Economy.Bosses.Growth.LastLevel;
            turn.CheckRoomForBosses(1);
        });
    }

    private static async Task Play(Action<Turn> act)
    {
        await using var world = await TestWorld.Open();
        await using var client = await Client.Join(world.Server.Address);
        await world.Server.Do(long.Parse(client.Id!), turn =>
        {
            act(turn);
            return true;
        });
    }
}
