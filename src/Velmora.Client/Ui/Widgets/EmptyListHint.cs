namespace Velmora.Ui;

/// <summary>What one sees in place of a list without entries.</summary>
public sealed class EmptyListHint : Column
{
    public EmptyListHint(string p_key, string p_icon = "list")
    {
        Gap = 24;
        Children =
        [
            new Image(Pictures.Icon(p_icon)) { Height = 130, Opacity = 0.45, Tint = Tint.Grey() },
            new LocalizeString(p_key, Letters.Hint) { Width = 640 },
        ];
    }
}
