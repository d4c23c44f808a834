namespace Velmora.Art.Colours;

/// <summary>The colours that carry a meaning or the light. Surfaces take theirs from <see cref="Hue"/>.</summary>
public static class Palette
{
    // night
    public static readonly SKColor Ink = Rgb(0x0a0720);
    public static readonly SKColor Night = Rgb(0x140f33);
    public static readonly SKColor Ground = Rgb(0x1e1747);
    public static readonly SKColor Asphalt = Rgb(0x292765);

    // violet and light
    public static readonly SKColor Violet = Rgb(0x6353c6);
    public static readonly SKColor Lavender = Rgb(0xb3a8ff);
    public static readonly SKColor White = Rgb(0xffffff);

    // neon
    public static readonly SKColor Pink = Rgb(0xff4fa8);
    public static readonly SKColor Cyan = Rgb(0x4fe0ff);
    public static readonly SKColor Purple = Rgb(0xb56cff);

    // warm light
    public static readonly SKColor Gold = Rgb(0xffc64a);
    public static readonly SKColor PaleGold = Rgb(0xfff0b5);
    public static readonly SKColor DarkGold = Rgb(0xa8641a);
    public static readonly SKColor Amber = Rgb(0xff9a3d);
    public static readonly SKColor Lamp = Rgb(0xffdf9a);

    // meaning: green goes on, red stops or counts, blue is neutral, gold is paid or rare
    public static readonly SKColor Green = Rgb(0x3fdc8a);
    public static readonly SKColor Red = Rgb(0xff4a5f);
    public static readonly SKColor Blue = Rgb(0x4a90ff);
}
