namespace Velmora.Server.Social;

/// <summary>What the whole town hears of somebody's success.</summary>
internal static class StreetNews
{
    private const int CrimesWorthMentioning = 50;

    public static void Watch(Turn turn, Happening happening)
    {
        var who = happening.Who;
        var (what, notice) = happening.Deed switch
        {
            Deed.building_upgrade when happening.Kinds is "headquarter" => ("building_upgrade", new Notice
            {
                Words = { ["building"] = happening.Kinds },
                Numbers = { ["level"] = who.City.HighestLevel(E_EmpireBuildingType.headquarter) },
            }),
            Deed.boss_recruit when happening.Kinds.Contains('5') => ("boss_recruit", new Notice { Numbers = { ["rarity"] = 5 } }),
            Deed.crime when (who.Deeds["crime"] + 1) % CrimesWorthMentioning == 0 => ("successful_crime", null),
            Deed.pvp_duel when who.Duels.Log is [var latest, ..] => ("succesful_pvp", new Notice
            {
                Words = { ["opponent"] = turn.PlayerWith(latest.Other).Account.Name },
            }),
            Deed.pvp_chest => ("opened_pvp_chest", null),
            Deed.job_box => ("opened_job_chest", null),
            _ => ("", (Notice?)null),
        };
        if (what.Length > 0)
        {
            Chat.Announce(turn, ChatRoom.Everybody, what, who, whom: null, notice: notice);
        }
    }
}
