namespace Velmora.Art.People.Cast;

/// <summary>The small fry: plain clothes, honest tools, all before the same grey wall.</summary>
internal static class Helpers
{
    public static readonly Boss[] All =
    [
        new("helper_1")
        {
            Stature = Stature.Short,
            Body = Body.Slim,
            Skin = SkinTone.Peach,
            Face = FaceShape.Round,
            Eyes = EyeShape.Wide,
            Mouth = MouthShape.Smile,
            Hair = new(HairStyle.Curtains, Rgb(0x8a5a3a)),
            Hat = new PeakedCap(Rgb(0x7a7898)),
            Outfit = new Apron(Rgb(0xa8a0c0), Cloth: Rgb(0x8a6a5a)),
            Marks = Marks.Freckles,
            Rim = Palette.Lavender,
            Backdrop = Nights.Slate,
        },
        new("helper_2")
        {
            Skin = SkinTone.Umber,
            Face = FaceShape.Long,
            Eyes = EyeShape.Narrow,
            Hair = new(HairStyle.None, Rgb(0x2c1c3a)),
            Hat = new Beanie(Rgb(0x5a6a8a), Cuff: Rgb(0x7a8aa8)),
            Outfit = new ScarfCoat(Rgb(0x5a5a78), Scarf: Rgb(0x8a8aa8)),
            Rim = Palette.Lavender,
            Backdrop = Nights.Slate,
        },
        new("helper_3")
        {
            Skin = SkinTone.Honey,
            Face = FaceShape.Square,
            Eyes = EyeShape.Calm,
            Mouth = MouthShape.Flat,
            Hair = new(HairStyle.Crew, Rgb(0x3a2a3a)),
            Glasses = new(GlassesShape.Aviator, Rgb(0x8a88a8), Lenses: Rgb(0x3a3a58)),
            Outfit = new LeatherJacket(Rgb(0xb08a60), Shirt: Rgb(0xb8b0c8)),
            Rim = Palette.Lavender,
            Backdrop = Nights.Slate,
        },
        new("helper_4")
        {
            Body = Body.Huge,
            Pose = Pose.Hunched,
            Skin = SkinTone.Peach,
            Face = FaceShape.Heavy,
            Eyes = EyeShape.Stern,
            Brows = BrowShape.Thick,
            Nose = NoseShape.Broad,
            Hair = new(HairStyle.Shaved, Rgb(0x4a3a3a)),
            Hat = new PorterCap(Rgb(0x5a6a9a), Trim: Rgb(0xd8c080)),
            Outfit = new Uniform(Rgb(0x5a6a9a), Trim: Rgb(0xd8c080)),
            Rim = Palette.Lavender,
            Backdrop = Nights.Slate,
        },
        new("helper_5")
        {
            Body = Body.Slim,
            Skin = SkinTone.Porcelain,
            Face = FaceShape.Sharp,
            Eyes = EyeShape.Tired,
            Brows = BrowShape.Worried,
            Nose = NoseShape.Long,
            Mouth = MouthShape.Frown,
            Hair = new(HairStyle.Crew, Rgb(0x8a80a0)),
            Glasses = new(GlassesShape.Round, Rgb(0x8a88a8)),
            Hat = new Eyeshade(Rgb(0x6ab88a)),
            Outfit = new Waistcoat(Rgb(0xd8d4e8), Cloth: Rgb(0x6a6a88), Tie: Rgb(0x4a4a68)),
            Rim = Palette.Lavender,
            Backdrop = Nights.Slate,
        },
        new("helper_6")
        {
            Body = Body.Big,
            Skin = SkinTone.Bronze,
            Face = FaceShape.Heavy,
            Nose = NoseShape.Broad,
            Mouth = MouthShape.Smile,
            Hair = new(HairStyle.Crew, Rgb(0x2c1c3a)),
            Beard = new(BeardStyle.Stubble, Rgb(0x2c1c3a)),
            Hat = new HardHat(Rgb(0xf0b83a)),
            Outfit = new SafetyVest(Rgb(0x5a6080), Vest: Rgb(0xf0803a)),
            Rim = Palette.Lavender,
            Backdrop = Nights.Slate,
        },
        new("helper_7")
        {
            Skin = SkinTone.Ebony,
            Features = Features.Soft,
            Face = FaceShape.Round,
            Nose = NoseShape.Broad,
            Mouth = MouthShape.Smile,
            Lipstick = Rgb(0xa04a5a),
            Hair = new(HairStyle.None, Rgb(0x2c1c3a)),
            Hat = new HeadScarf(Rgb(0xb8a8c8)),
            Outfit = new Apron(Rgb(0x7a8ab0), Cloth: Rgb(0xe0dcec)),
            Rim = Palette.Lavender,
            Backdrop = Nights.Slate,
        },
        new("helper_8")
        {
            Skin = SkinTone.Peach,
            Features = Features.Soft,
            Face = FaceShape.Square,
            Eyes = EyeShape.Calm,
            Mouth = MouthShape.Smirk,
            Lipstick = Rgb(0xb86a6a),
            Hair = new(HairStyle.PonyTail, Rgb(0xa8683f)),
            Hat = new HeadBand(Rgb(0xb05a5a)),
            Outfit = new Overalls(Rgb(0xc8c0d8), Denim: Rgb(0x4a6a98)),
            Marks = Marks.Freckles,
            Rim = Palette.Lavender,
            Backdrop = Nights.Slate,
        },
        new("helper_9")
        {
            Body = Body.Big,
            Skin = SkinTone.Honey,
            Face = FaceShape.Round,
            Mouth = MouthShape.Smile,
            Hair = new(HairStyle.Crew, Rgb(0x3a2a3a)),
            Beard = new(BeardStyle.Moustache, Rgb(0x3a2a3a)),
            Hat = new SailorCap(Rgb(0xe8e4f4)),
            Outfit = new Apron(Rgb(0xe8e4f4), Cloth: Rgb(0x98a8a0)),
            Marks = Marks.Blush,
            Rim = Palette.Lavender,
            Backdrop = Nights.Slate,
        },
        new("helper_10")
        {
            Skin = SkinTone.Porcelain,
            Face = FaceShape.Long,
            Eyes = EyeShape.Sly,
            Mouth = MouthShape.Smirk,
            Hair = new(HairStyle.Mullet, Rgb(0x6a5a4a)),
            Hat = new StrawHat(Rgb(0xc8b080), Band: Rgb(0x6a7a5a)),
            Outfit = new Overalls(Rgb(0x98a888), Denim: Rgb(0x6a6a58)),
            Rim = Palette.Lavender,
            Backdrop = Nights.Slate,
        },
    ];
}
