using System.Text.Json;
using System.Text.Json.Serialization;

namespace Velmora.Managers;

/// <summary>What is kept of a fight, so that it can go on after an interruption. It holds the units that fight, not copies.</summary>
public sealed class BattleStatus
{
    private static readonly JsonSerializerOptions format = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        Converters = { new JsonStringEnumConverter<E_AttributeColor>() },
    };

    public List<BossWeaponPairData> player_team = [];
    public List<TeamOverviewBooster> player_boosters = [];
    public List<BossWeaponPairData> opponent_team = [];
    public List<TeamOverviewBooster> opponent_boosters = [];

    /// <summary>How it ended; empty as long as it goes on.</summary>
    public string result = "";
    public int pvp_battles;
    public bool battle_has_finished;
    public int battle_duration;
    public string battle_id = "";
    public string opponent_username = "";
    public string opponent_clan = "";
    public int opponent_avatar;
    public int opponent_background;
    public bool opponent_avatar_frame;
    public string current_league = "";
    public string save_date = "";
    public string initial_save_date = "";
    public int battle_area;
    public int battle_stage;
    public int boostersLeftToUseForOpponentsAI;
    public E_BattleType battle_type;

    /// <summary>How quick the computer is in the campaign.</summary>
    public int ai_level;

    /// <summary>Whether both teams are there.</summary>
    public bool CanGoOn =>
        player_team is { Count: 5 } && opponent_team is { Count: 5 or 1 }
        && player_team.Concat(opponent_team).All(unit => unit is { IsPairComplete: true, active_boosters: not null })
        && player_boosters is not null && opponent_boosters is not null;

    /// <returns>Nothing if the text is damaged.</returns>
    public static BattleStatus? Read(string p_text)
    {
        try
        {
            return JsonSerializer.Deserialize<BattleStatus>(p_text, format);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    public string SerializeToJson() => JsonSerializer.Serialize(this, format);
}
