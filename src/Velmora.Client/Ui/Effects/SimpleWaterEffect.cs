namespace Velmora;

/// <summary>
/// Water whose surface drifts on for ever. Only the gallery shows it yet: the water of the maps is part of their ground, so that they
/// rest when nobody touches them.
/// </summary>
public sealed class SimpleWaterEffect : Node
{
    /// <summary>The light on it.</summary>
    public readonly Node surface;

    private Motion? waterOffset;

    public SimpleWaterEffect()
    {
        (Mask, Look) = (Mask.Box, new Fill(Skin.Ripples.Water));
        Children =
        [
            surface = new Node
            {
                Left = -Skin.Ripples.TileWidth,
                Top = -Skin.Ripples.TileHeight,
                Right = -Skin.Ripples.TileWidth,
                Bottom = -Skin.Ripples.TileHeight,
                Look = new SkinLook(new Skin.Ripples()),
            },
        ];
    }

    /// <summary>Only straight ways join without a seam.</summary>
    public Point waterDirection { get; set; } = (1, 0);

    public double offsetDuration { get; init; } = 2;

    public void StartEffect()
    {
        if (waterOffset is null)
        {
            waterDirection *= 1 / waterDirection.Length;
            var way = (X: waterDirection.X * Skin.Ripples.TileWidth, Y: waterDirection.Y * Skin.Ripples.TileHeight);
            var start = surface.Position;
            waterOffset = Animate(
                0, 1, offsetDuration, share => surface.Position = start + (way.X * share, way.Y * share), Ease.Linear)
                .Repeated()
                .Prepared();
            Log.Info("[SimpleWater][PlayWater]");
        }

        if (!waterOffset.IsPlaying)
        {
            waterOffset.Rewind();
        }

        waterOffset.Play();
    }
}

/// <summary>Light that comes and goes on the water of a pool.</summary>
public sealed class SimpleWaterEffectTriggerer : Node
{
    private const double PULSE_SECONDS = 1.6;

    private Motion? poolWatereffectAnimation;

    public required Node causticsSpriteRenderer { get; init; }

    public double startDelay { get; init; }

    protected override void OnEnabled()
    {
        poolWatereffectAnimation ??= causticsSpriteRenderer.FadeFrom(0, PULSE_SECONDS).BackAndForth().Prepared();
        After(startDelay, () => poolWatereffectAnimation.Restart());
    }

    protected override void OnDisabled() => poolWatereffectAnimation?.Stop();
}
