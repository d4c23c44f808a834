using System.Globalization;

namespace Velmora.Managers;

/// <summary>Now and then a clan asks a player without one to join.</summary>
public sealed partial class ClanRecruitPopUpScreenManager : BaseScreenManager
{
    private const int MESSAGES = 5;
    private const string CLOSED = "ClosedRecruitPopUpDateTime";
    private const string INSTALLED = "InstallDateTime";

    private static readonly TimeSpan waitAfterClosing = TimeSpan.FromHours(72);
    private static readonly TimeSpan waitAfterInstallation = TimeSpan.FromHours(12);

    private readonly TitleRibbon clanNameLabel;
    private readonly ClanEmblem emblem;
    private readonly ProfileUIFrameViewManager userProfileView;
    private readonly Label clanLeaderNameLabel, clanRecruitMessageLabel;

    private string clanName = "";

    /// <summary>From now on the next clan waits for some days.</summary>
    public static void RememberClosing() => Note(CLOSED);

    /// <summary>Asks the server for a clan if it is time.</summary>
    public static async Routine C_ShowClanRecruitPopUp()
    {
        if (!SharedData.IsPlayerOnClan && IsDue())
        {
            await Wait.Seconds(0.5);
            await Wait.Until(() => ScreensManager.Instance.IsMapInSight);
            var request = GameManager.API.ClanRecruitPopup();
            await Wait.Until(() => request.IsOver);
        }
    }

    public void SetScreenData(JSONNode p_reply)
    {
        (clanName, clanNameLabel.Text) = (p_reply["clan"], p_reply["clan"]);
        emblem.Show(p_reply["emblem_pattern"], p_reply["emblem_symbol"]);
        var leader = p_reply["leader"];
        userProfileView.SetData(leader["avatar"], leader["background"], p_useGoldenFrame: false);
        clanLeaderNameLabel.Text = leader["username"];
        clanRecruitMessageLabel.Text = LocalizationManager.GetKeyValue(
            $"clan_recruit_message_{Game.Device.Chance.Next(MESSAGES) + 1}",
            ("{clan_name}", Mark(clanName)),
            ("{username}", Mark(SharedData.username)));
    }

    protected override void OnHidden()
    {
        if (!SharedData.IsPlayerOnClan)
        {
            RememberClosing();
        }
    }

    /// <summary>Looking at the clan or its leader is no answer yet.</summary>
    protected override void OnCovered() { }

    protected override void OnReturned() { }

    private static string Mark(string p_name) => LocalizationManager.Marked(LocalizationManager.Plain(p_name));

    /// <summary>Whoever has just begun has other things to do.</summary>
    private static bool IsDue()
    {
        if (TimeOf(CLOSED) is { } closed)
        {
            return Now - closed >= waitAfterClosing;
        }

        if (TimeOf(INSTALLED) is { } installed)
        {
            return Now - installed >= waitAfterInstallation;
        }

        Note(INSTALLED);
        return false;
    }

    private static DateTime Now => Game.Device.Clock.GetUtcNow().UtcDateTime;

    private static void Note(string p_key) =>
        Game.Device.Preferences.Set(p_key, Now.ToString("G", CultureInfo.InvariantCulture));

    private static DateTime? TimeOf(string p_key) =>
        DateTime.TryParse(Game.Device.Preferences.Get(p_key), CultureInfo.InvariantCulture, out var time) ? time : null;

    private WssRequest JoinThisClanButton() => GameManager.API.ClanJoin(clanName);

    private void ShowClanProfileButton() => ClanJoinInfoCellview.ShowProfile(clanName);

    private void ShowLeaderProfileButton() => PlayerProfileScreenManager.Open(clanLeaderNameLabel.Text);
}
