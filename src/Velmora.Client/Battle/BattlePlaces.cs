namespace Velmora.Managers;

/// <summary>
/// Where things stand in a fight, whatever shape its window has. The cards are as large as its height allows, and each team spreads over
/// its width. What there is to tap stands beside them if the window is wide enough for that, and below them otherwise.
/// </summary>
internal sealed class BattlePlaces
{
    public const double MAIN_SCALE = 1.39;

    /// <summary>The height of the ring on the floor, over the middle of the arena.</summary>
    public const double RING = 118;

    /// <summary>On each side, for what there is to tap.</summary>
    private const double ROOM_BESIDE = 660;

    /// <summary>What two teams have over the panel with the boosters, and the least that they need. A tank can't move closer.</summary>
    private const double HEIGHT_OVER_PANEL = 1674, LEAST_HEIGHT = 1472;

    /// <summary>Between who fights and the edge behind him.</summary>
    private const double ROOM_BEHIND = 300;

    private static readonly Row closest = new(Next: 280, Last: 501, Scale: 0.87, End: FullScreen.Width / 2);
    private static readonly Row widest = new(Next: 346, Last: 659, Scale: 1.1, End: 806);

    private readonly bool isTank;
    private readonly double way;
    private readonly Row row;

    public BattlePlaces(Stage p_stage, bool p_isTank = false)
    {
        isTank = p_isTank;
        var needed = isTank ? HEIGHT_OVER_PANEL : LEAST_HEIGHT;
        var width = p_stage.Width + 2 * p_stage.Margin.X;
        Zoom = FullScreen.Height / needed;
        IsBeside = width >= Zoom * FullScreen.Width + 2 * ROOM_BESIDE;
        width -= IsBeside ? 2 * ROOM_BESIDE : 0;
        var (height, middle) = IsBeside ? (FullScreen.Height, 0) : (HEIGHT_OVER_PANEL, RING);
        Zoom = Math.Min(height / needed, width / FullScreen.Width);
        Y = middle - RING * Zoom;
        way = height / Zoom / 2 - ROOM_BEHIND;
        row = closest.Towards(widest, (width / Zoom / 2 - closest.End) / (widest.End - closest.End));
    }

    /// <summary>Whether what there is to tap stands beside the teams.</summary>
    public bool IsBeside { get; }

    /// <summary>How large the arena is, and how far it has moved up.</summary>
    public double Zoom { get; }

    public double Y { get; }

    /// <summary>How far the teams reach to each side.</summary>
    public double End => row.End * Zoom;

    /// <summary>The middle of what stands beside them.</summary>
    public double Beside => End + ROOM_BESIDE / 2;

    /// <summary>How far the tank stands over the ring.</summary>
    public double Tank => RING + way - 419;

    /// <summary>From the middle of the arena.</summary>
    public (double X, double Y, double Scale) this[E_BattleFighter p_side, int p_place]
    {
        get
        {
            if (isTank && p_side == E_BattleFighter.Opponent)
            {
                return (0, Tank + 347, MAIN_SCALE);
            }

            var x = new[] { -row.Last, -row.Next, 0, row.Next, row.Last }[p_place];
            return (p_side, p_place) switch
            {
                (E_BattleFighter.Opponent, 2) => (x, RING + way, MAIN_SCALE),
                (E_BattleFighter.Opponent, _) => (x, RING + way + 50, row.Scale),
                (_, 2) => (x, RING - way, MAIN_SCALE),
                _ => (x, RING - way - 67, row.Scale),
            };
        }
    }

    /// <summary>Those beside who fights, and where the team ends.</summary>
    private sealed record Row(double Next, double Last, double Scale, double End)
    {
        public Row Towards(Row p_other, double p_share)
        {
            var share = Math.Clamp(p_share, 0, 1);
            return new(Mix(Next, p_other.Next), Mix(Last, p_other.Last), Mix(Scale, p_other.Scale), Mix(End, p_other.End));

            double Mix(double p_from, double p_to) => p_from + (p_to - p_from) * share;
        }
    }
}
