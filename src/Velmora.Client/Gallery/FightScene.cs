namespace Velmora.Gallery;

/// <summary>The arena with nothing around it, for the fight that the store has.</summary>
public sealed class FightScene : Scene
{
    private readonly BattleArena arena;

    public FightScene() => Children =
    [
        arena = new BattleArena { Finished = battle => Run(C_End(battle)) },
        new RoundButton("cross") { Right = 24, Top = 32, Tapped = () => Ended?.Invoke() },
    ];

    /// <summary>When the fight is over, or nobody wants to see more.</summary>
    public Action? Ended { get; init; }

    private async Routine C_End(Battle p_battle)
    {
        await Wait.Seconds(1);
        await arena.C_ShowVerdict(p_battle.Result);
        Ended?.Invoke();
    }
}
