namespace Velmora.Gallery;

/// <summary>The arena with nothing around it, for the fight that the store has.</summary>
public sealed class FightScene : Scene
{
    private readonly BattleArena _arena;

    public FightScene() => Children =
    [
        _arena = new BattleArena { Finished = battle => Run(C_End(battle)) },
        new RoundButton("cross") { Right = 24, Top = 32, Tapped = () => Ended?.Invoke() },
    ];

    /// <summary>When the fight is over, or nobody wants to see more.</summary>
    public Action? Ended { get; init; }

    private async Routine C_End(Battle battle)
    {
        await Wait.Seconds(1);
        await _arena.C_ShowVerdict(battle.Result);
        Ended?.Invoke();
    }
}
