namespace Velmora.Managers;

/// <summary>The name of a part of the settings. Without a key, code says its text.</summary>
public sealed class SettingsHeading : Node
{
    private readonly Label label;

    public SettingsHeading(string p_key = "")
    {
        (Left, Right, Height) = (20, 20, 64);
        label = p_key.Length > 0 ? new LocalizeString(p_key, Letters.Heading) : new Label("", Letters.Heading);
        (label.Left, label.Bottom) = (0, 4);
        Children = [label];
    }

    public string Text
    {
        set => label.Text = value;
    }
}
