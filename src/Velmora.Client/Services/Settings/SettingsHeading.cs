namespace Velmora.Managers;

/// <summary>The name of a part of the settings. Without a key, code says its text.</summary>
public sealed class SettingsHeading : Node
{
    private readonly Label label;
    private readonly Badge alert;

    public SettingsHeading(string p_key = "")
    {
        (Left, Right, Height) = (20, 20, 64);
        label = p_key.Length > 0 ? new LocalizeString(p_key, Letters.Heading) : new Label("", Letters.Heading);
        Children = [new Row { Left = 0, Bottom = 4, Gap = 16, Children = [label, alert = new Badge()] }];
    }

    public string Text
    {
        set => label.Text = value;
    }

    /// <summary>The player had better do something here.</summary>
    public bool IsAlert
    {
        set => alert.Text = value ? "!" : "";
    }
}
