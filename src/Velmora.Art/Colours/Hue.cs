namespace Velmora.Art.Colours;

/// <summary>
/// The colours of surfaces by day. A building has one base hue of its own, unlike its neighbours';
/// <see cref="Material"/> turns it into three sides at night.
/// </summary>
public static class Hue
{
    // walls
    public static readonly SKColor RoyalViolet = Rgb(0x5544b4);
    public static readonly SKColor BrightViolet = Rgb(0x6a54d2);
    public static readonly SKColor Indigo = Rgb(0x3a3085);
    public static readonly SKColor FarmGreen = Rgb(0x3f7f78);
    public static readonly SKColor MillBlue = Rgb(0x3560b8);
    public static readonly SKColor GarageBlue = Rgb(0x4f7fb0);
    public static readonly SKColor Taupe = Rgb(0x9a8578);
    public static readonly SKColor ClinicWhite = Rgb(0xc3d6f2);
    public static readonly SKColor ClinicBlue = Rgb(0x7fb4dc);
    public static readonly SKColor LabWhite = Rgb(0xb5dcee);
    public static readonly SKColor LabBlue = Rgb(0x3f93b8);
    public static readonly SKColor Turquoise = Rgb(0x35a090);
    public static readonly SKColor Sandstone = Rgb(0xdcb088);
    public static readonly SKColor DarkSandstone = Rgb(0xb0806a);
    public static readonly SKColor Concrete = Rgb(0xb8aaa4);
    public static readonly SKColor Brick = Rgb(0xb5583f);
    public static readonly SKColor Rust = Rgb(0xc0623f);
    public static readonly SKColor Apricot = Rgb(0xdca07a);
    public static readonly SKColor Wine = Rgb(0xa82a5c);
    public static readonly SKColor Raspberry = Rgb(0xcc3f68);
    public static readonly SKColor Magenta = Rgb(0x7a2a98);
    public static readonly SKColor Plaster = Rgb(0xd09a78);
    public static readonly SKColor Terracotta = Rgb(0xb8604f);
    public static readonly SKColor Coral = Rgb(0xd8664f);
    public static readonly SKColor Mustard = Rgb(0xd0a04a);
    public static readonly SKColor CabinBlue = Rgb(0x3f78c8);
    public static readonly SKColor SchoolRed = Rgb(0xc04a3c);
    public static readonly SKColor Plum = Rgb(0x96406a);
    public static readonly SKColor Ivory = Rgb(0xeadfce);
    public static readonly SKColor ChurchWhite = Rgb(0xe0ddf4);
    public static readonly SKColor LacquerRed = Rgb(0xd03a34);
    public static readonly SKColor Olive = Rgb(0x6f7c42);
    public static readonly SKColor ForgeOrange = Rgb(0xe07030);
    public static readonly SKColor SafeGreen = Rgb(0x3f8f7a);
    public static readonly SKColor BarnWood = Rgb(0x9a4a34);
    public static readonly SKColor GymBlue = Rgb(0x3a5ab0);

    // roofs
    public static readonly SKColor RoseTiles = Rgb(0xc8507f);
    public static readonly SKColor BlueTiles = Rgb(0x4f66cc);
    public static readonly SKColor RedTiles = Rgb(0xc0584c);
    public static readonly SKColor PaleSlab = Rgb(0xd8c4b4);
    public static readonly SKColor SteelBlue = Rgb(0x5f86d8);
    public static readonly SKColor Copper = Rgb(0x35a088);
    public static readonly SKColor SeaMetal = Rgb(0x3f8fa0);
    public static readonly SKColor SignalPink = Rgb(0xe8557a);
    public static readonly SKColor PaleRust = Rgb(0xe0a070);
    public static readonly SKColor SignalYellow = Rgb(0xffb347);
    public static readonly SKColor Azure = Rgb(0x2f8fe8);
    public static readonly SKColor Jade = Rgb(0x2fa070);
    public static readonly SKColor NightSlate = Rgb(0x4a4a9c);
    public static readonly SKColor MansardPlum = Rgb(0x74408c);
    public static readonly SKColor LeafGreen = Rgb(0x4fae4a);

    // plots
    public static readonly SKColor VioletPaving = Rgb(0x463a96);
    public static readonly SKColor BluePaving = Rgb(0x2f4290);
    public static readonly SKColor DarkPaving = Rgb(0x3b3186);
    public static readonly SKColor WinePaving = Rgb(0x6a2a62);
    public static readonly SKColor ClinicPaving = Rgb(0x2f5a98);
    public static readonly SKColor WorksPaving = Rgb(0x4a3f70);
    public static readonly SKColor ClubPaving = Rgb(0x5a2a80);
    public static readonly SKColor BankPaving = Rgb(0x4a4078);
    public static readonly SKColor LabPaving = Rgb(0x24568a);
    public static readonly SKColor WorkshopPaving = Rgb(0x34407e);
    public static readonly SKColor WarehousePaving = Rgb(0x4c3560);
    public static readonly SKColor SquarePaving = Rgb(0x4a3f9a);
    public static readonly SKColor HelipadPaving = Rgb(0x3a3486);
    public static readonly SKColor BareLot = Rgb(0x2c2468);
    public static readonly SKColor Earth = Rgb(0x5c3d4a);
    public static readonly SKColor Lawn = Rgb(0x2a6468);
    public static readonly SKColor GardenLawn = Rgb(0x2a6a6c);
    public static readonly SKColor FarmLawn = Rgb(0x245a58);
    public static readonly SKColor LibraryPaving = Rgb(0x33508a);
    public static readonly SKColor TemplePaving = Rgb(0x5a3060);
    public static readonly SKColor CampSand = Rgb(0x7a5068);
    public static readonly SKColor PoolTiles = Rgb(0x3a7aa8);

    // things
    public static readonly SKColor Wood = Rgb(0xa8688a);
    public static readonly SKColor FeedTank = Rgb(0x5fb898);
    public static readonly SKColor Zinc = Rgb(0x8f8bc4);
    public static readonly SKColor Steel = Rgb(0x7f86c8);
    public static readonly SKColor DarkIron = Rgb(0x2a2260);
    public static readonly SKColor Chimney = Rgb(0x8a5a8e);
    public static readonly SKColor PaleStone = Rgb(0x9a90dc);
    public static readonly SKColor Scaffold = Rgb(0xffcf7a);

    // plants
    public static readonly SKColor Leaves = Rgb(0x2a8a74);
    public static readonly SKColor PalmLeaves = Rgb(0x2f9a7c);
    public static readonly SKColor Cypress = Rgb(0x1f7270);
    public static readonly SKColor Hedge = Rgb(0x247c6c);
    public static readonly SKColor Trunk = Rgb(0x4a2d5e);
    public static readonly SKColor PalmTrunk = Rgb(0x7a4a78);
}
