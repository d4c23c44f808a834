using Velmora.Art.People.Guides;
using Velmora.Databases;

namespace Velmora.Managers;

/// <summary>A person who keeps the player company on a screen: fades in with a wave, blinks, and can be shaken.</summary>
public sealed class AnimatedCharacterManager : Image
{
    private const double ARM_ROOM = 300;
    private const double ARM_UP = 14;
    private const double ARM_SWUNG = -8;
    private const double LIFT_SECONDS = 0.45;
    private const double SWING_SECONDS = 0.18;

    private const double SHOW_SECONDS = 0.4;
    private const double HIDE_SECONDS = 0.2;
    private const double SHAKE_WAY = 14;
    private const double SHAKE_SECONDS = 0.06;

    private readonly Image forearm;
    private readonly double restingTurn;

    private Motion? fade;
    private Motion? wave;
    private Motion? shake;

    public AnimatedCharacterManager(E_AnimatedCharacter p_character)
        : this(AnimatedCharactersLocalDatabase.GetAnimatedCharacterTemplate(p_character)!)
    {
    }

    public AnimatedCharacterManager(Guide p_character)
        : base(Drawn(p_character.Body))
    {
        Opacity = 0;
        restingTurn = p_character.RestingTurn;
        Children =
        [
            new CharactersBlinkAnimation(Drawn(p_character.ClosedEyes)) { Left = 0, Right = 0, Top = 0 },

            // The hand may swing out to the side, but not below the picture.
            new Node
            {
                Left = -ARM_ROOM,
                Right = -ARM_ROOM,
                Top = 0,
                Bottom = 0,
                Mask = Mask.Box,
                Children =
                [
                    forearm = new Image(Drawn(p_character.Forearm))
                    {
                        Left = ARM_ROOM,
                        Right = ARM_ROOM,
                        Top = 0,
                        Pivot = (p_character.Elbow.X / Guide.Width, 1 - p_character.Elbow.Y / Guide.Height),
                        Turn = restingTurn,
                    },
                ],
            },
            new Image(Drawn(p_character.Front)) { Left = 0, Right = 0, Top = 0 },
        ];
    }

    public bool isCharacterShown { get; private set; }

    public void ShowMascot(bool p_show, double p_delayBeforeAppear = 0) => Run(C_ShowMascot(p_show, p_delayBeforeAppear));

    /// <summary>Makes it invisible at once.</summary>
    public void SetMaterialInitialState()
    {
        fade?.Stop();
        Opacity = 0;
    }

    public void TriggerShakeAnim()
    {
        shake ??= MoveXTo(X + SHAKE_WAY, SHAKE_SECONDS, Ease.InOutSine).BackAndForth(times: 6).Prepared();
        shake.Restart();
    }

    public void Wave()
    {
        wave?.Stop();
        wave = InOrder(
            forearm.TurnTo(ARM_UP, LIFT_SECONDS, Ease.OutCubic),
            forearm.TurnTo(ARM_SWUNG, SWING_SECONDS, Ease.InOutSine).BackAndForth(times: 6),
            forearm.TurnTo(restingTurn, LIFT_SECONDS, Ease.InOutSine));
    }

    protected override void OnStarted()
    {
        Fade(1, SHOW_SECONDS);
        Wave();
    }

    private static PictureLook Drawn(Velmora.Art.Picture p_picture) =>
        new(p_picture, (float)Guide.Width, (float)Guide.Height);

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
            if (p_show)
            {
                Wave();
            }
        }
    }

    private void Fade(double p_opacity, double p_seconds)
    {
        fade?.Stop();
        fade = FadeTo(p_opacity, p_seconds);
    }
}
