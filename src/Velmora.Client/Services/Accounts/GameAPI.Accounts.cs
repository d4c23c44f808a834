namespace Velmora.API;

/// <summary>
/// An account can be kept and got back by an e-mail address. Whoever asks reads the answer: it is one word, under a name that
/// says whether all went well.
/// </summary>
public sealed partial class GameAPI
{
    public WssRequest SendSecureAccount(string p_email, Action<JSONNode> p_answered) =>
        AskAsAnybody("account_secure", p_answered, ("email", p_email));

    public WssRequest SendSecureAccountVerify(string p_email, string p_code, Action<JSONNode> p_answered) =>
        AskAsAnybody("account_secure_verify", p_answered, ("email", p_email), ("code", p_code));

    public WssRequest SendRecoverAccount(string p_email, Action<JSONNode> p_answered) =>
        AskAsAnybody("account_recover", p_answered, ("email", p_email));

    /// <param name="p_confirm">Whether the player has seen whose account it is.</param>
    public WssRequest SendRecoverAccountVerify(string p_email, string p_code, bool p_confirm, Action<JSONNode> p_answered) =>
        AskAsAnybody("account_recover_verify", p_answered, ("email", p_email), ("code", p_code), ("confirm", p_confirm));

    public WssRequest SendFeedbackReview(string p_feedback) => Ask("player_feedback", null, ("feedback", p_feedback));

    /// <summary>For what must be possible without an account.</summary>
    private WssRequest AskAsAnybody(
        string p_request,
        Action<JSONNode> p_answered,
        params ReadOnlySpan<(string Key, object? Value)> p_parameters) => wssManager.Send(
        new WssRequest(p_request, p_answered, WssRequest.BuildRequest(p_request, p_parameters)) { ForceNotAuth = true });
}
