namespace Velmora.Managers;

/// <summary>
/// The hand that shows a way. It points at the last thing on it that is in sight, so nobody has to keep account of what
/// is open, what was tapped before, or how late an answer comes.
/// </summary>
public sealed class GoToPointer : Node
{
    private const double LOOK_SECONDS = 0.1;
    private const double JUMP_SECONDS = 0.5;
    private const double JUMP = 30;
    private const double DISTANCE = 130;

    /// <summary>What moves less than so far between two looks is at rest.</summary>
    private const double REST = 12;

    /// <summary>What stands so near to the lower edge is pointed at from above.</summary>
    private const double ROOM_BELOW = 260;

    private readonly Node highlight, arm, hand;

    private GoToWay? way;
    private (Node? Next, Point Place) lastSeen;

    public GoToPointer()
    {
        (Width, Height, IsTouchable, Opacity) = (0, 0, false, 0);
        Children =
        [
            highlight = new Node { Look = new SkinLook(new Skin.Halo()) },
            arm = new Node { Width = 0, Height = 0, Children = [hand = new Image(Pictures.Icon("hand")) { Width = 130 }] },
        ];
    }

    /// <summary>The names of what there is to tap, from the menu to the goal. An empty one hides the hand.</summary>
    public string[] Way
    {
        get;
        set
        {
            (field, way) = (value, value.Length > 0 ? new GoToWay(Stage, value) : null);
            PointAt(null);
        }
    } = [];

    /// <summary>What it points at.</summary>
    public Node? Target { get; private set; }

    /// <summary>Whether this is over what it points at, and has to be tapped first.</summary>
    public bool IsUnder(Node? p_bubble) =>
        p_bubble is BubbleButton && Target is { } target && Stage.Pointer.NodeAt(target.ScreenPosition) == p_bubble;

    protected override void OnStarted()
    {
        Together(
            hand.MoveYTo(JUMP, JUMP_SECONDS, Ease.InOutQuad),
            hand.ScaleTo(1.1, JUMP_SECONDS, Ease.InOutSine)).BackAndForth();
        highlight.FadeTo(0.4, JUMP_SECONDS, Ease.InOutSine).BackAndForth();
    }

    protected override void OnFrame()
    {
        if (way is not null && Stage.IsTimeFor(LOOK_SECONDS))
        {
            var next = way.BringIntoSight() ? null : way.FindNext();
            PointAt(HasArrived(next) ? next : null);
        }

        if (Target is { IsEnabled: true })
        {
            Follow(Target);
        }
    }

    /// <summary>What still moves, with the map or its screen, would be gone when the player taps it.</summary>
    private bool HasArrived(Node? p_next)
    {
        var before = lastSeen;
        lastSeen = (p_next, p_next?.ScreenPosition ?? default);
        return before.Next == p_next && (before.Place - lastSeen.Place).Length < REST;
    }

    private void PointAt(Node? p_target)
    {
        if (p_target != Target)
        {
            (Target, Opacity) = (p_target, p_target is null ? 0 : 1);
            highlight.IsActive = p_target is Button;
            (highlight.Width, highlight.Height) = (p_target?.Width ?? 0, p_target?.Height ?? 0);
        }
    }

    /// <summary>From below, for names, prices and rewards stand above what there is to tap.</summary>
    private void Follow(Node p_target)
    {
        ScreenPosition = p_target.ScreenPosition;
        (arm.Y, arm.Turn) = ScreenPosition.Y < ROOM_BELOW ? (DISTANCE, 0) : (-DISTANCE, 180);
    }
}
