namespace Velmora.Managers;

/// <summary>What rises from a building: the smoke of its work, its snores, sparks and dust.</summary>
internal sealed class BuildingParticles : Node
{
    /// <summary>Smoke and snores are slow: they needn't move in every frame.</summary>
    public const double SLOW = 1 / 10.0;

    /// <summary>How long a building is idle until it falls asleep.</summary>
    private const double SECONDS_AWAKE = 5;

    private static readonly ParticleBurst smokeBurst = new(new SkinLook(new Skin.Puff(Palette.Lavender)))
    {
        Count = 2, Life = (2, 3.4), Speed = (26, 48), Direction = (60, 110), Size = (22, 36), EndSize = 2.2,
    };

    private static readonly ParticleBurst snoreBurst = new(new SkinLook(new Skin.Snore()))
    {
        Count = 1, Life = 3, Speed = (46, 52), Direction = (48, 58), Size = 22, EndSize = 2.4,
    };

    private static readonly ParticleBurst sparkBurst = new(Pictures.Icon("xp"))
    {
        Count = 34, Life = (0.7, 1.3), Speed = (200, 560), Direction = (25, 155), Weight = 700, Size = (24, 50), Spin = (-200, 200),
        EndSize = 0.2,
    };

    private static readonly ParticleBurst confettiBurst = new(new SkinLook(new Skin.Confetti()))
    {
        Count = 14, Life = (0.9, 1.7), Direction = (40, 140), Weight = 750, Size = (14, 24), Spin = (-500, 500),
    };

    private static readonly ParticleBurst dustBurst = new(new SkinLook(new Skin.Puff(Palette.Lavender)))
    {
        Life = (0.3, 0.6), Speed = (40, 110), Direction = (0, 180), Size = (30, 54), EndSize = 1.8,
    };

    private readonly int cells;
    private readonly Particles smoke, snores, bursts;
    private readonly RoutineHandle fallingAsleep = new();

    public BuildingParticles(int p_cells)
    {
        cells = p_cells;
        Children =
        [
            smoke = new Particles { Width = 0, Height = 0, StepSeconds = SLOW },
            snores = new Particles { Width = 0, Height = 0, StepSeconds = SLOW },
            bursts = new Particles { Width = 0, Height = 0 },
        ];
    }

    /// <summary>How far the walls rise over the ground.</summary>
    public double WallHeight
    {
        get;
        set
        {
            field = value;
            (smoke.Y, snores.Y) = (value * 0.8, value);
        }
    }

    private bool IsIdle => fallingAsleep.IsRunning || snores.IsLooping;

    public void ShowWork(bool p_state)
    {
        if (!p_state)
        {
            smoke.Stop();
        }
        else if (!smoke.IsLooping)
        {
            smoke.Loop(smokeBurst);
        }
    }

    /// <summary>What has nothing to do falls asleep after a while.</summary>
    public void ShowIdle(bool p_state)
    {
        if (!p_state)
        {
            fallingAsleep.Stop();
            snores.Stop();
        }
        else if (!IsIdle)
        {
            Run(C_FallAsleep(), fallingAsleep, IfRunning.Replace);
        }
    }

    /// <summary>Sparks and confetti, higher the larger it is.</summary>
    public void Celebrate()
    {
        bursts.Y = WallHeight * 0.7;
        bursts.Emit(sparkBurst);
        foreach (var colour in new[] { Palette.Pink, Palette.Cyan, Palette.PaleGold, Palette.Green })
        {
            bursts.Emit(confettiBurst with { Colour = colour, Speed = (200 + 50 * cells, 420 + 110 * cells) });
        }
    }

    /// <summary>A handful of something leaps up and falls back.</summary>
    public void Scatter(Look p_picture)
    {
        bursts.Y = WallHeight * 0.7;
        bursts.Emit(new ParticleBurst(p_picture)
        {
            Count = 12, Life = (0.7, 1), Speed = (320, 540), Direction = (55, 125), Weight = 900, Size = (34, 46), Spin = (-300, 300),
        });
    }

    public void RaiseDust()
    {
        bursts.Y = 0;
        bursts.Emit(dustBurst with { Count = 6 * cells, Distance = (20, 26 * cells) });
    }

    private async Routine C_FallAsleep()
    {
        await Wait.Seconds(SECONDS_AWAKE);
        snores.Loop(snoreBurst);
    }
}
