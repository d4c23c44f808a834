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
    private const double HAND = 130;

    /// <summary>From the edge of what it points at to the middle of the hand.</summary>
    private const double DISTANCE = 75;

    /// <summary>What moves less than so far between two looks is at rest.</summary>
    private const double REST = 12;

    private readonly Node highlight, arm, hand;

    private GoToWay? way;
    private (Node? Next, Point Place) lastSeen;

    public GoToPointer()
    {
        (Width, Height, IsTouchable, Opacity) = (0, 0, false, 0);
        Children =
        [
            highlight = new Node { Look = new SkinLook(new Skin.Halo()) },
            arm = new Node { Width = 0, Height = 0, Children = [hand = new Image(Pictures.Icon("hand")) { Width = HAND }] },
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

    /// <summary>In a window of another shape it looks for its place anew.</summary>
    protected override void OnCreated() => WhileAlive(Stage.MarginChanged, () => PointAt(null));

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
            ScreenPosition = Target.ScreenPosition;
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
            if (p_target is not null)
            {
                (arm.Position, arm.Turn) = FindPlace(p_target);
            }
        }
    }

    /// <summary>
    /// Beside what it points at, or on a free part of something large: wherever it hides least of what there is to read and to tap. On a
    /// map that is below, but for bubbles: they are about what stands there.
    /// </summary>
    private (Point Way, double Turn) FindPlace(Node p_target)
    {
        var (right, up) = (p_target.Width / 2 + DISTANCE, p_target.Height / 2 + DISTANCE);
        (Point Way, double Turn)[] places =
        [
            ((0, -up), 180), ((right, 0), 90), ((-right, 0), 270), ((0, up), 0),
            ((0, 2 * DISTANCE - up), 180), ((right - 2 * DISTANCE, 0), 90),
        ];
        var isBubble = p_target is BubbleButton;
        var isOnMap = !isBubble && CameraManager.Current is { } map && p_target.IsWithin(map);
        var things = isOnMap ? [] : Stage.Shown.Where(thing => IsThing(thing) && !p_target.IsWithin(thing)).ToList();
        return places.Skip(isBubble ? 1 : 0).MinBy(place =>
        {
            var hand = p_target.ScreenPosition + place.Way;
            var hidden = things.Where(thing => Hides(hand, thing) && thing.IsReachable);

            // Some tap the hand itself.
            return IsInWindow(hand) ? hidden.Sum(thing => thing is Pressable ? 2 : 1) : int.MaxValue;
        });

        static bool IsThing(Node p_node) => p_node is Label { Text.Length: > 0 } or Pressable;
    }

    private bool IsInWindow(Point p_hand) =>
        Math.Abs(p_hand.X - Stage.Width / 2) < Stage.Reach.X - HAND / 2
        && Math.Abs(p_hand.Y - Stage.Height / 2) < Stage.Reach.Y - HAND / 2;

    private static bool Hides(Point p_hand, Node p_thing)
    {
        var (way, width, height) = (p_thing.ScreenPosition - p_hand, p_thing.Width, p_thing.Height);
        if (p_thing is Label label)
        {
            (width, height) = (label.TextWidth, label.TextHeight);
            way += ((p_thing.Width - width) * ((int)label.Align - 1) / 2, 0);
        }

        return Math.Abs(way.X) < width / 2 + DISTANCE && Math.Abs(way.Y) < (height + HAND) / 2;
    }
}
