namespace Velmora.Server.Clans;

internal static class ClansFeature
{
    public static readonly Feature Feature = new()
    {
        Requests =
        [
            new("clan_list", ClanGuide.List),
            new("clan_profile", ClanGuide.Show),
            new("clan_overview", ClanGuide.ShowOwn),
            new("clan_recruit", ClanGuide.Offer),
            new("clan_join", Membership.Join),
            new("clan_leave", Membership.Leave),
            new("clan_accept", Membership.Accept),
            new("clan_deny", Membership.Deny),
            new(Membership.Answer, Membership.AnswerAll) { By = Asker.Clock },
            new("clan_create", Founding.Create, Gold),
            new("clan_settings_get", Founding.ShowSettings),
            new("clan_settings_update", Founding.Change),
            new("clan_promote", Ranks.Promote),
            new("clan_demote", Ranks.Demote),
            new("clan_kick", Ranks.Kick),
            new("assembly_point_request", Helping.Ask),
            new("assembly_point_overview", Helping.List),
            new("assembly_point_help", Helping.Help, Cash),
        ],
        UserData = turn => Membership.Describe(turn, turn.Player),
    };
}
