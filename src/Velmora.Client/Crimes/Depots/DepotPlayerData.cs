namespace Velmora.Data;

/// <summary>Somebody who takes part in a raid.</summary>
public sealed record DepotPlayerData(string username, int avatar, int background, bool avatarFrame)
{
    public DepotPlayerData(JSONNode p_data)
        : this(p_data["username"], p_data["avatar"], p_data["background"], p_data["avatar_frame"]) { }
}
