namespace Velmora.Server.Social;

internal static class SocialFeature
{
    public static readonly Feature Feature = new() { Requests = [new("chat_send", Chat.Send)] };
}
