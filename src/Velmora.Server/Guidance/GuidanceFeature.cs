namespace Velmora.Server.Guidance;

internal static class GuidanceFeature
{
    public static readonly Feature Feature = new()
    {
        Requests = [new("tutorial_progress", GoOn, Gold)],
        UserData = turn => new Json { ["tutorial"] = DescribeTutorials(turn.Player.Lessons) },
        Watch = Deeds.Count,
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
}
