namespace Velmora.Ui;

/// <summary>What one sees in place of a list without entries.</summary>
public sealed class EmptyListHint : Column
{
    public EmptyListHint(string key, string icon = "list")
    {
        Gap = 24;
        Children =
        [
            new Image(Pictures.Icon(icon)) { Height = 130, Opacity = 0.45, Tint = Tint.Grey() },
            new LocalizeString(key, Letters.Hint) { Width = 640 },
        ];
    }
}
