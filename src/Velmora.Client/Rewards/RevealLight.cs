using Velmora.Art.Rooms;

namespace Velmora.Managers;

/// <summary>A stage in the dark, and the light that rises on it for whoever comes. The brighter, the rarer.</summary>
public sealed partial class RevealLight : Node
{
    /// <summary>Where the light comes from, above the middle of the screen.</summary>
    public const double MIDDLE = 160;

    private const double DARKNESS = 0.7;
    private const double SHIMMER_STEP = 0.05;
    private const int RARE_FROM = 4;

    private static readonly Ease beats = Ease.Through((0, 0), (0.16, 0.5), (0.33, 0.25), (0.5, 0.75), (0.66, 0.45), (1, 1));

    private static readonly ParticleBurst rising = new(new CentredLook(RevealStage.Spark))
    {
        Count = 16, Life = (0.9, 1.7), Speed = (120, 420), Direction = (30, 150), Distance = (60, 420), Size = (16, 60), EndSize = 0.2,
    };

    private static readonly ParticleBurst bursting = rising with
    {
        Count = 46, Life = (0.5, 1.3), Speed = (380, 1100), Direction = (0, 360), Distance = (200, 320), Size = (30, 96), Weight = 500,
    };

    private static readonly ParticleBurst twinkling = rising with
    {
        Count = 4, Life = (0.8, 1.4), Speed = (0, 20), Direction = (0, 360), Distance = (420, 600), Size = (40, 90), EndSize = 0.1,
    };

    private readonly Node dark, flash;
    private readonly Fog leftFog, rightFog;
    private readonly Image glow, rays, otherRays;
    private readonly Particles sparks;

    /// <summary>Of the rays: at their best, and which part of that they have now.</summary>
    private double brightness, share;

    /// <summary>
    /// It gets light, in three beats for those who are rare, until somebody is there. Only the last beat tells a legend from the others.
    /// </summary>
    /// <param name="p_seconds">Until then. The fog needs a little longer to go.</param>
    /// <param name="p_rarity">In stars.</param>
    /// <param name="p_fog">Tells a moment before what colour it will be.</param>
    public Motion Rise(double p_seconds, int p_rarity, Tone p_fog)
    {
        var isRare = p_rarity >= RARE_FROM;
        var colour = ColourOf(p_rarity);
        var atFirst = p_rarity > RARE_FROM ? ColourOf(RARE_FROM) : colour;
        glow.Look = Light(RevealStage.Glow, atFirst);
        (rays.Look, otherRays.Look) = (Light(RevealStage.Rays, colour), Light(RevealStage.OtherRays, colour));
        (glow.Scale, dark.Opacity, glow.Opacity) = (isRare ? 1.8 : 1, DARKNESS, 1);
        brightness = isRare ? 0.9 : 0.45;
        leftFog.Colour = rightFog.Colour = Skin.ToneColours.Of(p_fog).Top;

        var start = isRare ? Math.Min(1.9, p_seconds / 2) : p_seconds - 0.7;
        var beat = (p_seconds - start) / 3;
        return Together(
            leftFog.Part(-300, p_seconds), rightFog.Part(300, p_seconds),
            InOrder(Rest(p_seconds - 0.1), dark.FadeTo(0, 0.3)),
            glow.FadeFrom(0, p_seconds - start, isRare ? beats : Ease.InQuad).Delayed(start),
            glow.ScaleFrom(0.4, p_seconds - start, isRare ? beats : Ease.OutQuad).Delayed(start),
            Brighten(0, 1, beat).Delayed(p_seconds - beat),
            InOrder(Rest(p_seconds - beat), Call(_ => glow.Look = Light(RevealStage.Glow, colour))),
            InOrder(
                Rest(start), Call(_ => Announce(isRare, atFirst)), Rest(p_seconds - start), Call(_ => Burst(isRare, colour))));
    }

    public Motion Fall(double p_seconds) =>
        Together(Call(_ => sparks.Stop()), glow.FadeTo(0, p_seconds), Brighten(1, 0, p_seconds), dark.FadeTo(DARKNESS, p_seconds));

    protected override void OnFrame()
    {
        if (Stage.IsTimeFor(SHIMMER_STEP))
        {
            var shimmer = 0.375 * Math.Sin(Stage.Time * 1.7);
            (rays.Opacity, otherRays.Opacity) = (brightness * share * (0.625 + shimmer), brightness * share * (0.625 - shimmer));
        }
    }

    private Motion Brighten(double p_from, double p_to, double p_seconds) =>
        Animate(p_from, p_to, p_seconds, value => share = value, Ease.InQuad);

    private static SKColor ColourOf(int p_rarity) =>
        p_rarity < 2 ? Palette.Lavender : Skin.ToneColours.Of(Skin.ToneColours.OfRarity(p_rarity)).Top;

    private static ShadedLook Light(Art.Picture p_picture, SKColor p_colour) => new(new CentredLook(p_picture), p_colour);

    private void Announce(bool p_isRare, SKColor p_colour)
    {
        if (p_isRare)
        {
            sparks.Loop(rising with { Colour = p_colour });
        }
    }

    private void Burst(bool p_isRare, SKColor p_colour)
    {
        sparks.Stop();
        if (p_isRare)
        {
            sparks.Emit(bursting with { Colour = p_colour });
            sparks.Loop(twinkling);
            flash.Opacity = 0.85;
            flash.FadeTo(0, 0.45);
        }
    }
}
