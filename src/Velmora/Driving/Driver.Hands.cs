using Velmora.Engine;

namespace Velmora.Driving;

/// <summary>What it does with finger, wheel and keys.</summary>
public sealed partial class Driver
{
    private const double TapSeconds = 0.06;
    private const double PatienceSeconds = 0.5;
    private const double HoldSeconds = 1.1;
    private const double SwipeLength = 500;

    public void Tap(string name)
    {
        WaitForRest(name);
        Screen.CheckThatTapsCount(Screen.Find(name));
        Hold(name, TapSeconds);
    }

    public void Hold(string name, double seconds = HoldSeconds)
    {
        _stage.Pointer.Down(Screen.Find(name).ScreenPosition);
        Wait(seconds);
        _stage.Pointer.Up();
        Step();
    }

    /// <summary>Drags from something, so far to the right and upwards, in a quarter of a second.</summary>
    public void Drag(string name, double right, double up)
    {
        const int Steps = 15;
        var start = Screen.Find(name).ScreenPosition;
        _stage.Pointer.Down(start);
        for (var i = 1; i <= Steps; i++)
        {
            _stage.Pointer.Move(start + new Point(right, up) * ((double)i / Steps));
            Step();
        }

        _stage.Pointer.Up();
        Step();
    }

    public void Swipe(string name, string direction)
    {
        var (right, up) = direction switch
        {
            "left" => (-1, 0),
            "right" => (1, 0),
            "up" => (0, 1),
            "down" => (0, -1),
            _ => throw new StepFailed($"'{direction}' must be left, right, up or down."),
        };
        Drag(name, right * SwipeLength, up * SwipeLength);
    }

    public void Wheel(string name, double steps)
    {
        _stage.Pointer.Wheel(Screen.Find(name).ScreenPosition, (0, steps));
        Step();
    }

    public void Type(string text)
    {
        Screen.Check(_stage.Keyboard.Field is not null, "No text field has been tapped");
        _stage.Keyboard.Type(text);
        Step();
    }

    public void GoBack()
    {
        _stage.Keyboard.GoBack();
        Step();
    }

    /// <summary>A key, also with others held down: "Command+A", "Shift+Left".</summary>
    public void Press(string keys)
    {
        var names = keys.Split('+');
        if (!Enum.TryParse<Key>(names[^1], ignoreCase: true, out var key))
        {
            throw new StepFailed($"'{names[^1]}' is not a key. Use one of {string.Join(", ", Enum.GetNames<Key>())}.");
        }

        var modifiers = Modifiers.None;
        foreach (var name in names[..^1])
        {
            Screen.Check(Enum.TryParse<Modifiers>(name, ignoreCase: true, out var held), $"'{name}' is neither Shift nor Command");
            modifiers |= held;
        }

        _stage.Keyboard.Press(key, modifiers);
        Step();
    }

    /// <summary>A player taps what has arrived, not what is just opening. What never rests is tapped all the same.</summary>
    private void WaitForRest(string name)
    {
        var end = _stage.Time + PatienceSeconds;
        while ((!Screen.CanTap(name) || _stage.Pointer.IsLeftOver(Screen.Find(name).ScreenPosition)) && _stage.Time < end)
        {
            Step();
        }

        var target = Screen.Find(name);
        for (var place = target.ScreenPosition; _stage.Time < end; place = target.ScreenPosition)
        {
            Step();
            if (!target.IsEnabled || target.ScreenPosition == place)
            {
                return;
            }
        }
    }
}
