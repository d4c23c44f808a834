namespace Velmora.Data;

/// <summary>A line of a chat, in the words of the server.</summary>
public sealed class ChatMessage
{
    public string section = "";

    /// <summary>"regular" for what somebody has written, "system" for a notice, "assembly_request" for a call for help.</summary>
    public string type = "";

    /// <summary>Of a notice its kind.</summary>
    public string message = "";
    public SystemMessageData data = new();
    public string id = "";
    public string username = "";
    public string clan = "";
    public string role = "";
    public int avatar;
    public int background;
    public bool avatar_frame;
    public int trophies;
    public bool can_report;

    /// <summary>-1 if the sender hides it.</summary>
    public int vip = -1;
    public int time_ago;

    // A call for help.
    public int request_id;
    public string building = "";
    public int level;
    public int helpers;
    public int helpers_max;

    /// <summary>The player's own words are on their way until the server has them.</summary>
    public bool hasBeenSent { get; set; }

    /// <summary>When it was written, by this machine's clock.</summary>
    public DateTime messageDateTime { get; set; }

    /// <summary>As the list has measured it; 0 until then.</summary>
    public double chatBubbleHeight { get; set; }

    public bool IsNotice => type == "system";

    public static ChatMessage Read(JSONNode p_message)
    {
        var message = new ChatMessage { hasBeenSent = true };
        p_message.Fill(message);
        message.messageDateTime = SO_Chat.Now.AddSeconds(-message.time_ago);
        return message;
    }
}
