namespace Velmora.Managers;

/// <summary>A player as others see him: a poster with the face, the strongest bosses, the clan, and all that was achieved.</summary>
public sealed partial class PlayerProfileScreenManager : BaseScreenManager
{
    /// <summary>Whoever has waited for the player to look somebody up can go on.</summary>
    public static readonly Signal OnPlayerProfileClosed = new();

    private static readonly (string Icon, string Key, Func<PlayerProfileData, string> Value)[] statistics =
    [
        ("empire", "profile_headquarter", player => Number(player.headquarter)),
        ("campaign", "las_vegas", player => CampaignProgressOf(player)),
        ("trophy", "profile_trophies_record", player => Number(player.trophies_record)),
        ("duel", "profile_pvp_wins", player => Number(player.pvp_wins)),
        ("crown", "profile_pvp_streak", player => $"{Number(player.pvp_current)}/{Number(player.pvp_streak)}"),
        ("crimes", "profile_crimes", player => Number(player.crimes_completed)),
        ("phone", "profile_jobs", player => Number(player.jobs_completed)),
        ("chest", "profile_depots", player => Number(player.depots_looted)),
        ("hat", "profile_bosses", player => Number(player.unique_bosses)),
        ("grenade", "profile_weapons", player => Number(player.unique_weapons)),
        ("research_points", "profile_researches", player => Number(player.researches_completed)),
        ("list", "profile_quests", player => Number(player.quests_completed)),
        ("respect", "profile_respect", player => Number(player.respect)),
        ("clans", "profile_clan_leagues", player => Number(player.clan_leagues_won)),
    ];

    private readonly TitleRibbon titleLabel;
    private readonly RequestLoader loader;
    private readonly ScrollArea content;
    private readonly ProfilePosterView poster;
    private readonly ProfileClanView clanInfoContainer;
    private readonly ValueRow[] statisticRows;

    private string shownUsername = "";

    /// <summary>From wherever a face can be tapped.</summary>
    public static void Open(string p_username)
    {
        SharedData.playerData.currentProfileRequested = p_username == SharedData.username ? "" : p_username;
        ScreensManager.Instance.ShowScreen(E_ScreenName.PlayerProfileFullScreen);
    }

    private static string Number(int p_value) => Notation.SpacedNumber(p_value);

    private static string CampaignProgressOf(PlayerProfileData p_player) =>
        p_player.campaign_progress.FirstOrDefault() is { } progress ? $"{progress.area}-{progress.level}" : "-";

    private static SO_PlayerData Players => SharedData.playerData;

    private static bool IsOwn => Players.currentProfileRequested.Length == 0;

    protected override void OnCreated()
    {
        WhileAlive(GameAPI.OnPlayerProfileUpdated, UpdatePlayerProfileScreen);
        WhileAlive(GameAPI.OnAvatarUpdated, UpdatePlayerProfileScreen);
    }

    protected override void OnShown()
    {
        shownUsername = Players.currentProfileRequested;
        content.IsActive = false;
        content.Offset = 0;
        titleLabel.Key = IsOwn ? "your_profile" : "player_profile";
        loader.Start();
    }

    protected override void OnHidden() => OnPlayerProfileClosed.Raise();

    /// <summary>The portrait may have changed meanwhile, or somebody else's profile have been open.</summary>
    protected override void OnReturned()
    {
        Players.currentProfileRequested = shownUsername;
        loader.Start();
    }

    protected override void OnCovered() { }

    private void UpdatePlayerProfileScreen()
    {
        var player = IsOwn ? Players.selfPlayerData : Players.otherPlayerData;
        var isHere = isScreenOpen && shownUsername == Players.currentProfileRequested && player.username.Length > 0;
        if (!isHere)
        {
            return;
        }

        poster.SetData(player, IsOwn);
        clanInfoContainer.SetData(player);
        foreach (var (row, (_, key, value)) in statisticRows.Zip(statistics))
        {
            row.IsActive = key != "profile_depots" || SharedData.depotUnlockingBehaviour != 0;
            row.Text = value(player);
        }

        content.IsActive = true;
    }
}
