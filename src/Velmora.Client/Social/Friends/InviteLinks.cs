using System.Text.RegularExpressions;

namespace Velmora.Managers;

/// <summary>
/// Friends find each other by a link: one copies it into a letter, the other copies it out again and starts the game with it.
/// It says where to play, and whose friend has come.
/// </summary>
public static partial class InviteLinks
{
    private const string REGISTERED = "invite_";

    /// <summary>Puts a message with the player's link where he can paste it anywhere.</summary>
    public static void Share()
    {
        if (ServerAddress.IsOnThisMachine)
        {
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.NobodyCanCome);
            return;
        }

        var link = ServerAddress.InvitationWith(SharedData.friends.FriendCode);
        Game.Device.Share(LocalizationManager.GetKeyValue("friends_invite_message", ("{link}", link)));
        MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(LocalizationManager.GetKeyValue("friends_invite_copied"));
    }

    /// <summary>
    /// The game was started with a link, or it still lies on the clipboard: of all that may lie there, only a link of this game
    /// is ever looked at. Each code is told once.
    /// </summary>
    public static void LookForCode()
    {
        var code = Code().Matches($"{ServerAddress.Chosen} {Game.Device.Clipboard}")
            .Select(link => link.Groups["code"].Value.ToUpperInvariant())
            .FirstOrDefault(code => code != SharedData.friends.FriendCode && !Game.Device.Preferences.Has(REGISTERED + code));
        if (code is not null)
        {
            GameManager.API.FriendsAddFirebase(code);
        }
    }

    public static void OnCodeRegistered(string p_code, JSONNode p_reply)
    {
        Game.Device.Preferences.Set(REGISTERED + p_code, p_code);
        GameManager.Instance.Run(C_TellAboutCode(p_reply));
    }

    /// <summary>As soon as the player can read it.</summary>
    private static async Routine C_TellAboutCode(JSONNode p_reply)
    {
        await Wait.Until(() => SharedData.gameDataLoaded && ScreensManager.Instance.IsMapInSight);
        string refusal = p_reply["error"];
        if (refusal == "unknown_code")
        {
            ScreensManager.Instance.ShowUnaskedDialog(E_simpleDialogType.InvitedElsewhere);
            return;
        }

        MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(refusal.Length > 0
            ? LocalizationManager.GetKeyValue($"friends_refused_{refusal}")
            : LocalizationManager.GetKeyValue("friends_invited_by", ("{username}", LocalizationManager.Plain(p_reply["username"]))));
    }

    [GeneratedRegex(@"velmora://\S*\?code=(?<code>[A-Z0-9]{8})\b", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex Code();
}
