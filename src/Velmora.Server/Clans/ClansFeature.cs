namespace Velmora.Server.Clans;

internal static class ClansFeature
{
    public static readonly Feature Feature = new()
    {
        Requests = [new("clan_join", Membership.Join), new("clan_accept", Membership.Accept)],
        UserData = turn => Membership.Describe(turn, turn.Player),
    };
}
