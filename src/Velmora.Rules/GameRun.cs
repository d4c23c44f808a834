namespace Velmora;

/// <summary>
/// What a client adds to its address, so that of two games on one account the newer one stays (?game=7f3a&amp;again=1): a
/// name for itself since its start, and whether it is only back after a loss of the connection.
/// </summary>
public static class GameRun
{
    public const string NAME = "game";
    public const string IS_BACK = "again";
}
