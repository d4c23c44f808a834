namespace Velmora.Managers;

/// <summary>A way through the game: the names of what there is to tap, from the menu to the goal.</summary>
internal sealed class GoToWay(Stage p_stage, string[] p_names)
{
    private const double SCROLL_SECONDS = 0.5;

    /// <summary>What can't be brought into sight is tried again after this time, as the player may have opened something else.</summary>
    private const double PATIENCE_SECONDS = 4;

    private (string? Name, double Time) brought;

    /// <summary>The last thing on it that the player can tap, or nothing while something else lies over it.</summary>
    public Node? FindNext() => InSight()
        .Where(node => node is not Pressable { IsInteractable: false } && !IsPassed(node))
        .Reverse()
        .MaxBy(PlaceOf);

    /// <summary>
    /// Moves a list or the map to what lies further on the way than all that is in sight. Says whether there was such a thing.
    /// </summary>
    public bool BringIntoSight()
    {
        var last = InSight().Select(PlaceOf).DefaultIfEmpty(-1).Max();
        var next = p_names[(last + 1)..].LastOrDefault(name => !WasBrought(name) && (IsInList(name) || IsOnMap(name)));
        brought = next is null ? brought : (next, p_stage.Time);
        return next is not null;
    }

    /// <summary>
    /// Whoever is on a map, or where the server is still asked what there is, needn't go there, and whoever has got to a screen by another
    /// door isn't sent back to the menu.
    /// </summary>
    private bool IsPassed(Node p_node) =>
        p_node is MainMenuButton button
        && (button.type == MainMenuManager.Instance.ActiveButton
            ? ScreensManager.Instance.AreAllScreensClosed || p_stage.Shown.Any(node => node is Loader)
            : ScreensManager.Instance.IsMapCovered);

    private static Node? Find(Node p_node, string p_name) =>
        !p_node.IsActive ? null
        : p_node.Name == p_name ? p_node
        : p_node.Children.Select(child => Find(child, p_name)).FirstOrDefault(found => found is not null);

    private IEnumerable<Node> InSight() => p_stage.Shown.Where(node =>
        p_names.Contains(node.Name) && (node.IsReachable || IsUnderBubble(node)) && !HasButton(node));

    /// <summary>What lies under another building's bubble can be tapped as soon as that has burst.</summary>
    private bool IsUnderBubble(Node p_node) => p_stage.Pointer.NodeAt(p_node.ScreenPosition) is BubbleButton;

    /// <summary>The row of a list is called like the button in it. If there is one, that is what counts.</summary>
    private static bool HasButton(Node p_row) => p_row.Children.Any(part => Find(part, p_row.Name) is not null);

    private int PlaceOf(Node p_node) => Array.LastIndexOf(p_names, p_node.Name);

    private bool WasBrought(string p_name) => brought.Name == p_name && p_stage.Time < brought.Time + PATIENCE_SECONDS;

    private bool IsInList(string p_name) =>
        p_stage.Shown.OfType<ScrollArea>().Any(list => list.IsReachable && list.ScrollTo(p_name, SCROLL_SECONDS));

    private static bool IsOnMap(string p_name)
    {
        if (CameraManager.Current is not { IsEnabled: true, CanMove: true } map || Find(map, p_name) is not { } found)
        {
            return false;
        }

        map.PanCameraToPosition(map.FromScreen(found.ScreenPosition));
        return true;
    }
}
