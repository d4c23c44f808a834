namespace Velmora.Server.Bosses;

/// <summary>Makes bosses of coins, meat and sweat.</summary>
internal static class TrainingCamp
{
    public static readonly Bench Bench = new(E_EmpireBuildingType.boss_training_camp, (turn, bench) =>
    {
        var training = turn.Economy.Bosses.Trainings[bench.Training];
        return new Work(training.Time, training.Materials, training.Cash, training.BossCoins);
    });

    public static Json List(Turn turn) => Bench.Progress(Bench.Find(turn)).Add(new Json
    {
        ["items"] = [.. turn.Economy.Bosses.Trainings.Values.Select(training => new Json
        {
            ["item"] = training.Type,
            ["training_time"] = training.Time,
            ["cash"] = training.Cash,
            ["boss_coins"] = training.BossCoins,
            ["unlock_requirements"] = new Json { ["boss_training_camp"] = training.Level },
            ["training_materials"] = turn.DescribeMaterials(training.Materials),
        })],
    });

    public static Json Start(Turn turn)
    {
        var bench = Bench.Free(turn);
        var type = turn.One<E_BossTrainingType>("item");
        Refuse.Unless(turn.Economy.Bosses.Trainings.TryGetValue(type, out var training), "unknown_training");
        Refuse.If(training.Level > bench.Level, "requirements_not_met");
        turn.CheckRoomForBosses(1);
        bench.Training = type;
        return Bench.Begin(turn, bench);
    }

    public static Json AddPiece(Turn turn)
    {
        turn.CheckRoomForBosses((Bench.Find(turn)?.Stock ?? 0) + 1);
        return Bench.AddPiece(turn);
    }

    public static Json Collect(Turn turn) => Bench.Collect(turn, bench => Take(turn, bench)).Add(turn.DescribeMansion());

    public static Json Finish(Turn turn) => Bench.Finish(turn, bench => Take(turn, bench)).Add(turn.DescribeMansion());

    private static Value Take(Turn turn, Building bench)
    {
        var tables = turn.Economy.Bosses;
        turn.Happened(Deed.train_bosses, times: bench.Stock);
        return
        [
            .. Enumerable.Range(0, bench.Stock)
                .Select(_ => tables.Recruiting.Draw(tables.Trainings[bench.Training], turn.Chance)).ToList().Select(turn.Give),
        ];
    }
}
