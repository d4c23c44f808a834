using Velmora.Art.Rooms;
using Velmora.Databases;
using Velmora.Managers.Crimes;

namespace Velmora.Managers;

/// <summary>The guide and what he says. He keeps to the half of the screen in which there is nothing to tap.</summary>
public sealed class TutorialScreenManager : Node
{
    private const double OVERLAY_OPACITY = 0.6;
    private const double OVERLAY_SECONDS = 0.3;
    private const double APPEAR_SECONDS = 0.25;
    private const double CIRCLE_SECONDS = 0.5;
    private const double LETTERS_A_SECOND = 90;

    private const double CARD_WIDTH = 1080;
    private const double GUIDE_WIDTH = 560;

    /// <summary>What can be seen of the guide over his card.</summary>
    private const double GUIDE_HEIGHT = 540;

    private const double HINT_HEIGHT = 84;
    private const double ROOM_BESIDE = 40;
    private const double ROOM_ABOVE = 330;
    private const double ROOM_BELOW = 270;

    /// <summary>What is said about a flight doesn't lie over it.</summary>
    private const double ROOM_BELOW_WITH_FLIGHT = 560;

    /// <summary>Nor does it over the hand that points at the menu.</summary>
    private const double ROOM_BELOW_WITH_HAND = 350;

    /// <summary>Lies over everything while there is something to read.</summary>
    public readonly Node darkOverlay;

    private readonly Image attributesCircleImage;
    private readonly Node guideGroup, animatedCharacterPivot, tapHint;
    private readonly SpeechBubble messageBox;
    private readonly RoutineHandle speaking = new();

    private TutorialStep? step;
    private bool isAbove;
    private AnimatedCharacterManager? character;
    private E_AnimatedCharacter currentCharacter;
    private Motion? overlayFade;

    public TutorialScreenManager() => Children =
    [
        darkOverlay = new Node
        {
            Name = "listen", FillsWindow = true, Look = new Fill(Palette.Ink), Opacity = 0, IsTouchable = false, Tapped = () => Heard!(),
        },
        attributesCircleImage = new Image { Width = 640, Y = 330, IsTouchable = false, IsActive = false },
        guideGroup = new Column
        {
            Width = CARD_WIDTH,
            IsTouchable = false,
            IsActive = false,
            Children =
            [
                new Node
                {
                    Left = 0,
                    Right = 0,
                    Height = GUIDE_HEIGHT,
                    Children =
                    [
                        new Image(new ShadedLook(new CentredLook(RevealStage.Rays), Palette.Gold))
                        {
                            Width = CentredLook.BREADTH, Left = (GUIDE_WIDTH - CentredLook.BREADTH) / 2, Scale = 0.5, Opacity = 0.6,
                        },
                        animatedCharacterPivot = new Node { Mask = Mask.Box },
                    ],
                },
                messageBox = new SpeechBubble(p_letters: 46) { Left = 0, Right = 0, Point = (0.24, 1) },
                tapHint = new Node
                {
                    Width = 460,
                    Height = HINT_HEIGHT,
                    Children =
                    [
                        new Node
                        {
                            Top = 16,
                            Look = new SkinLook(new Skin.Plate(Skin.Glass.Edge)),
                            Children = [new LocalizeString("tap_to_go_on", Letters.Hint) { Left = 20, Right = 20, Shrinks = true }],
                        },
                    ],
                },
            ],
        },
    ];

    /// <summary>Told when the player has read an explanation.</summary>
    public required Action Heard { get; init; }

    public bool IsSpeaking => guideGroup.IsActive;

    public bool IsExplaining => darkOverlay.IsTouchable;

    private static double RoomBelow =>
        SharedData.currentScene == E_GameScenes.CrimesMap && CrimesManager.Instance is { Helicopter.TravelTimeLeft: > 0 }
            ? ROOM_BELOW_WITH_FLIGHT
            : TutorialManager.Current?.Target is MainMenuButton ? ROOM_BELOW_WITH_HAND
            : ROOM_BELOW;

    protected override void OnCreated() => WhileAlive(Stage.MarginChanged, PlaceGuide);

    /// <summary>All else waits until the player has tapped.</summary>
    internal void Explain(TutorialStep p_step, string p_text)
    {
        ShowDarkOverlay(true);
        Speak(p_step, p_text, p_isAbove: false);
        attributesCircleImage.IsActive = p_step.Picture.Length > 0;
        if (attributesCircleImage.IsActive)
        {
            attributesCircleImage.Look = Pictures.Icon(p_step.Picture);
            attributesCircleImage.Scale = 1;
            attributesCircleImage.ScaleFrom(0, CIRCLE_SECONDS, Ease.OutBack);
        }
    }

    /// <summary>The player acts in the game beneath.</summary>
    /// <param name="p_step">What it is about.</param>
    /// <param name="p_text">Nothing if the hand says enough.</param>
    /// <param name="p_target">What must not be covered.</param>
    internal void Say(TutorialStep p_step, string p_text, Node p_target)
    {
        if (p_text.Length == 0)
        {
            DisableScreenContent();
            return;
        }

        ShowDarkOverlay(false);
        Speak(p_step, p_text, p_isAbove: p_target is not MainMenuButton && p_target.ScreenPosition.Y < Stage.Height / 2);
    }

    /// <summary>The guide goes.</summary>
    public void DisableScreenContent()
    {
        ShowDarkOverlay(false);
        (step, guideGroup.IsActive) = (null, false);
    }

    private void Speak(TutorialStep p_step, string p_text, bool p_isAbove)
    {
        if (step == p_step)
        {
            return;
        }

        step = p_step;
        SetAnimatedCharacter(p_step.Guide);
        (messageBox.Text, tapHint.IsActive, guideGroup.IsActive) = (p_text, p_step.IsExplanation, true);
        isAbove = p_isAbove;
        PlaceGuide();
        Run(C_Speak(p_text.Length), speaking, IfRunning.Replace);
        AudioManager.PlaySound(p_step.Guide is E_AnimatedCharacter.collegeGirl or E_AnimatedCharacter.ladyLatina ? "HighMumble" : "LowMumble");
    }

    /// <summary>If there is room for him, he stands beside everything and covers nothing.</summary>
    private void PlaceGuide()
    {
        var taken = SharedData.currentScene == E_GameScenes.PVPBattleArena ? new BattlePlaces(Stage).End : Stage.Width / 2;
        var room = Stage.Reach.X - taken - 2 * ROOM_BESIDE;
        var isBeside = room >= GUIDE_WIDTH;
        guideGroup.Width = isBeside ? Math.Min(CARD_WIDTH, room) : CARD_WIDTH;
        guideGroup.X = isBeside ? -taken - ROOM_BESIDE - guideGroup.Width / 2 : 0;
        var height = GUIDE_HEIGHT + (messageBox.WantedHeight(guideGroup.Width) ?? 0) + (tapHint.IsActive ? HINT_HEIGHT : 0);
        guideGroup.Top = isAbove && !isBeside ? ROOM_ABOVE : Height - RoomBelow - height;
    }

    private async Routine C_Speak(int p_letters)
    {
        messageBox.Scale = 1;
        messageBox.ScaleFrom(0.9, APPEAR_SECONDS, Ease.OutCubic);
        for (var letters = 0.0; letters < p_letters; letters += LETTERS_A_SECOND * Delta)
        {
            messageBox.VisibleLetters = (int)letters;
            await Wait.Frame;
        }

        messageBox.VisibleLetters = int.MaxValue;
    }

    private void SetAnimatedCharacter(E_AnimatedCharacter p_character)
    {
        if (currentCharacter == p_character)
        {
            return;
        }

        currentCharacter = p_character;
        character = new AnimatedCharacterManager(p_character)
        {
            Width = GUIDE_WIDTH, Left = 0, Top = 0,
        };
        animatedCharacterPivot.Refill([character]);
    }

    private void ShowDarkOverlay(bool p_state)
    {
        if (darkOverlay.IsTouchable != p_state)
        {
            attributesCircleImage.IsActive = false;
            darkOverlay.IsTouchable = p_state;
            overlayFade?.Stop();
            overlayFade = darkOverlay.FadeTo(p_state ? OVERLAY_OPACITY : 0, OVERLAY_SECONDS);
        }
    }
}
