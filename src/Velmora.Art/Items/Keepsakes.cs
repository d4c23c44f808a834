using Velmora.Art.People;

namespace Velmora.Art.Items;

/// <summary>What hangs on the city's walls.</summary>
internal static class Keepsakes
{
    /// <summary>He left in a hurry.</summary>
    private static readonly Boss FormerBoss = new("predecessor")
    {
        Body = Body.Big,
        Skin = SkinTone.Honey,
        Face = FaceShape.Heavy,
        Eyes = EyeShape.Stern,
        Brows = BrowShape.Thick,
        Nose = NoseShape.Broad,
        Mouth = MouthShape.Frown,
        Hair = new(HairStyle.Crew, Rgb(0x35265c)),
        Beard = new(BeardStyle.Stubble),
        Hat = new Fedora(Rgb(0x3a2f68), Band: Rgb(0x7a2440)),
        Outfit = new Suit(Rgb(0x2c2350), Shirt: Rgb(0xf1eaff), Tie: Rgb(0x7a2440)),
        Marks = Marks.Wrinkles,
        Rim = Palette.Amber,
        Backdrop = Nights.Wine,
    };

    /// <summary>Whose chair is free now: in gold, with a black ribbon.</summary>
    public static void Predecessor(Painter icon)
    {
        const double Scale = 0.14;
        var (width, height) = (Boss.PortraitWidth * Scale, Boss.PortraitHeight * Scale);
        var (left, top) = (50 - width / 2, 50 - height / 2);
        icon.Rectangle(left - 8, top - 8, width + 16, height + 16, Palette.DarkGold, radius: 5);
        icon.Rectangle(left - 6, top - 6, width + 12, height + 12, Ornaments.Gilt, radius: 4);
        icon.Framed(Shape.Rectangle(left, top, width, height), () =>
        {
            icon.Place(FormerBoss.Portrait, left, top, Scale);
            icon.Line([(left + width - 30, top + height + 6), (left + width + 6, top + height - 30)], Palette.Ink, width: 9);
        });
    }
}
