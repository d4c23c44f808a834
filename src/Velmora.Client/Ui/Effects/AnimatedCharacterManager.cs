using Velmora.Art.People;

namespace Velmora.Managers;

/// <summary>A person who keeps the player company on a screen: fades in and out, blinks, and can be shaken.</summary>
public sealed class AnimatedCharacterManager : Image
{
    private const double SHOW_SECONDS = 0.4;
    private const double HIDE_SECONDS = 0.2;
    private const double SHAKE_WAY = 14;
    private const double SHAKE_SECONDS = 0.06;

    private Motion? _fade;

    public AnimatedCharacterManager(Boss p_character)
        : base(Drawn(p_character.Bust))
    {
        Opacity = 0;
        Children = [new CharactersBlinkAnimation(Drawn(p_character.ClosedEyes)) { Left = 0, Right = 0, Top = 0 }];
    }

    public bool isCharacterShown { get; private set; }

    public void ShowMascot(bool p_show, double p_delayBeforeAppear = 0) => Run(C_ShowMascot(p_show, p_delayBeforeAppear));

    /// <summary>Makes it invisible at once.</summary>
    public void SetMaterialInitialState()
    {
        _fade?.Stop();
        Opacity = 0;
    }

    public void TriggerShakeAnim() => MoveXTo(X + SHAKE_WAY, SHAKE_SECONDS, Ease.InOutSine).BackAndForth(times: 6);

    protected override void OnStarted() => Fade(1, SHOW_SECONDS);

    private static PictureLook Drawn(Velmora.Art.Picture p_picture) =>
        new(p_picture, (float)Boss.PortraitWidth, (float)Boss.PortraitHeight);

    private async Routine C_ShowMascot(bool p_show, double p_delayBeforeAppear)
    {
        if (p_delayBeforeAppear > 0)
        {
            await Wait.Seconds(p_delayBeforeAppear);
        }

        if (!(p_show && isCharacterShown))
        {
            Fade(p_show ? 1 : 0, p_show ? SHOW_SECONDS : HIDE_SECONDS);
            isCharacterShown = p_show;
        }
    }

    private void Fade(double p_opacity, double p_seconds)
    {
        _fade?.Stop();
        _fade = FadeTo(p_opacity, p_seconds);
    }
}
