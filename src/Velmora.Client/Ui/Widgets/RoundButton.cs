namespace Velmora.Ui;

/// <summary>A shortcut at the side of the screen, with a count and a time if there is one.</summary>
public class RoundButton : TweenButton
{
    private static readonly Tint LockedTint = Tint.Grey(0.7);

    private readonly Image _icon, _lock;
    private readonly Badge _badge;
    private readonly TimePlate _timer;

    public RoundButton(string icon)
    {
        Name = icon;
        (Width, Height) = (112, 112);
        Look = new SkinLook(new Skin.RoundKey());
        Children =
        [
            _icon = new Image(Pictures.Icon(icon)) { Width = 72 },
            _lock = new Image(Pictures.Icon("lock")) { Width = 44, Anchor = (0.84, 0.16), IsActive = false },
            _timer = new TimePlate { Anchor = (0.5, 0), Y = -4 },
            _badge = new Badge { Anchor = (0.86, 0.85) },
        ];
    }

    /// <summary>A count or an exclamation mark; nothing hides it.</summary>
    public string? Badge
    {
        get => _badge.Text;
        set => _badge.Text = value ?? "";
    }

    public string? Timer
    {
        set => _timer.Text = value ?? "";
    }

    /// <summary>What a locked one leads to comes later in the game. It can still be tapped, to say so.</summary>
    public bool IsLocked
    {
        get => _lock.IsActive;
        set
        {
            _lock.IsActive = value;
            (_icon.Opacity, _icon.Tint) = value ? (0.55, LockedTint) : (1, null);
        }
    }

    /// <summary>It has nothing to give for a while.</summary>
    public bool IsDim
    {
        set => (_icon.Opacity, _icon.Tint) = value ? (0.7, LockedTint) : (1, null);
    }

    /// <summary>Gold marks the shortcut of the moment.</summary>
    public bool IsGold
    {
        set => Look = new SkinLook(new Skin.RoundKey(value));
    }
}
