namespace Velmora;

/// <summary>The buttons for which the guidance waits.</summary>
public enum E_GotoButtonName
{
    none,
    autoselect_team,
    pvp_chest_button,
    pvp_autobattle,
    clan_league_tab,
    league_top_players,
    campaign_button_area,
}
