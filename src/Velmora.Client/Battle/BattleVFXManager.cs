using static Velmora.Managers.E_BoosterVFXType;

namespace Velmora.Managers;

/// <summary>What boosters and shots look like where they hit: over all cards, as large as the card that is hit.</summary>
public sealed class BattleVFXManager : Node
{
    private const double SECONDS = 3;

    private static readonly ParticleBurst smoke = new(Pictures.Part("effect_smoke"))
    {
        Count = 4, Life = (0.8, 1.4), Speed = (40, 110), Direction = (40, 140), Distance = (20, 70), Size = (110, 170),
        EndSize = 1.5,
    };

    private static readonly ParticleBurst fire = new(Pictures.Part("effect_fire"))
    {
        Count = 3, Life = (0.7, 1.1), Speed = (30, 80), Direction = (70, 110), Distance = (30, 90), Size = (90, 150), EndSize = 0.4,
    };

    private static readonly ParticleBurst splinters = new(Pictures.Part("spark_revive"))
    {
        Count = 16, Life = (0.4, 0.8), Speed = (260, 620), Weight = 700, Size = (30, 70), Spin = (-300, 300), Colour = Palette.PaleGold,
    };

    private static readonly ParticleBurst crosses = new(Pictures.Part("spark_heal"))
    {
        Count = 9, Life = (1, 1.7), Speed = (50, 170), Direction = (15, 165), Distance = (40, 130), Size = (50, 100),
        Colour = Palette.Green,
    };

    private static readonly ParticleBurst bolts = crosses with
    {
        Picture = Pictures.Part("spark_boost"), Colour = Palette.Cyan, Speed = (120, 260),
    };

    private static readonly ParticleBurst shines = crosses with
    {
        Picture = Pictures.Part("spark_revive"), Colour = Palette.Gold, Count = 14,
    };

    public BattleVFXManager() => IsTouchable = false;

    public void TriggerSingleVFX(BossBattleCard p_card, E_BoosterVFXType p_type, bool p_isBig = false)
    {
        switch (p_type)
        {
            case explote:
                p_card.TriggerShakeEffect(p_isBig ? 1.5 : 0.9);
                Emit(p_card, p_isBig ? [smoke, fire, splinters] : [smoke, splinters]);
                Pop(p_card, "effect_blast", p_isBig ? 250 : 200, 0.45);
                Run(C_Flash(p_card, Palette.Red, 0.4, 0.3));
                break;
            case heal:
                if (p_isBig)
                {
                    Glow(p_card, Palette.Green);
                }

                Emit(p_card, crosses);
                Shine(p_card, "effect_ray", Palette.Green);
                Run(C_Flash(p_card, Palette.White, 0.5, 0.4));
                break;
            case boost:
                Emit(p_card, bolts);
                Shine(p_card, "effect_ray", Palette.Cyan);
                p_card.TriggerCustomOverlayColor(Palette.White, 0.2, p_loops: 6);
                break;
            case revive:
                Emit(p_card, shines);
                Shine(p_card, "effect_grace");
                Run(C_Flash(p_card, Palette.White, 0.4, 0.7));
                break;
            case flare:
                Pop(p_card, "effect_flare", 420, 0.5).TurnTo(-90, SECONDS);
                p_card.TriggerCustomOverlayColor(Palette.White, 0.3);
                break;
        }
    }

    /// <summary>Says what somebody has gained or lost.</summary>
    public void ShowText(BossBattleCard p_card, string p_text, bool p_isGood)
    {
        var style = Letters.Number with { Size = 64, Edge = p_isGood ? Palette.Green : Palette.Red, EdgeWidth = 14 };
        var text = Place(new Label(p_text, style) { Order = 1 }, p_card);
        Together(
            text.ScaleFrom(0.3, 0.25, Ease.OutBack), text.MoveYTo(text.Y + 110, 1.6, Ease.OutCubic),
            InOrder(Rest(1.3), text.FadeTo(0, 0.3)));
    }

    private static async Routine C_Flash(BossBattleCard p_card, SKColor p_color, double p_delay, double p_duration)
    {
        await Wait.Seconds(p_delay);
        p_card.TriggerCustomOverlayColor(p_color, p_duration);
    }

    private void Emit(BossBattleCard p_card, params ReadOnlySpan<ParticleBurst> p_bursts)
    {
        var particles = Place(new Particles { Width = 0, Height = 0 }, p_card);
        foreach (var burst in p_bursts)
        {
            particles.Emit(burst);
        }
    }

    private Image Pop(BossBattleCard p_card, string p_name, double p_width, double p_seconds)
    {
        var image = Place(new Image(Pictures.Part(p_name)) { Width = p_width }, p_card);
        InOrder(image.ScaleFrom(0.2, 0.15, Ease.OutBack), Rest(p_seconds), image.FadeTo(0, 0.2));
        return image;
    }

    private void Shine(BossBattleCard p_card, string p_name, SKColor? p_color = null)
    {
        var image = Place(new Image(Pictures.Part(p_name)) { Width = 230, Opacity = 0 }, p_card);
        image.Tint = p_color is { } colour ? Tint.Colour(colour) : null;
        InOrder(image.FadeTo(1, 0.3), Rest(0.7), image.FadeTo(0, 0.5));
    }

    /// <summary>Round the whole card, and away over its neighbours.</summary>
    private void Glow(BossBattleCard p_card, SKColor p_color)
    {
        var glow = Place(new Node { Width = 420, Height = 500, Look = new SkinLook(new Skin.Puff(p_color)) }, p_card);
        Together(glow.FadeFrom(0, 0.3), InOrder(Rest(1), Together(glow.ScaleTo(1.5 * glow.Scale, 0.3), glow.FadeTo(0, 0.3))));
    }

    private T Place<T>(T p_effect, BossBattleCard p_card)
        where T : Node
    {
        var spot = Add(new Spot(p_card) { Order = p_effect.Order, Children = [p_effect] });
        spot.Follow();
        p_effect.Scale = p_card.Scale;
        spot.After(SECONDS, spot.Destroy);
        return p_effect;
    }

    /// <summary>Where a card was hit. The card may move on; only if the window changes its shape, it takes this along.</summary>
    private sealed class Spot(BossBattleCard p_card) : Node
    {
        public void Follow() => ScreenPosition = p_card.ScreenPosition;

        protected override void OnCreated() => WhileAlive(Stage.MarginChanged, Follow);
    }
}
