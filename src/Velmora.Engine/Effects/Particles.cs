namespace Velmora.Engine;

/// <summary>
/// Sparks, coins, smoke: thousands of small pictures in one node, which fly from its middle. Each burst says what its own
/// are like.
/// </summary>
public sealed class Particles : Node
{
    private readonly List<Swarm> _swarms = [];
    private readonly List<Source> _sources = [];
    private long _version;
    private double _waited;

    /// <summary>
    /// The time between two steps; none goes with every frame. What flies slowly needs fewer, and costs as much less.
    /// </summary>
    public double StepSeconds { get; init; }

    /// <summary>Whether new ones come by themselves.</summary>
    public bool IsLooping => _sources.Count > 0;

    public bool IsFlying => _swarms.Exists(swarm => swarm.Count > 0);

    public Particles() => IsTouchable = false;

    /// <summary>All at once.</summary>
    public void Emit(ParticleBurst burst)
    {
        var swarm = SwarmOf(burst);
        for (var i = 0; i < burst.Count; i++)
        {
            swarm.Add(burst, Stage.Device.Chance);
        }
    }

    /// <summary>Goes on, as many each second as the burst has, until <see cref="Stop"/>.</summary>
    public void Loop(ParticleBurst burst) => _sources.Add(new Source(burst));

    /// <summary>Nothing new comes; what flies ends its flight.</summary>
    public void Stop() => _sources.Clear();

    protected internal override void OnFrame()
    {
        _waited += Delta;
        if (StepSeconds > 0 && !Stage.IsTimeFor(StepSeconds))
        {
            return;
        }

        Step(_waited);
        _waited = 0;
    }

    private void Step(double seconds)
    {
        foreach (var source in _sources)
        {
            var swarm = SwarmOf(source.Burst);
            for (source.Due += source.Burst.Count * seconds; source.Due >= 1; source.Due--)
            {
                swarm.Add(source.Burst, Stage.Device.Chance);
            }
        }

        var reach = SKRect.Empty;
        foreach (var swarm in _swarms)
        {
            reach = reach.With(swarm.Step((float)seconds));
        }

        Look = reach.IsEmpty ? null : new ParticlesLook(_swarms, ++_version, reach);
    }

    private Swarm SwarmOf(ParticleBurst burst)
    {
        foreach (var swarm in _swarms)
        {
            if (swarm.Picture.Equals(burst.Picture))
            {
                return swarm;
            }
        }

        var added = new Swarm(burst.Picture, burst.GreatestSize, Stage.Scale);
        _swarms.Add(added);
        return added;
    }

    private sealed class Source(ParticleBurst burst)
    {
        public ParticleBurst Burst => burst;

        /// <summary>How many should have come by now.</summary>
        public double Due { get; set; }
    }
}

/// <param name="Swarms">They change with each frame, and so does the version.</param>
/// <param name="Version">Tells one frame from the next.</param>
/// <param name="Cover">Round all of them, from the middle.</param>
internal sealed record ParticlesLook(List<Swarm> Swarms, long Version, SKRect Cover) : Look
{
    public override bool IsQuick => true;

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        foreach (var swarm in Swarms)
        {
            swarm.Paint(canvas);
        }

        canvas.Restore();
    }

    public override SKRect Reach(SKRect area)
    {
        var reach = Cover;
        reach.Offset(area.MidX, area.MidY);
        return reach;
    }
}
