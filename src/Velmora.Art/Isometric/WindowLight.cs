namespace Velmora.Art.Isometric;

/// <summary>Who is in, and under which lamp.</summary>
public enum WindowLight
{
    Warm,
    Dark,
    Blue,
    Pink,
    Green,
}

/// <summary>Mixtures for whole walls of windows.</summary>
public static class WindowLights
{
    public static readonly WindowLight[] Evening =
    [
        WindowLight.Warm, WindowLight.Warm, WindowLight.Dark,
        WindowLight.Warm, WindowLight.Warm, WindowLight.Dark, WindowLight.Warm,
    ];

    public static readonly WindowLight[] Busy =
    [
        WindowLight.Warm, WindowLight.Warm, WindowLight.Dark, WindowLight.Warm, WindowLight.Warm, WindowLight.Warm,
    ];

    public static readonly WindowLight[] Clinic =
    [
        WindowLight.Blue, WindowLight.Warm, WindowLight.Blue, WindowLight.Blue, WindowLight.Warm,
    ];

    public static readonly WindowLight[] Lounge = [WindowLight.Pink, WindowLight.Warm];

    /// <summary>The colours of a pane from top to bottom.</summary>
    internal static (SKColor Bright, SKColor Deep) Colours(this WindowLight light) => light switch
    {
        WindowLight.Dark => (Rgb(0x4a4796), Rgb(0x2a2762)),
        WindowLight.Blue => (Rgb(0xb8f1ff), Rgb(0x3f9fe8)),
        WindowLight.Pink => (Rgb(0xffd0ee), Rgb(0xff5fb0)),
        WindowLight.Green => (Rgb(0xd8ffd0), Rgb(0x4fd98a)),
        _ => (Rgb(0xffedb0), Rgb(0xff9f45)),
    };

    /// <summary>Shop fronts are brighter than rooms.</summary>
    internal static (SKColor Bright, SKColor Deep) ShowroomColours(this WindowLight light) => light switch
    {
        WindowLight.Warm => (Rgb(0xfff0b8), Rgb(0xff9f45)),
        WindowLight.Blue => (Rgb(0xe8fbff), Rgb(0x6fc6ff)),
        _ => light.Colours(),
    };
}
