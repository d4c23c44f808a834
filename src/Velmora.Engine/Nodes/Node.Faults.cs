namespace Velmora.Engine;

/// <summary>
/// Everything that a node is told goes through here. An exception that nobody expected ends what the node was doing, and
/// nothing else, if <see cref="Stage.PlaysOnAfterFaults"/> says so.
/// </summary>
public partial class Node
{
    /// <summary>Says whether it went well.</summary>
    internal bool Do(Action action) => Do(static action => action(), action);

    internal bool Do<T>(Action<T> action, T value)
    {
        try
        {
            action(value);
            return true;
        }
        catch (Exception fault) when (Survives(fault))
        {
            return false;
        }
    }

    internal bool Survives(Exception fault) => _stage?.Survives(this, fault) ?? false;
}
