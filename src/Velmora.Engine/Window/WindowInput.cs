using SDL;
using static SDL.SDL3;

namespace Velmora.Engine;

/// <summary>Passes on to a stage what the player does with mouse, fingers and keys.</summary>
internal sealed unsafe class WindowInput(SDL_Window* window, Stage stage)
{
    private static readonly Dictionary<SDL_Keycode, Key> Keys = new()
    {
        [SDL_Keycode.SDLK_LEFT] = Key.Left,
        [SDL_Keycode.SDLK_RIGHT] = Key.Right,
        [SDL_Keycode.SDLK_UP] = Key.Up,
        [SDL_Keycode.SDLK_DOWN] = Key.Down,
        [SDL_Keycode.SDLK_HOME] = Key.Home,
        [SDL_Keycode.SDLK_END] = Key.End,
        [SDL_Keycode.SDLK_BACKSPACE] = Key.Backspace,
        [SDL_Keycode.SDLK_DELETE] = Key.Delete,
        [SDL_Keycode.SDLK_RETURN] = Key.Enter,
        [SDL_Keycode.SDLK_KP_ENTER] = Key.Enter,
        [SDL_Keycode.SDLK_A] = Key.A,
        [SDL_Keycode.SDLK_C] = Key.C,
        [SDL_Keycode.SDLK_V] = Key.V,
        [SDL_Keycode.SDLK_X] = Key.X,
        [SDL_Keycode.SDLK_Y] = Key.Y,
        [SDL_Keycode.SDLK_Z] = Key.Z,
    };

    private readonly Dictionary<SDL_FingerID, SKPoint> _fingers = [];
    private Point _caret;

    public void Take(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                stage.Pointer.Down(PlaceOf(happened.button.x, happened.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                stage.Pointer.Move(PlaceOf(happened.motion.x, happened.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                stage.Pointer.Up();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                // Another window may get the end of the press.
                stage.Pointer.LetGo();
                stage.Keyboard.Settle();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                var wheel = happened.wheel;
                stage.Pointer.Wheel(PlaceOf(wheel.mouse_x, wheel.mouse_y), (wheel.x, wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_PINCH_UPDATE:
                float x, y;
                SDL_GetMouseState(&x, &y);
                stage.Pointer.Pinch(PlaceOf(x, y), happened.pinch.scale);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN or SDL_EventType.SDL_EVENT_FINGER_MOTION
                when IsOnScreen(happened.tfinger):
                MoveFinger(happened.tfinger);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP or SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                _fingers.Remove(happened.tfinger.fingerID);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                Press(happened.key);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                stage.Keyboard.Type(happened.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING
                when happened.edit.GetText() is not { Length: > 0 } && (SDL_GetModState() & SDL_Keymod.SDL_KMOD_ALT) != 0:
                // Whoever turns to another window by keys. On X11, what an input method confirms now doesn't get here.
                stage.Keyboard.Settle();
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                stage.Keyboard.Compose(happened.edit.GetText() ?? "");
                break;
        }
    }

    /// <summary>Text comes only while it is asked for; the suggestions of an input method show below the caret.</summary>
    public void AskForText()
    {
        var isWanted = stage.Keyboard.IsWanted;
        if (isWanted != SDL_TextInputActive(window))
        {
            _ = isWanted ? SDL_StartTextInput(window) : SDL_StopTextInput(window);
        }

        if (stage.Keyboard.Field is not null && stage.Keyboard.Caret != _caret)
        {
            _caret = stage.Keyboard.Caret;
            var density = SDL_GetWindowPixelDensity(window);
            var place = new SDL_Rect
            {
                x = (int)((stage.Area.Left + _caret.X * stage.Scale) / density),
                y = (int)((stage.Area.Bottom - _caret.Y * stage.Scale) / density),
                w = 1,
                h = 1,
            };
            SDL_SetTextInputArea(window, &place, 0);
        }
    }

    private Point PlaceOf(float x, float y)
    {
        var density = SDL_GetWindowPixelDensity(window);
        return ((x * density - stage.Area.Left) / stage.Scale, (stage.Area.Bottom - y * density) / stage.Scale);
    }

    /// <summary>
    /// The first finger is the pointer, too. So what lies under it stays there, and the distance of the second one only
    /// zooms round it.
    /// </summary>
    private void MoveFinger(in SDL_TouchFingerEvent finger)
    {
        int width, height;
        SDL_GetWindowSize(window, &width, &height);
        var before = Spread();
        _fingers[finger.fingerID] = new SKPoint(finger.x * width, finger.y * height);
        if (before > 0 && Spread() > 0)
        {
            var first = _fingers.First().Value;
            stage.Pointer.Pinch(PlaceOf(first.X, first.Y), Spread() / before);
        }
    }

    private float Spread() =>
        _fingers.Count == 2 ? SKPoint.Distance(_fingers.First().Value, _fingers.Last().Value) : 0;

    private void Press(in SDL_KeyboardEvent key)
    {
        if (key.repeat && stage.Keyboard.Field is null)
        {
            // Held, it would ask or answer one question after the other.
            return;
        }

        if (key.key == SDL_Keycode.SDLK_ESCAPE)
        {
            stage.Keyboard.GoBack();
            return;
        }

        if (Keys.TryGetValue(key.key, out var known))
        {
            var (meant, isCommand) = OperatingSystem.IsMacOS() ? ReadOnMac(known, key.mod) : (known, IsControl(key.mod));
            var isShift = (key.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0;
            stage.Keyboard.Press(
                meant,
                (isCommand ? Modifiers.Command : Modifiers.None) | (isShift ? Modifiers.Shift : Modifiers.None));
        }
    }

    /// <summary>A trackpad tells of its fingers, too, but what they do comes as wheel and pinch.</summary>
    private static bool IsOnScreen(in SDL_TouchFingerEvent finger) =>
        SDL_GetTouchDeviceType(finger.touchID) == SDL_TouchDeviceType.SDL_TOUCH_DEVICE_DIRECT;

    /// <summary>Control together with Alt writes letters on many keyboards.</summary>
    private static bool IsControl(SDL_Keymod held) =>
        (held & SDL_Keymod.SDL_KMOD_CTRL) != 0 && (held & SDL_Keymod.SDL_KMOD_ALT) == 0;

    /// <summary>There, Command leads to the ends of lines and of the text, and Option over whole words.</summary>
    private static (Key Key, bool IsCommand) ReadOnMac(Key key, SDL_Keymod held)
    {
        var (isCommand, isOption) = ((held & SDL_Keymod.SDL_KMOD_GUI) != 0, (held & SDL_Keymod.SDL_KMOD_ALT) != 0);
        return (key, isCommand) switch
        {
            (Key.Left, true) => (Key.Home, false),
            (Key.Right, true) => (Key.End, false),
            (Key.Up, true) => (Key.Home, true),
            (Key.Down, true) => (Key.End, true),
            _ => (key, isCommand || isOption),
        };
    }
}
