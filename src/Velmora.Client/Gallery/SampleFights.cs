using static Velmora.E_AttributeColor;
using static Velmora.E_ItemType;

namespace Velmora.Gallery;

/// <summary>Fights to look at and to measure, as if a server had answered to an attack.</summary>
public static class SampleFights
{
    public const string ID = "7";

    private const int DURATION = 8;

    /// <summary>Opponents act from then on.</summary>
    private const int MANY_BATTLES = 50;

    private static readonly TeamOverviewItem[] weapons =
        [.. new[] { "velvet_rope", "hornet_9", "golden_hour", "confetti_40", "safari_500" }.Select(Weapon)];

    public static void PrepareDuel()
    {
        PreparePlayer();
        SharedData.pvpInfo.OpponentInfo.clan = "Night Shift";
        SharedData.battleData.UpdateOpponentTeam(new API_PVPAttackResponse
        {
            opponent = new AttackOpponent { username = "Velvet Room", avatar = 4 },
            bosses = Rivals(),
            weapons = [.. weapons],
            boosters = [Booster(item_homemade_bomb), Booster(item_bandages)],
            pvp_id = ID,
            pvp_duration = DURATION,
            pvp_battles = MANY_BATTLES,
        });
    }

    public static void PrepareStage()
    {
        PreparePlayer();
        SharedData.battleData.UpdateOpponentTeam(Campaign(Rivals(), [.. weapons]), p_area: 4, p_stage: 6);
    }

    public static void PrepareTank()
    {
        PreparePlayer();
        var boss = Boss("bruno", red, 45) with { attack = 4_000, defence = 16_000 };
        SharedData.battleData.UpdateOpponentTeam(Campaign([boss], [weapons[0]]), p_area: 4, p_stage: 10);
    }

    private static void PreparePlayer()
    {
        SharedData.playerData.selfPlayerData.vip = 4;
        SharedData.battleData.team = [.. weapons.Zip(
            [Boss("amara", green, 31), Boss("dario", red, 28), Boss("kofi", blue, 40), Boss("june", blue, 24), Boss("miles", green, 9)],
            (weapon, boss) => new BossWeaponPairData(boss, weapon))];
        SharedData.battleData.boosters =
        [
            Booster(item_first_aid_kit), Booster(item_grenade_he), Booster(item_c4), Booster(item_energy_drink),
            Booster(item_revive_kit_team),
        ];
    }

    private static API_CampaignAttackResponse Campaign(List<TeamOverviewItem> p_bosses, List<TeamOverviewItem> p_weapons) => new()
    {
        bosses = p_bosses,
        weapons = p_weapons,
        boosters = 2,
        campaign_id = ID,
        ai_level = 2,
        campaign_duration = DURATION,
    };

    private static List<TeamOverviewItem> Rivals() =>
    [
        Boss("ruby", red, 14), Boss("gunnar", blue, 20), Boss("vesna", red, 42), Boss("ingrid", blue, 16), Boss("otto", blue, 37),
    ];

    private static TeamOverviewItem Boss(string p_name, E_AttributeColor p_color, int p_level) =>
        new() { name = p_name, color = p_color, level = p_level, rarity = 3, attack = 2_000, defence = 2_400 };

    private static TeamOverviewItem Weapon(string p_name) => new() { name = p_name, rarity = 3, attack = 500, defence = 500 };

    private static TeamOverviewBooster Booster(E_ItemType p_item) => new(p_item, p_effect: 0, p_amount: 2) { rarity = 3 };
}
