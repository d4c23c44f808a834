using Velmora.Art;

namespace Velmora.Managers;

/// <summary>What is left of a depot's door: a flash, fire, splinters, and smoke that hangs on.</summary>
public sealed class DepotBlast : Node
{
    private static readonly ParticleBurst smoke = new(Drawn("effect_smoke"))
    {
        Count = 16, Life = (1.2, 2.6), Speed = (60, 300), Direction = (20, 160), Distance = (20, 150), Size = (150, 280), EndSize = 1.7,
    };

    private static readonly ParticleBurst fire = new(Drawn("effect_fire"))
    {
        Count = 9, Life = (0.6, 1.2), Speed = (60, 240), Direction = (40, 140), Distance = (30, 160), Size = (130, 230), EndSize = 0.3,
    };

    private static readonly ParticleBurst splinters = new(Drawn("spark_revive"))
    {
        Count = 44, Life = (0.6, 1.4), Speed = (400, 1300), Weight = 1100, Size = (40, 100), Spin = (-400, 400), Colour = Palette.PaleGold,
    };

    private static readonly ParticleBurst embers = smoke with
    {
        Count = 2, Life = (2, 3), Speed = (50, 110), Direction = (70, 110), Distance = (0, 60), Size = (50, 90), EndSize = 2,
    };

    private readonly Particles particles;
    private readonly Image blast;
    private readonly Node flash;

    public DepotBlast()
    {
        IsTouchable = false;
        Children =
        [
            particles = new Particles { Width = 0, Height = 0 },
            blast = new Image(Drawn("effect_blast")) { Width = 900, Opacity = 0 },
            flash = new Node { Left = -100, Right = -100, Top = -100, Bottom = -100, Look = new Fill(Palette.White), Opacity = 0 },
        ];
    }

    public void Play()
    {
        AudioManager.PlaySound("UpgradeComplete");
        flash.Opacity = 1;
        flash.FadeTo(0, 0.25);
        (blast.Opacity, blast.Scale) = (1, 1);
        InOrder(blast.ScaleFrom(0.15, 0.18, Ease.OutBack), Rest(0.25), blast.FadeTo(0, 0.25));
        particles.Emit(smoke);
        particles.Emit(fire);
        particles.Emit(splinters);
        particles.Loop(embers);
    }

    /// <summary>For the next depot.</summary>
    public void Clear() => particles.Stop();

    private static CentredLook Drawn(string p_name) => new(Catalogue.Find(p_name));
}
