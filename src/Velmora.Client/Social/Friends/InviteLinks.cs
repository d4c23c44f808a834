using System.Text.RegularExpressions;

namespace Velmora.Managers;

/// <summary>Friends find each other by a link: one copies it into a letter, the other copies it out again and starts the game.</summary>
public static partial class InviteLinks
{
    private const string LINK = "velmora://invite?code=";
    private const string REGISTERED = "invite_";

    /// <summary>Puts a message with the player's link where he can paste it anywhere.</summary>
    public static void Share()
    {
        var link = LINK + SharedData.friends.FriendCode;
        Game.Device.Share(LocalizationManager.GetKeyValue("friends_invite_message", ("{link}", link)));
        MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(LocalizationManager.GetKeyValue("friends_invite_copied"));
    }

    /// <summary>Of all that may lie on the clipboard, only a link of this game is ever looked at. Each code is told once.</summary>
    public static void LookForCode()
    {
        var code = Code().Match(Game.Device.Clipboard).Groups["code"].Value;
        if (code.Length > 0 && code != SharedData.friends.FriendCode && !Game.Device.Preferences.Has(REGISTERED + code))
        {
            GameManager.API.FriendsAddFirebase(code);
        }
    }

    public static void OnCodeRegistered(string p_code, JSONNode p_reply)
    {
        Game.Device.Preferences.Set(REGISTERED + p_code, p_code);
        if (!p_reply["error"].Exists)
        {
            GameManager.Instance.Run(C_TellAboutFriend(p_reply["username"]));
        }
    }

    /// <summary>As soon as the player can read it.</summary>
    private static async Routine C_TellAboutFriend(string p_username)
    {
        await Wait.Until(() => SharedData.gameDataLoaded && ScreensManager.Instance.AreAllScreensClosed);
        MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(
            LocalizationManager.GetKeyValue("friends_invited_by", ("{username}", LocalizationManager.Plain(p_username))));
    }

    [GeneratedRegex(@"velmora://invite\?code=(?<code>[A-Z0-9]{8})\b")]
    private static partial Regex Code();
}
