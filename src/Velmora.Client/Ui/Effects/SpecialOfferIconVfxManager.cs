namespace Velmora;

/// <summary>A picture that calls for a tap: now and then a light runs over it, and it beats twice.</summary>
public sealed class SpecialOfferIconVfxManager : Node
{
    private const double PULSE_PAUSE = 2.5;
    private const double LIGHT_SHARE = 0.4;

    private readonly Image icon;
    private readonly Node light;

    private Motion? pulse;

    public SpecialOfferIconVfxManager(Image p_icon, double p_size)
    {
        (icon, Width, Height, IsTouchable) = (p_icon, p_size, p_size, false);
        var way = p_size * (1 + LIGHT_SHARE) / 2;
        Children =
        [
            p_icon,
            light = new Node
            {
                Mask = Mask.Circle,
                IsActive = false,
                Children =
                [
                    new SpriteShineEffect
                    {
                        Width = p_size * LIGHT_SHARE, Height = p_size, Opacity = 0.5, initialPosition = (-way, 0), finalPosition = (way, 0),
                    },
                ],
            },
        ];
    }

    public bool IsCalling
    {
        set
        {
            light.IsActive = value;
            pulse ??= InOrder(Rest(PULSE_PAUSE), icon.ScaleTo(1.1, 0.2, Ease.InOutSine).BackAndForth(times: 4)).Repeated().Prepared();
            if (!value)
            {
                pulse.Rewind();
            }
            else if (!pulse.IsPlaying)
            {
                pulse.Restart();
            }
        }
    }
}
