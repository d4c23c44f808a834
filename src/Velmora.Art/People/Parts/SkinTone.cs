namespace Velmora.Art.People.Parts;

public static class SkinTone
{
    public static readonly SKColor Porcelain = Rgb(0xffd8bd);
    public static readonly SKColor Peach = Rgb(0xf4bb92);
    public static readonly SKColor Honey = Rgb(0xdc9a6c);
    public static readonly SKColor Bronze = Rgb(0xb8754e);
    public static readonly SKColor Umber = Rgb(0x8f5740);
    public static readonly SKColor Ebony = Rgb(0x6b3f38);
}
