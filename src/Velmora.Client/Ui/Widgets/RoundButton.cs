namespace Velmora.Ui;

/// <summary>A shortcut at the side of the screen, with a count and a time if there is one.</summary>
public class RoundButton : TweenButton
{
    private readonly Image icon;
    private readonly Badge badge;
    private readonly TimePlate timer;

    public RoundButton(string p_icon)
    {
        Name = p_icon;
        (Width, Height) = (112, 112);
        Look = new SkinLook(new Skin.RoundKey());
        Children =
        [
            icon = new Image(Pictures.Icon(p_icon)) { Width = 72 },
            timer = new TimePlate { Anchor = (0.5, 0), Y = -4 },
            badge = new Badge { Anchor = (0.86, 0.85) },
        ];
    }

    /// <summary>A count or an exclamation mark; nothing hides it.</summary>
    public string? Badge
    {
        get => badge.Text;
        set => badge.Text = value ?? "";
    }

    public string? Timer
    {
        set => timer.Text = value ?? "";
    }

    /// <summary>It has nothing to give for a while.</summary>
    public bool IsDim
    {
        set => (icon.Opacity, icon.Tint) = value ? (0.7, Tint.Grey(0.7)) : (1, null);
    }

    /// <summary>Gold marks the shortcut of the moment.</summary>
    public bool IsGold
    {
        set => Look = new SkinLook(new Skin.RoundKey(value));
    }
}
