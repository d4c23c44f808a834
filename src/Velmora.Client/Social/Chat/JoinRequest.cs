namespace Velmora.Data;

/// <summary>Somebody who would like to join the player's clan.</summary>
public sealed class JoinRequest
{
    public string username = "";
    public int avatar;
    public int background;
    public bool avatar_frame;
    public int trophies;
    public string message = "";
}
