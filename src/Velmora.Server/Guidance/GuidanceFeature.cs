namespace Velmora.Server.Guidance;

internal static class GuidanceFeature
{
    public static readonly Feature Feature = new()
    {
        Requests =
        [
            new("tutorial_progress", GoOn, Gold),
            new("quests_overview", QuestBoard.List),
            new("quests_collect", QuestBoard.Collect),
            new("quests_claim_reward", Attendance.Collect),
            new("quest_progress", Report),
            new(Attendance.Look, Attendance.GoOn) { By = Asker.Clock },
        ],
        UserData = turn => Attendance.Begin(turn).Add(new Json { ["tutorial"] = DescribeTutorials(turn.Player.Lessons) }),
        Watch = (turn, happening) =>
        {
            Deeds.Count(turn, happening);
            QuestBoard.Watch(turn, happening);
        },
    };

    private static Json DescribeTutorials(Lessons lessons) =>
        Json.Of(Enum.GetValues<E_TutorialType>().Skip(1).Select(tutorial => KeyValuePair.Create($"{tutorial}", lessons[tutorial])));

    /// <summary>Whoever knows the way around the city gets a present.</summary>
    private static Json GoOn(Turn turn)
    {
        var tutorial = turn.One<E_TutorialType>("tutorial");
        return turn.Player.Lessons.Reach(tutorial, turn.Number("step")) && tutorial is E_TutorialType.main
            ? new Json { ["rewards"] = turn.Give(turn.Economy.Chests.Open(Chests.Newcomer, turn.Chance)) }
            : new Json();
    }

    /// <summary>What only the client knows: that the player has let a team fight by itself.</summary>
    private static Json Report(Turn turn)
    {
        Refuse.Unless(turn.Text("quest") == $"{Deed.pvp_auto_battle}", "bad_quest");
        turn.Happened(Deed.pvp_auto_battle);
        return new Json();
    }
}
