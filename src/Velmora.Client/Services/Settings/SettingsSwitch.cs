namespace Velmora.Managers;

/// <summary>A line of the settings: what it is about, and whether it is on.</summary>
public sealed class SettingsSwitch : Node
{
    private readonly Switch knob;

    /// <param name="p_key">Of its name.</param>
    /// <param name="p_icon">The name of the picture before it.</param>
    /// <param name="p_changed">What a flip does.</param>
    public SettingsSwitch(string p_key, string p_icon, Action<bool> p_changed)
    {
        (Left, Right, Height) = (0, 0, 104);
        Children =
        [
            new ListRow(),
            new Row
            {
                Left = 36,
                Right = 28,
                Gap = 28,
                Children =
                [
                    new Image(Pictures.Icon(p_icon)) { Width = 68 },
                    new LocalizeString(p_key, Letters.Name) { Grow = 1, Align = Align.Left, Shrinks = true },
                    knob = new Switch { Name = p_key, Changed = p_changed },
                ],
            },
        ];
    }

    public bool IsOn
    {
        set => knob.IsOn = value;
    }
}
