namespace Velmora.Server.Guidance;

/// <summary>Whoever shows a newcomer around sees to it that nothing is missing on the way.</summary>
internal static class Guide
{
    /// <summary>What the player is about to build, by the step.</summary>
    private static readonly Dictionary<int, E_EmpireBuildingType> Plans = new()
    {
        [6] = E_EmpireBuildingType.boss_mansion,
        [10] = E_EmpireBuildingType.weapon_storage,
        [32] = E_EmpireBuildingType.hospital,
        [39] = E_EmpireBuildingType.weapon_repair_shop,
        [69] = E_EmpireBuildingType.boss_training_camp,
    };

    public static Json Describe(Player player) => new()
    {
        ["main"] = player.Lessons.HasGuide ? Math.Max(player.Lessons[E_TutorialType.main], StepAfterDeeds(player)) : -1,
        ["vip"] = player.Lessons[E_TutorialType.vip],
        ["research_lab"] = player.Lessons[E_TutorialType.research_lab],
        ["battle"] = player.Lessons[E_TutorialType.battle],
    };

    public static Json GoOn(Turn turn)
    {
        var (lessons, tutorial, step) = (turn.Player.Lessons, turn.One<E_TutorialType>("tutorial"), turn.Number("step"));
        var before = lessons[tutorial];
        var isOver = lessons.Reach(tutorial, step);
        return tutorial is not E_TutorialType.main ? new Json()
            : isOver ? new Json { ["rewards"] = turn.Give(turn.Economy.Chests.Open(Chests.Newcomer, turn.Chance)) }
            : lessons[tutorial] > before && Plans.TryGetValue(step, out var building) ? Lend(turn, building)
            : new Json();
    }

    /// <summary>Whoever has spent it on something else gets what is missing.</summary>
    private static Json Lend(Turn turn, E_EmpireBuildingType building)
    {
        var purse = turn.Player.Purse;
        purse[Cash] = Math.Max(purse[Cash], turn.Economy.Buildings[building].Price);
        return new Json { [Cash.WireName] = purse[Cash] };
    }

    /// <summary>What can't be done twice needn't be shown again, even if the game was closed before it could say how far it was.</summary>
    private static int StepAfterDeeds(Player player) =>
        player.Deeds[$"{Deed.job_complete}"] > 0 ? 59
        : player.Record.Places.Count > 0 ? 56
        : player.Journey.StagesWon > 1 || player.Journey.HasLostLesson ? 32
        : player.Journey.StagesWon > 0 ? 27
        : 0;
}
