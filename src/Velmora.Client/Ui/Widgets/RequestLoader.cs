namespace Velmora.Ui;

/// <summary>Turns while the server is asked for what a screen is to show. If nothing comes, the player can ask again.</summary>
public sealed class RequestLoader : Node
{
    private readonly RoutineHandle handle = new();
    private readonly Loader loader;
    private readonly Button retry;

    public RequestLoader()
    {
        (Width, Height) = (600, 200);
        Children = [loader = new Loader(), retry = new Button("try_again") { Tapped = Start }];
    }

    public required Func<WssRequest> Ask { get; init; }

    /// <summary>Whether there is something to show already. Then it asks in silence.</summary>
    public required Func<bool> IsKnown { get; init; }

    public bool IsAsking => handle.IsRunning;

    /// <summary>To be called whenever the screen opens.</summary>
    public void Start() => Run(C_Ask(), handle, IfRunning.Replace);

    /// <summary>
    /// Whoever taps just when something comes at last hasn't seen yet what it is, nor what it costs. The tabs, the way out and where one
    /// writes were there before, and work all the time.
    /// </summary>
    private async Routine C_Ask()
    {
        var isNew = !IsKnown();
        (loader.IsActive, retry.IsActive) = (isNew, false);
        var empty = isNew ? Parent!.Children.Where(place => !HasSomethingToTap(place)).ToList() : [];
        var request = Ask();
        await Wait.Until(() => request.IsOver);
        (loader.IsActive, retry.IsActive) = (false, !IsKnown());
        empty.ForEach(place => place.LetLook());
    }

    private static bool HasSomethingToTap(Node p_node) =>
        p_node.IsActive && (p_node is Pressable or TextField || p_node.Children.Any(HasSomethingToTap));
}
