namespace Velmora.Managers;

/// <summary>
/// A place that the player can go to. A new one is a line in <see cref="GameSceneManager"/>: the way there and back, the bars
/// over it and the screens follow from that.
/// </summary>
public abstract class BaseSceneManager : Scene
{
    protected BaseSceneManager() => FillsWindow = true;

    /// <summary>The ground and all that stands on it. It isn't drawn while a screen covers it.</summary>
    public Node? rootMapObject { get; protected init; }

    /// <summary>What only this scene has over its map, on the canvas. It makes room for screens as the shortcuts do.</summary>
    public Node? hudElements { get; protected init; }

    /// <summary>Whether those tell all that matters there, so that the player's belongings needn't be seen.</summary>
    public bool HasOwnCounters { get; protected init; }

    /// <summary>Which piece is played there, while no screen brings its own.</summary>
    public string Music { get; protected init; } = "EmpireBackground";

    /// <summary>Whether there is anything to see yet. Until then it stays dark.</summary>
    public virtual bool IsReady => true;

    /// <summary>The player has pressed the back key on the map.</summary>
    /// <returns>False if there is nothing to go back from.</returns>
    public virtual bool StepBack() => false;
}
