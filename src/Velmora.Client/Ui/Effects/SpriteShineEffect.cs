namespace Utility.GraphicalUtilities;

/// <summary>A light that runs over something on the map now and then.</summary>
public sealed class SpriteShineEffect : Image
{
    private static readonly double minRandom = 3;
    private static readonly double maxRandom = 5;

    private Motion? shineSequence;

    public SpriteShineEffect()
        : base(new SkinLook(new Skin.Shine())) => IsTouchable = false;

    public required Point initialPosition { get; init; }

    public required Point finalPosition { get; init; }

    public double moveDuration { get; init; } = 0.75;

    protected override void OnEnabled()
    {
        Position = initialPosition;
        shineSequence ??= InOrder(
            Together(MoveXTo(finalPosition.X, moveDuration), MoveYTo(finalPosition.Y, moveDuration)),
            Rest(double.Lerp(minRandom, maxRandom, Stage.Device.Chance.NextDouble())))
            .Repeated();
        shineSequence.Restart();
    }

    protected override void OnDisabled() => shineSequence?.Rewind();
}
