namespace Velmora.Managers;

/// <summary>
/// Where things stand in a fight, whatever shape its window has. The cards are as large as its height allows, and each team spreads over
/// its width. What there is to tap stands beside them if the window is wide enough for that, and below them otherwise.
/// </summary>
internal sealed class BattlePlaces
{
    /// <summary>Of those who fight.</summary>
    public const double MAIN_SCALE = 1.39;

    /// <summary>How far the middle of the ring on the floor lies over that of the arena.</summary>
    public const double RING = 118;

    /// <summary>On each side, for what there is to tap.</summary>
    private const double ROOM_BESIDE = 660;

    /// <summary>What two teams have over the panel with the boosters, and the least that they need. A tank can't come closer.</summary>
    private const double HEIGHT_OVER_PANEL = 1674, LEAST_HEIGHT = 1472;

    /// <summary>Between who fights and the edge behind him. Those who wait stand a little further back.</summary>
    private const double ROOM_BEHIND = 300, OPPONENTS_BACK = 50, PLAYERS_BACK = 67;

    /// <summary>A boss sits in front of where others stand, and looks out of the upper half of his tank.</summary>
    private const double BOSS_IN_FRONT = 72, BOSS_OVER_TANK = 347;

    /// <summary>A team on a narrow screen, and one with all the room that it likes.</summary>
    private static readonly Row closest = new(Next: 280, Last: 501, Scale: 0.87, End: FullScreen.Width / 2);
    private static readonly Row widest = new(Next: 346, Last: 659, Scale: 1.1, End: 806);

    private readonly bool isTank;

    /// <summary>From the ring to who fights.</summary>
    private readonly double way;

    private readonly Row row;

    public BattlePlaces(Stage p_stage, bool p_isTank = false)
    {
        isTank = p_isTank;
        var needed = isTank ? HEIGHT_OVER_PANEL : LEAST_HEIGHT;
        var (width, height, middle) = (2 * p_stage.Reach.X, HEIGHT_OVER_PANEL, RING);
        IsBeside = width - 2 * ROOM_BESIDE >= FullScreen.Width * FullScreen.Height / needed;
        if (IsBeside)
        {
            (width, height, middle) = (width - 2 * ROOM_BESIDE, FullScreen.Height, 0);
        }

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

    /// <summary>How far the tank stands over the middle of the arena.</summary>
    public double Tank => RING + way - BOSS_IN_FRONT - BOSS_OVER_TANK;

    /// <summary>From the middle of the arena.</summary>
    public (double X, double Y, double Scale) this[E_BattleFighter p_side, int p_place]
    {
        get
        {
            if (isTank && p_side == E_BattleFighter.Opponent)
            {
                return (0, Tank + BOSS_OVER_TANK, MAIN_SCALE);
            }

            var x = new[] { -row.Last, -row.Next, 0, row.Next, row.Last }[p_place];
            return (p_side, p_place) switch
            {
                (E_BattleFighter.Opponent, 2) => (x, RING + way, MAIN_SCALE),
                (E_BattleFighter.Opponent, _) => (x, RING + way + OPPONENTS_BACK, row.Scale),
                (_, 2) => (x, RING - way, MAIN_SCALE),
                _ => (x, RING - way - PLAYERS_BACK, row.Scale),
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
