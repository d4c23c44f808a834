namespace Velmora.Managers;

/// <summary>How a pop-up or a full screen comes and, backwards, goes.</summary>
public enum E_ScreenAnimationType
{
    None,
    StretchVertical,
    BounceFromBackground,
    ScaleFromBackground,
    SlideFromLeft,
    SlideFromRight,
    ScaleFromOutside,
    FadeInFadeOut,
}
