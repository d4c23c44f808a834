namespace Velmora.Engine;

/// <summary>
/// The whole running game: its scenes, its time, its pointer. Nothing in it moves by itself: whoever owns the stage
/// calls <see cref="Step"/> for each frame and <see cref="Draw"/> to see it, with or without a window.
/// </summary>
public sealed class Stage
{
    /// <summary>Seconds between two steps of <see cref="Wait.FixedStep"/>.</summary>
    public const double FixedStep = 0.02;

    private readonly Node _root = new() { Name = "Stage" };
    private readonly Renderer _renderer = new();
    private readonly Queue<Node> _leaving = [];
    private readonly HashSet<(string Node, string? Place)> _knownFaults = [];
    private double _fixedRest;
    private double _scale;

    /// <param name="device">The machine that it runs on.</param>
    /// <param name="width">In the units of the layouts.</param>
    /// <param name="height">In the units of the layouts.</param>
    /// <param name="scale">Pixels for each unit.</param>
    public Stage(Device device, double width, double height, double scale = 1)
    {
        (Device, Width, Height, Scale) = (device, width, height, scale);
        _root.EnterAsRoot(this);
        _root.PlaceIn(SKRect.Create((float)width, (float)height));
        Scenes = new SceneList(_root);
        Pointer = new Pointer(this, _root);
    }

    public Device Device { get; }

    public double Width { get; }

    public double Height { get; }

    /// <summary>Pixels for each unit. Set, it shows the layout alone, and everything is painted anew.</summary>
    public double Scale
    {
        get => _scale;
        set => Show(value, new SKSizeI((int)Math.Ceiling(Width * value), (int)Math.Ceiling(Height * value)));
    }

    /// <summary>Of all that shows it.</summary>
    public SKSizeI Pixels { get; private set; }

    /// <summary>Where the layout stands in them.</summary>
    public SKRectI Area { get; private set; }

    /// <summary>
    /// How far one sees beyond the layout: on each side, and above and below. Only what <see cref="Node.FillsWindow"/> reaches there.
    /// </summary>
    public Point Margin { get; private set; }

    /// <summary>From the middle to the edges of the window.</summary>
    public Point Reach => (Width / 2 + Margin.X, Height / 2 + Margin.Y);

    public Signal MarginChanged { get; } = new();

    public SceneList Scenes { get; }

    public Pointer Pointer { get; }

    public Keyboard Keyboard { get; } = new();

    public RoutineList Routines { get; } = new();

    /// <summary>Whether the game is to be closed.</summary>
    public bool HasEnded { get; private set; }

    /// <summary>Frames a second that the game would like to have.</summary>
    public int FrameRate
    {
        get;
        set => field = Math.Clamp(value, 10, 240);
    } = 60;

    /// <summary>
    /// Whether the game survives an exception that nobody expected. It does for players; for those who build or test it,
    /// it stops there.
    /// </summary>
    public bool PlaysOnAfterFaults { get; set; }

    /// <summary>
    /// Whether somebody watches in real time: then frames come on time, and what changes gets sharp a little later. Whoever
    /// takes pictures has them sharp at once.
    /// </summary>
    public bool IsWatched
    {
        get => _renderer.MustBeOnTime;
        set => _renderer.MustBeOnTime = value;
    }

    /// <summary>Whether the player has put the game away: nothing is played then.</summary>
    public bool IsPaused
    {
        get;
        set
        {
            if (field != value)
            {
                field = value;

                // Where the finger is lifted meanwhile, nobody will say.
                Pointer.LetGo();
                Device.Sound.Pause(value);
                PauseChanged.Raise(value);
            }
        }
    }

    public Signal<bool> PauseChanged { get; } = new();

    /// <summary>Seconds of game time since the start.</summary>
    public double Time { get; private set; }

    /// <summary>Seconds of game time since the last frame.</summary>
    public double Delta { get; private set; }

    public long Frame { get; private set; }

    /// <summary>Every node in sight, from back to front.</summary>
    public IEnumerable<Node> Shown
    {
        get
        {
            // To ask where something lies may place it anew, and lists get their cells then: not while somebody looks through them.
            _root.PlaceChangedChildren();
            return ShownIn(_root).ToList().Where(IsInSight);
        }
    }

    /// <summary>Where the last drawing has painted; everywhere, if there is nothing.</summary>
    internal SKRegion? Painted => _renderer.Painted;

    internal bool IsUnsettled => _renderer.IsUnsettled;

    internal Phases Phases { get; } = new();

    internal MotionList Motions { get; } = new();

    /// <summary>Shows the layout as large as it fits there, in the middle.</summary>
    public void Fit(SKSizeI window) => Show(Math.Min(window.Width / Width, window.Height / Height), window);

    /// <summary>One frame.</summary>
    public void Step(double seconds)
    {
        (Delta, Time, Frame) = (seconds, Time + seconds, Frame + 1);
        Phases.Start();
        Phases.Frame();
        StepFixed(seconds);
        Routines.Step(this, Phase.Frame);
        Motions.Step(seconds);
        Phases.LateFrame();
        Routines.Step(this, Phase.Late);
        RemoveLeaving();
        Device.Sound.Step(seconds);

        // What has become active is started before it is seen, which may change its size again.
        _root.PlaceChangedChildren();
        Phases.Start();
        _root.PlaceChangedChildren();
        Device.Save();
    }

    /// <summary>
    /// Paints what has changed on a canvas that still holds the last frame. Tells whether there was anything to paint.
    /// </summary>
    public bool Draw(SKCanvas canvas, bool everything = false)
    {
        var hasChanged = HasChanged(everything);
        if (hasChanged)
        {
            _renderer.Paint(canvas);
        }

        return hasChanged;
    }

    /// <summary>The same on pixels in memory, with several threads.</summary>
    public bool Draw(SKPixmap screen, bool everything = false)
    {
        var hasChanged = HasChanged(everything, inMemory: true);
        if (hasChanged)
        {
            _renderer.Paint(screen);
        }

        return hasChanged;
    }

    /// <summary>
    /// For what moves in steps of so many seconds: all of one rhythm step in the same frame, so the others have nothing to paint.
    /// </summary>
    public bool IsTimeFor(double step) => StepsUntil(Time, step) > StepsUntil(Time - Delta, step);

    /// <summary>The player leaves. Whoever owns the stage closes it after this frame.</summary>
    public void Quit() => HasEnded = true;

    /// <summary>Ends the game: every node is destroyed.</summary>
    public void Close()
    {
        foreach (var child in _root.Children.ToList())
        {
            child.Vanish();
        }

        Device.Save();
    }

    /// <summary>Seconds until the next step of so many seconds is due.</summary>
    internal double TimeUntil(double step) => (StepsUntil(Time, step) + 1) * step - Time;

    /// <summary>So much time will pass that what moves in both frames doesn't glide.</summary>
    internal void LeaveOutFrame() => _renderer.BeginFrame();

    internal void Forget(Node node) => _renderer.Forget(node);

    internal bool Survives(Node node, Exception fault)
    {
        // The same fault may come back in every frame, and while it is drawn on several threads.
        lock (_knownFaults)
        {
            if (PlaysOnAfterFaults && _knownFaults.Add((node.Name, fault.StackTrace)))
            {
                Log.Error($"[{node.Name}] {fault}");
            }
        }

        return PlaysOnAfterFaults;
    }

    internal void Destroy(Node node) => _leaving.Enqueue(node);

    /// <summary>The whole window, for something in the middle of it.</summary>
    internal SKRect Widen(SKRect slot) => SKRect.Inflate(
        slot, (float)Reach.X - slot.Width / 2, (float)Reach.Y - slot.Height / 2);

    private void Show(double scale, SKSizeI pixels)
    {
        _scale = scale;
        var (width, height) = ((int)(Width * scale), (int)(Height * scale));
        Area = SKRectI.Create((pixels.Width - width) / 2, (pixels.Height - height) / 2, width, height);
        var margin = new Point(Beyond(Area.Left), Beyond(Area.Top));
        (Pixels, var isNew, Margin) = (pixels, margin != Margin, margin);
        _root.Redraw();
        if (isNew)
        {
            _root.ChangeMargins();
            _root.PlaceChangedChildren();
            MarginChanged.Raise();
        }
    }

    /// <summary>With a pixel more, so that nothing looks out at the edge.</summary>
    private double Beyond(int pixels) => pixels > 0 ? (pixels + 1) / Scale : 0;

    private bool HasChanged(bool everything, bool inMemory = false)
    {
        _renderer.BeginFrame();
        if (!_root.HasChange && !IsUnsettled && !everything)
        {
            return false;
        }

        return _renderer.Compare(_root, Pixels, Area.Location, (float)Scale, everything, inMemory);
    }

    /// <summary>A frame that ends just about when a step is due has it.</summary>
    private static double StepsUntil(double time, double step) => Math.Floor(time / step + 0.001);

    private static IEnumerable<Node> ShownIn(Node node) => node.InDrawOrder
        .Where(child => child is { IsActive: true, IsVisible: true, Opacity: > 0 })
        .SelectMany(ShownIn)
        .Prepend(node);

    private bool IsInSight(Node node) =>
        node.ScreenPosition is var place
        && place.X >= -Margin.X && place.X <= Width + Margin.X && place.Y >= -Margin.Y && place.Y <= Height + Margin.Y;

    private void StepFixed(double seconds)
    {
        for (_fixedRest += seconds; _fixedRest >= FixedStep; _fixedRest -= FixedStep)
        {
            Routines.Step(this, Phase.FixedStep);
        }
    }

    private void RemoveLeaving()
    {
        while (_leaving.TryDequeue(out var node))
        {
            node.Vanish();
        }
    }
}
