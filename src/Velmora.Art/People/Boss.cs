namespace Velmora.Art.People;

/// <summary>
/// One person, put together from parts. Every part has a default, so a recipe names only what makes the person.
/// </summary>
public sealed class Boss
{
    public const double PortraitWidth = 480;
    public const double PortraitHeight = 600;

    public Boss(string name)
    {
        Name = name;
        Bust = new Picture(name + "_bust", painter => Doll.Draw(painter, this));
        ClosedEyes = new Picture(name + "_closed_eyes", painter => Doll.DrawClosedEyes(painter, this));
        Portrait = new Picture(name, painter => DrawPortrait(painter));
    }

    public string Name { get; }

    /// <summary>Head and shoulders alone, to be set before any background.</summary>
    public Picture Bust { get; }

    /// <summary>Laid over the bust, it makes the person blink.</summary>
    public Picture ClosedEyes { get; }

    /// <summary>The bust before a backdrop of 480 by 600.</summary>
    public Picture Portrait { get; }

    public Pose Pose { get; init; } = Pose.Upright;

    public Body Body { get; init; } = Body.Average;

    public Stature Stature { get; init; } = Stature.Average;

    public SKColor Skin { get; init; } = SkinTone.Peach;

    public Features Features { get; init; } = Features.Strong;

    public FaceShape Face { get; init; } = FaceShape.Oval;

    public EyeShape Eyes { get; init; } = EyeShape.Calm;

    public SKColor Iris { get; init; } = Rgb(0x3a2a60);

    public BrowShape Brows { get; init; } = BrowShape.Plain;

    public NoseShape Nose { get; init; } = NoseShape.Fine;

    public MouthShape Mouth { get; init; } = MouthShape.Flat;

    public SKColor? Lipstick { get; init; }

    public Hair Hair { get; init; } = new(HairStyle.None, Rgb(0x35265c));

    public Beard? Beard { get; init; }

    public Hat? Hat { get; init; }

    public Glasses? Glasses { get; init; }

    public Mask? Mask { get; init; }

    public Prop? Prop { get; init; }

    public Outfit Outfit { get; init; } = new Suit(Rgb(0x3f3aa0), Shirt: Rgb(0xefe8ff), Tie: Rgb(0xe8325a));

    public Marks Marks { get; init; }

    public Jewels Jewels { get; init; }

    /// <summary>The light from behind. It must differ from the backdrop.</summary>
    public SKColor Rim { get; init; } = Palette.Cyan;

    public SKColor Backdrop { get; init; } = Nights.Indigo;

    private void DrawPortrait(Painter painter) =>
        painter.Framed(Shape.Rectangle(0, 0, PortraitWidth, PortraitHeight), () =>
        {
            painter.Backdrop(Backdrop, PortraitWidth, PortraitHeight);
            painter.Place(Bust, 0, 0);
        });
}
