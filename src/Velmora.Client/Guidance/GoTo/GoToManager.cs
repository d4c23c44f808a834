namespace Velmora.Managers;

/// <summary>Leads the player to where something can be done. Whoever taps something else has changed their mind.</summary>
public sealed class GoToManager : Node
{
    private readonly GoToPointer hand;

    public GoToManager()
    {
        IsTouchable = false;
        Children = [hand = new GoToPointer()];
        Instance = this;
    }

    public static GoToManager Instance { get; private set; } = null!;

    /// <param name="p_way">The names of what there is to tap, from the menu to the goal.</param>
    public void StartGoto(params string[] p_way)
    {
        Log.Info($"[GOTOMANAGER] StartGoto {string.Join(" > ", p_way)}");
        ScreensManager.Instance.CloseAllScreens();
        BuilderSystem.Deselect();
        hand.Way = p_way;
    }

    public void BreakGoto() => hand.Way = [];

    protected override void OnCreated() => WhileAlive(Stage.Pointer.Pressed, EndIfElsewhere);

    /// <summary>While nothing on the way is in sight, what the player taps is in the way.</summary>
    private void EndIfElsewhere(Node? p_pressed)
    {
        if (hand.Target is { } target && !hand.IsUnder(p_pressed) && (target.Name == hand.Way[^1] || !IsOnWay(p_pressed)))
        {
            BreakGoto();
        }
    }

    private bool IsOnWay(Node? p_node)
    {
        while (p_node is not null && !hand.Way.Contains(p_node.Name))
        {
            p_node = p_node.Parent;
        }

        return p_node is not null;
    }
}
