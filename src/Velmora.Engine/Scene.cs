namespace Velmora.Engine;

/// <summary>
/// A part of the game that comes and goes as a whole: a map, the controls over it. Constructing it loads it, on any
/// thread; opening it brings it to life.
/// </summary>
public abstract class Scene : Node;
