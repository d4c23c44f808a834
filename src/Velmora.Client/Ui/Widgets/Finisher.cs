using Velmora.Art.Rooms;

namespace Velmora.Ui;

/// <summary>
/// Whoever has ended a league or taken something, over a ribbon. Winners stand in golden light and a laurel wreath, and paper flies.
/// </summary>
public sealed class Finisher : Node
{
    private const double RIBBON_HEIGHT = 130;

    private static readonly SKColor[] paperColours = [Palette.Pink, Palette.Cyan, Palette.PaleGold, Palette.Green];

    private static readonly ParticleBurst paper = new(new SkinLook(new Skin.Confetti()))
    {
        Count = 36, Life = (2, 3.6), Speed = (500, 1500), Direction = (35, 145), Weight = 800, Size = (18, 34), Spin = (-400, 400),
    };

    private readonly Image rays, wreath;
    private readonly Node portrait, ribbon;
    private readonly PlaceMark placeMark;
    private readonly Label ribbonLabel;
    private readonly Particles flyingPaper;

    private bool isWinner;

    /// <param name="p_portrait">A face or a clan's emblem.</param>
    public Finisher(Node p_portrait)
    {
        (Height, portrait) = (760, p_portrait);
        Children =
        [
            rays = new Image { Width = 1.5 * CentredLook.BREADTH, Y = 60 },
            wreath = new Image(Pictures.Part("battle_won_wreath")) { Width = 1.3 * CentredLook.BREADTH, Y = 90 },
            new Node { Width = 300, Height = 300, Y = 90, IsTouchable = false, Children = [portrait] },
            placeMark = new PlaceMark(p_width: 150) { X = 170, Y = -50 },
            ribbon = new Node
            {
                Width = 980,
                Height = RIBBON_HEIGHT,
                Y = -230,
                Children = [ribbonLabel = new Label("", Letters.Title) { Left = 150, Right = 150, IsPlain = true, Shrinks = true }],
            },
            flyingPaper = new Particles { Width = 0, Height = 0, Y = -100 },
        ];
    }

    /// <param name="p_place">In a ranking, or 0.</param>
    public void Show(int p_place, string p_text, bool p_isWinner)
    {
        isWinner = p_isWinner;
        var tone = isWinner ? Tone.Gold : Tone.Violet;
        rays.Look = new ShadedLook(new CentredLook(RevealStage.Rays), isWinner ? Palette.Gold : Palette.Violet);
        (wreath.IsActive, placeMark.IsActive, placeMark.Place, ribbonLabel.Text) = (isWinner, p_place > 0, p_place, p_text);
        ribbon.Look = new SkinLook(new Skin.NewsRibbon(tone));
        ribbonLabel.Style = Letters.OnKey(tone) with { Size = 84 };
    }

    /// <summary>For winners.</summary>
    public string Fanfare { get; init; } = "PvpWon";

    /// <summary>One thing after the other comes in.</summary>
    public void Enter()
    {
        AudioManager.PlaySound(isWinner ? Fanfare : "WeekOver");
        (portrait.Scale, placeMark.Scale, rays.Opacity) = (1, 1, isWinner ? 0.8 : 0.5);
        Together(
            rays.ScaleFrom(0.2, 0.8, Ease.OutCubic),
            wreath.FadeFrom(0, 0.3), wreath.ScaleFrom(1.6, 0.4, Ease.OutCubic),
            portrait.ScaleFrom(0, 0.5, Ease.OutBack),
            ribbon.FadeFrom(0, 0.2).Delayed(0.3), ribbon.ScaleFrom(3, 0.3).Delayed(0.3),
            placeMark.FadeFrom(0, 0.2).Delayed(0.6), placeMark.ScaleFrom(4, 0.4, Ease.OutBounce).Delayed(0.6));
        if (isWinner)
        {
            After(0.6, ThrowPaper);
            After(1.4, ThrowPaper);
        }
    }

    private void ThrowPaper() => Array.ForEach(paperColours, colour => flyingPaper.Emit(paper with { Colour = colour }));
}
