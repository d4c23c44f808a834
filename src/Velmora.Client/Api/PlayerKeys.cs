using System.Text.Json;

namespace Velmora.API;

/// <summary>What a machine proves with whose city it plays in.</summary>
public sealed record PlayerKey(string UserId, string AccessToken);

/// <summary>
/// Every key that this machine has ever got. The server gives none out twice, and a world that is gone may come back, so the
/// older ones wait until they are known again.
/// </summary>
public sealed class PlayerKeys(KeptValues p_credentials)
{
    private const string USER_ID = "userid";
    private const string ACCESS_TOKEN = "apiToken";
    private const string OLDER = "olderKeys";

    private static readonly PlayerKey nobody = new("", "");

    private int tried;

    /// <summary>The one in use. Nobody's has no user.</summary>
    public PlayerKey Present
    {
        get => new(p_credentials.Get(USER_ID), p_credentials.Get(ACCESS_TOKEN));
        private set
        {
            p_credentials.Set(USER_ID, value.UserId);
            p_credentials.Set(ACCESS_TOKEN, value.AccessToken);
        }
    }

    private PlayerKey[] Older
    {
        get => JsonSerializer.Deserialize<PlayerKey[]>(p_credentials.Get(OLDER, "[]"))!;
        set => p_credentials.Set(OLDER, JsonSerializer.Serialize(value));
    }

    public void Use(PlayerKey p_key)
    {
        if (Present != nobody)
        {
            Older = [.. Older, Present];
        }

        Present = p_key;
    }

    /// <summary>For a new account.</summary>
    public void PutAside() => Use(nobody);

    /// <summary>Takes the next one if the present one isn't known. Returns false once none is left to try.</summary>
    public bool TryNext()
    {
        if (tried >= Older.Length)
        {
            tried = 0;
            return false;
        }

        tried++;
        var next = Older[0];
        Older = Older[1..];
        Use(next);
        return true;
    }

    /// <summary>The present one is right.</summary>
    public void Confirm() => tried = 0;
}
