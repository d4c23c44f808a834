namespace Velmora.Art.People.Guides;

/// <summary>Those who explain, tempt, sell and deal the cards.</summary>
internal static class GuideList
{
    public static readonly Guide[] All =
    [
        new(new Boss("guyWithGoldenGun")
        {
            Skin = SkinTone.Honey,
            Face = FaceShape.Sharp,
            Eyes = EyeShape.Sly,
            Brows = BrowShape.Thick,
            Nose = NoseShape.Long,
            Mouth = MouthShape.Smirk,
            Hair = new(HairStyle.Slick, Rgb(0x1f1a3a)),
            Beard = new(BeardStyle.Stubble, Rgb(0x1f1a3a)),
            Glasses = new(GlassesShape.Aviator, Rgb(0xffcf6a), Lenses: Rgb(0x2c1c48)),
            Outfit = new Suit(Rgb(0xf4ecf8), Shirt: Rgb(0x2a1c48), Tie: Rgb(0xffc64a)),
            Prop = new GoldenGun(Rgb(0xf4ecf8)),
            Rim = Palette.Pink,
        })
        {
            Posture = new((-22, 622), (52, 470), (474, 650), (346, 778)) { HandTurn = -12 },
            Sleeves = Rgb(0xf4ecf8),
            Waist = Rgb(0xf4ecf8),
            Trousers = Rgb(0x4a3a78),
            IsButtoned = true,
        },
        new(new Boss("ladyWithRedDress")
        {
            Skin = SkinTone.Porcelain,
            Features = Features.Soft,
            Face = FaceShape.Heart,
            Eyes = EyeShape.Sly,
            Iris = Rgb(0x2fa27a),
            Brows = BrowShape.Arched,
            Mouth = MouthShape.Smirk,
            Lipstick = Rgb(0xe01f3a),
            Hair = new(HairStyle.Waves, Rgb(0x4a1f2c)),
            Outfit = new Dress(Rgb(0xe02440)),
            Jewels = Jewels.Pearls | Jewels.EarDrop,
            Rim = Palette.Amber,
        })
        {
            Posture = new((-14, 650), (128, 574), (480, 636), (338, 764)) { Hand = GuideHand.Flat, HandTurn = 52 },
            Waist = Rgb(0xe02440),
            Belt = Rgb(0x7a0f2a),
        },
        new(new Boss("guyWithCoat")
        {
            Skin = SkinTone.Umber,
            Face = FaceShape.Square,
            Eyes = EyeShape.Stern,
            Brows = BrowShape.Thick,
            Nose = NoseShape.Broad,
            Hair = new(HairStyle.Crew, Rgb(0x2c1c3a)),
            Beard = new(BeardStyle.Full, Rgb(0x2c1c3a)),
            Hat = new Fedora(Rgb(0x6a4a3a), Band: Rgb(0xffb43a)),
            Outfit = new Coat(Rgb(0xb8763f), Shirt: Rgb(0xf1eaff)),
            Rim = Palette.Cyan,
        })
        {
            Posture = new((-30, 640), (92, 776), (474, 650), (346, 778)) { Hand = GuideHand.Flat, HandTurn = 112 },
            Sleeves = Rgb(0xb8763f),
            Waist = Rgb(0xb8763f),
            Belt = Rgb(0x5a3424),
            IsButtoned = true,
        },
        new(new Boss("guyWithArmyPants")
        {
            Body = Body.Big,
            Skin = SkinTone.Peach,
            Face = FaceShape.Square,
            Eyes = EyeShape.Stern,
            Brows = BrowShape.Angry,
            Nose = NoseShape.Broad,
            Mouth = MouthShape.Smirk,
            Hair = new(HairStyle.Shaved, Rgb(0x4a3a3a)),
            Beard = new(BeardStyle.Stubble, Rgb(0x4a3a3a)),
            Hat = new Beret(Rgb(0x3f6a44)),
            Outfit = new TankTop(Rgb(0x8a9a5a)),
            Jewels = Jewels.GoldChain,
            Marks = Marks.Scar,
            Rim = Palette.Cyan,
        })
        {
            Posture = new((-12, 640), (16, 480), (474, 650), (346, 778)) { Hand = GuideHand.Advising, HandTurn = -10 },
            Waist = Rgb(0x8a9a5a),
            Belt = Rgb(0x4a3424),
            Trousers = Rgb(0x4f6a3f),
        },
        new(new Boss("ladyLatina")
        {
            Skin = SkinTone.Bronze,
            Features = Features.Soft,
            Face = FaceShape.Oval,
            Eyes = EyeShape.Wide,
            Brows = BrowShape.Arched,
            Mouth = MouthShape.Smile,
            Lipstick = Rgb(0xd82440),
            Hair = new(HairStyle.LongCurls, Rgb(0x3a1f2c)),
            Outfit = new Dress(Rgb(0xffb43a)),
            Jewels = Jewels.Flower | Jewels.Hoops,
            Rim = Palette.Pink,
        })
        {
            Posture = new((-34, 630), (84, 758), (510, 630), (368, 758)) { Hand = GuideHand.Flat, HandTurn = 108 },
            Waist = Rgb(0xffb43a),
            Belt = Rgb(0xd82440),
            Trousers = Rgb(0xd84a3a),
        },
        new(new Boss("ladyJob")
        {
            Skin = SkinTone.Peach,
            Features = Features.Soft,
            Face = FaceShape.Long,
            Eyes = EyeShape.Calm,
            Brows = BrowShape.Thin,
            Mouth = MouthShape.Smirk,
            Lipstick = Rgb(0xb83a5a),
            Hair = new(HairStyle.Bun, Rgb(0x6a3a2c)),
            Glasses = new(GlassesShape.Square, Rgb(0x2c1c48)),
            Outfit = new Blazer(Rgb(0x3a4fa8), Top: Rgb(0xfff4ff)),
            Jewels = Jewels.EarStud,
            Prop = new Clipboard(Rgb(0x3a4fa8)),
            Rim = Palette.Pink,
        })
        {
            Posture = new((4, 672), (142, 696), (480, 636), (338, 764)) { HandTurn = 8 },
            Sleeves = Rgb(0x3a4fa8),
            Waist = Rgb(0x3a4fa8),
            Trousers = Rgb(0x28367e),
            IsButtoned = true,
        },
        new(new Boss("guyInSuit")
        {
            Skin = SkinTone.Peach,
            Face = FaceShape.Long,
            Eyes = EyeShape.Calm,
            Iris = Rgb(0x2f6fd0),
            Brows = BrowShape.Thick,
            Nose = NoseShape.Fine,
            Mouth = MouthShape.Smile,
            Hair = new(HairStyle.SideParting, Rgb(0x8a80b0)),
            Beard = new(BeardStyle.Moustache, Rgb(0x8a80b0)),
            Outfit = new Suit(Rgb(0x5a3fb0), Shirt: Rgb(0xf6f0ff), Tie: Rgb(0xffc64a)),
            Rim = Palette.Cyan,
        })
        {
            Posture = new((-14, 650), (10, 482), (458, 664), (346, 802)) { Hand = GuideHand.Advising, HandTurn = -6 },
            Sleeves = Rgb(0x5a3fb0),
            Waist = Rgb(0x5a3fb0),
            Trousers = Rgb(0x3c2a80),
            IsButtoned = true,
        },
        new(new Boss("collegeGirl")
        {
            Skin = SkinTone.Honey,
            Features = Features.Soft,
            Face = FaceShape.Round,
            Eyes = EyeShape.Wide,
            Iris = Rgb(0x2f9a7a),
            Mouth = MouthShape.Smile,
            Lipstick = Rgb(0xe05a7a),
            Hair = new(HairStyle.PonyTail, Rgb(0xe8963a)),
            Glasses = new(GlassesShape.Round, Rgb(0xff5f8a)),
            Outfit = new Hoodie(Rgb(0x3fb0a0)),
            Marks = Marks.Freckles,
            Prop = new Textbooks(Rgb(0x3fb0a0)),
            Rim = Palette.Amber,
        })
        {
            Posture = new((36, 676), (170, 710), (470, 668), (350, 780)),
            Sleeves = Rgb(0x3fb0a0),
            Waist = Rgb(0x3fb0a0),
            Belt = Rgb(0x8a4a2c),
            Trousers = Rgb(0x4a5ab8),
        },
        new(new Boss("stripteaseGirl")
        {
            Skin = SkinTone.Umber,
            Features = Features.Soft,
            Face = FaceShape.Heart,
            Eyes = EyeShape.Sly,
            Brows = BrowShape.Arched,
            Mouth = MouthShape.Smile,
            Lipstick = Rgb(0xe01f5a),
            Hair = new(HairStyle.Bob, Rgb(0xff5fa8)),
            Outfit = new Waistcoat(Rgb(0xfff4ff), Cloth: Rgb(0x8a2fc0), Tie: Rgb(0xffc64a)),
            Jewels = Jewels.EarDrop,
            Prop = new Cards(Rgb(0xfff4ff)),
            Rim = Palette.Cyan,
        })
        {
            Posture = new((-26, 650), (12, 530), (480, 636), (338, 764)) { HandTurn = 10 },
            Sleeves = Rgb(0xfff4ff),
            Waist = Rgb(0x8a2fc0),
            Belt = Rgb(0xffc64a),
            Trousers = Rgb(0x2c1c48),
            IsButtoned = true,
        },
    ];
}
