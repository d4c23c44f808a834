namespace Velmora.Ui;

/// <summary>A weapon in a gold frame, or the place for one.</summary>
public sealed class WeaponSlot : TweenButton
{
    private readonly Image _weapon;

    public WeaponSlot()
    {
        (Width, Height) = (214, 134);
        Children = [_weapon = new Image { Width = 190 }];
        Weapon = null;
    }

    public string? Weapon
    {
        set
        {
            _weapon.Look = value is null ? null : Pictures.Weapon(value);
            Look = new SkinLook(new Skin.Slot(value is null ? Tone.Grey : Tone.Gold));
        }
    }

    /// <summary>Weapons of the other side point left.</summary>
    public bool IsMirrored
    {
        set => _weapon.ScaleX = value ? -1 : 1;
    }
}
