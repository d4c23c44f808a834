using static Velmora.E_QuestKey;

namespace Velmora.Server.Guidance;

/// <summary>How far players are with what quests ask for.</summary>
internal static class QuestProgress
{
    private const string Build = "build_", Level = "_level";

    /// <summary>How things stand, or how often it was done since the first day.</summary>
    public static int Of(Turn turn, Player player, E_QuestKey quest)
    {
        var name = $"{quest}";
        return quest switch
        {
            las_vegas or campaign_boss => player.Journey.Areas,
            finish_tutorial => player.Lessons.HasGuide ? 0 : 1,
            vip_level => player.Account.VipLevel,
            gain_respect => turn.RespectFor(player),
            weapon_collect => player.Gang.Weapons.Count,
            _ when Enum.TryParse<E_EmpireBuildingType>(name, out var type) => player.City.HighestLevel(type),
            _ when name.StartsWith(Build) => player.City.Buildings.Count(one => one.Level > 0 && name == Build + one.Type),
            _ when IsCrimeLevel(quest) => player.Record.At(Enum.Parse<E_CrimeBuildingType>(name[..^Level.Length])).Level,
            _ => player.Deeds[name],
        };
    }

    public static bool IsCrimeLevel(E_QuestKey quest) => quest != vip_level && $"{quest}".EndsWith(Level);

    /// <summary>Whether the player has what a side quest is about.</summary>
    /// <param name="needs">See <see cref="SideQuest"/>.</param>
    public static bool Has(Turn turn, string needs) => needs.Split(':') switch
    {
        [""] => true,
        ["clan"] => turn.Player.Account.Clan is not null,
        ["offer"] => SpecialOffers.HasStarterDeal(turn),
        ["las_vegas", var area] => turn.Player.Journey.Areas >= int.Parse(area),
        [var building, var level] => turn.Player.City.HighestLevel(Enum.Parse<E_EmpireBuildingType>(building)) >= int.Parse(level),
        _ => turn.Player.Knowledge.Has(Enum.Parse<E_ResearchType>(needs)),
    };
}
