namespace Velmora.Server.Guidance;

internal static class GuidanceFeature
{
    public static readonly Feature Feature = new()
    {
        Requests =
        [
            new("tutorial_progress", Guide.GoOn),
            new("quests_overview", QuestBoard.List) { CanBeAskedAgain = true },
            new("quests_collect", QuestBoard.Collect),
            new("quests_claim_reward", Attendance.Collect),
            new("quest_progress", Report),
            new(Attendance.Look, Attendance.GoOn) { By = Asker.Clock },
            new(Badges.Settle, Badges.Forget) { By = Asker.Clock },
        ],
        UserData = turn => Attendance.Begin(turn).Add(new Json
        {
            ["tutorial"] = Guide.Describe(turn.Player),
            ["quest_completed"] = CurrentQuest.Of(turn, turn.Player).Any(quest => quest.IsDone) ? 1 : 0,
        }),
        Watch = (turn, happening) =>
        {
            Deeds.Count(turn, happening);
            QuestBoard.Watch(turn, happening);
        },
    };

    /// <summary>What only the client knows: that the player has let a team fight by itself.</summary>
    private static Json Report(Turn turn)
    {
        Refuse.Unless(turn.Text("quest") == $"{Deed.pvp_auto_battle}", "bad_quest");
        turn.Happened(Deed.pvp_auto_battle);
        return new Json();
    }
}
