namespace Velmora;

/// <summary>The frame of a special offer.</summary>
public enum E_GradientFrameType
{
    unknown, silver, blue, bright_blue, gold, light_yellow, light_orange, light_red_metallic, light_green_metallic,
}
