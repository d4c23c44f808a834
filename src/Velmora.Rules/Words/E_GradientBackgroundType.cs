namespace Velmora;

/// <summary>What lies behind a special offer.</summary>
public enum E_GradientBackgroundType
{
    unknown, red, dark_gray, blue, gray_arena, light_gray, black, purple, army_green, blue_light, orange, gold, yellow,
    green,
}
