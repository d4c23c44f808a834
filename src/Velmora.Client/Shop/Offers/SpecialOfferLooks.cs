using static Velmora.E_GradientBackgroundType;
using static Velmora.E_GradientFrameType;

namespace Velmora.Managers;

/// <summary>What the server's colours look like here.</summary>
internal static class SpecialOfferLooks
{
    public static Tone Of(E_GradientBackgroundType p_background) => p_background switch
    {
        E_GradientBackgroundType.red or orange => Tone.Red,
        E_GradientBackgroundType.gold or yellow => Tone.Gold,
        green or army_green => Tone.Green,
        E_GradientBackgroundType.blue or blue_light => Tone.Blue,
        dark_gray or gray_arena or light_gray or black => Tone.Grey,
        _ => Tone.Violet,
    };

    public static SKColor Of(E_GradientFrameType p_frame) => p_frame switch
    {
        E_GradientFrameType.gold => Palette.Gold,
        light_yellow => Palette.PaleGold,
        light_orange => Palette.Amber,
        E_GradientFrameType.blue => Palette.Lavender,
        bright_blue => Palette.Cyan,
        light_red_metallic => Palette.Pink,
        light_green_metallic => Palette.Green,
        _ => Palette.White,
    };
}
