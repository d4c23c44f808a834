namespace Velmora;

/// <summary>
/// Counts the messages that a client has got since it logged in. The client puts this number into the address of its
/// next connection (?received=7). Of the requests that it sends again there, the server then knows which it has carried
/// out already, and answers those without doing them twice.
/// </summary>
public sealed class ReceivedMessages
{
    public const string PARAMETER = "received";

    /// <summary>
    /// How many requests a client has out at a time. Whoever asks for more has got the reply to the oldest, which the
    /// server then needn't keep any longer.
    /// </summary>
    public const int MOST_AWAITED = 64;

    private const string LOG_IN = "user_auth";

    /// <summary>The reply to the log-in is the first. 0 says that the client isn't waiting for anything.</summary>
    public int Count { get; private set; }

    /// <param name="p_response">The message's name.</param>
    public void Add(string p_response)
    {
        if (p_response == LOG_IN)
        {
            Count = 1;
        }
        else if (Count > 0)
        {
            Count++;
        }
    }

    /// <summary>For the client to call whenever it drops the requests that have had no reply.</summary>
    public void Forget() => Count = 0;
}
